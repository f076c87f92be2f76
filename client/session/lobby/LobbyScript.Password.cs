/*
 * Checks the three password fields, sends the change and shows the outcome. updatePassword
 * validates and calls AskForChange; the answer arrives in networkManager.pwdStatusResponse, which
 * ShowPasswordAnswer polls from OnFrame. busyUntil blocks further clicks meanwhile, and
 * AwaitsPasswordAnswer lets a missing answer end in a message.
 */
using Salon.Engine;

namespace Salon.Client.Session;

public sealed partial class LobbyScript
{
    /// <summary>
    /// The refusal text in updatePassword spells out the 6, so change both together.
    /// </summary>
    const int ShortestPassword = 6;
    const double LongestAnswer = 10, DoubleClick = 0.5;

    public Node changepass = null!;
    public TextField currentpassword = null!;
    public TextField newpassword = null!;
    public TextField confirmnewpassword = null!;
    public Label passupdatetext = null!;

    string curpass = "";
    string newpass = "";
    string confpass = "";

    /// A double click must send one change only: for a second one the old password would be wrong, or the fields empty.
    double busyUntil;

    /// Raised with the field that has to be corrected.
    public Signal<TextField> PasswordRefused { get; } = new();

    /// A change was requested, and the open panel is still waiting for the response.
    public bool AwaitsPasswordAnswer { get; private set; }

    public void changePassword() => changepass.Active = true;

    public void cancelPass()
    {
        resetPass();
        (busyUntil, AwaitsPasswordAnswer) = (0, false);
        changepass.Active = false;
    }

    public void resetPass()
    {
        currentpassword.Text = newpassword.Text = confirmnewpassword.Text = passupdatetext.Text = "";
        curpass = newpass = confpass = "";
    }

    public void updatePassword()
    {
        if (Time.ClockSeconds < busyUntil)
            return;
        // Blanks at the ends belong to a password, but alone they don't make one.
        (curpass, newpass, confpass) = (currentpassword.Text, newpassword.Text, confirmnewpassword.Text);
        // Fields are checked from top to bottom and only the first problem is reported. Trimming
        // serves the checks alone: "  abcd  " counts as 4 characters and is refused, but a valid
        // password is sent with its blanks.
        if (curpass.Trim() == "")
            Refuse(currentpassword, "Enter Current Password");
        else if (newpass.Trim().Length < ShortestPassword)
            Refuse(newpassword, "Enter New Password Minimum 6 Characters");
        else if (confpass.Trim() == "")
            Refuse(confirmnewpassword, "Enter Confirm Password");
        else if (confpass != newpass)
            Refuse(confirmnewpassword, "New Password and Confirm Password Need to be Same");
        else
            AskForChange();
    }

    void Refuse(TextField field, string reason)
    {
        passupdatetext.Text = reason;
        PasswordRefused.Invoke(field);
    }

    void AskForChange()
    {
        busyUntil = Time.ClockSeconds + LongestAnswer;
        AwaitsPasswordAnswer = true;
        passupdatetext.Text = "";
        // The label's text, which OnStart sets to the user id, tells whose password changes.
        networkManager.sendChangePasswordRequest(playerName.Text, curpass, newpass, confpass);
    }

    void ShowPasswordAnswer()
    {
        // A request sent at second 100 is given up at 110. This comes before the answer is read,
        // so an answer found in the same frame replaces the message.
        if (AwaitsPasswordAnswer && Time.ClockSeconds >= busyUntil)
            (AwaitsPasswordAnswer, passupdatetext.Text) = (false, "Password not updated. Please try again.");
        if (networkManager.pwdStatusResponse == -1)
            return;
        // Shortens the wait from 10 seconds to half a second. It isn't zero, so that the second
        // click of a pair is still ignored after a quick answer.
        busyUntil = Time.ClockSeconds + DoubleClick;
        AwaitsPasswordAnswer = false;
        if (networkManager.pwdStatusResponse == 1)
        {
            // Clears the message label as well, so the success text has to be set afterwards.
            resetPass();
            passupdatetext.Text = $"<color=#11F02EFF>{networkManager.updatePassRes}</color>";
        }
        else
        {
            TextField.ResumeTyping();
            Refuse(currentpassword, networkManager.updatePassRes);
        }
        // -1 means that no answer is waiting. Without this reset the same answer would be handled
        // again in each frame and busyUntil would keep moving on.
        networkManager.pwdStatusResponse = -1;
        networkManager.updatePassRes = "";
    }
}
