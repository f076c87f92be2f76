using Salon.Engine;

namespace Salon.Client.Session;

public sealed partial class LobbyScript
{
    const int ShortestPassword = 6;

    public Node changepass = null!;
    public TextField currentpassword = null!;
    public TextField newpassword = null!;
    public TextField confirmnewpassword = null!;
    public Label passupdatetext = null!;

    string curpass = "";
    string newpass = "";
    string confpass = "";

    public void changePassword() => changepass.Active = true;

    public void cancelPass()
    {
        resetPass();
        changepass.Active = false;
    }

    public void resetPass()
    {
        currentpassword.Text = newpassword.Text = confirmnewpassword.Text = passupdatetext.Text = "";
        curpass = newpass = confpass = "";
    }

    public void updatePassword()
    {
        curpass = currentpassword.Text.Trim();
        newpass = newpassword.Text.Trim();
        confpass = confirmnewpassword.Text.Trim();
        var refusal = curpass == "" ? "Enter Current Password"
            : newpass.Length < ShortestPassword ? "Enter New Password Minimum 6 Characters"
            : confpass == "" ? "Enter Confirm Password"
            : confpass != newpass ? "New Password and Confirm Password Need to be Same"
            : null;
        if (refusal is not null)
            passupdatetext.Text = refusal;
        else
            networkManager.sendChangePasswordRequest(playerName.Text, curpass, newpass, confpass);
    }

    void ShowPasswordAnswer()
    {
        if (networkManager.pwdStatusResponse == -1)
            return;
        var answer = networkManager.updatePassRes;
        if (networkManager.pwdStatusResponse == 1)
        {
            resetPass();
            answer = $"<color=#11F02EFF>{answer}</color>";
        }
        passupdatetext.Text = answer;
        networkManager.pwdStatusResponse = -1;
        networkManager.updatePassRes = "";
    }
}
