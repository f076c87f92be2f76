using Salon.Engine;

namespace Salon.Client.Session;

/// Focuses the first empty field at the start and after each attempt that has failed. The message about how the last session
/// ended stays until the first attempt.
sealed class SignInFocus : Component
{
    public NetworkManager Session = null!;
    public Label SignOutNotice = null!;

    SignInAttempt? seen;

    protected override void OnStart()
    {
        seen = Session.Attempt;
        Begin();
    }

    protected override void OnFrame()
    {
        if (Session.errorLabel.Text != "")
            SignOutNotice.Text = "";
        if (Session.Attempt == seen || !Session.Attempt.IsOver)
            return;
        seen = Session.Attempt;
        // The Enter that began it may still end the editing in this frame.
        After(0, Begin);
    }

    void Begin()
    {
        TextField[] fields = [Session.userName, Session.password];
        Array.Find(fields, field => string.IsNullOrWhiteSpace(field.Text))?.EditUnlessTyping();
    }
}
