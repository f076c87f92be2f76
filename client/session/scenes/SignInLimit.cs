using Salon.Engine;

namespace Salon.Client.Session;

/// Tells the player if an attempt to sign in leads to nothing.
sealed class SignInLimit : Component
{
    public const string TakesLong = "Sign-in is taking longer than expected. Tap SIGN IN to retry.";

    const double LongestAttempt = 25;

    public NetworkManager Session = null!;

    protected override void OnFrame()
    {
        var isLate = Session.Attempt.IsOver || Time.ClockSeconds - Session.Attempt.BeganAt > LongestAttempt;
        if (isLate && StatusInk.IsUnderWay(Session.errorLabel.Text))
            (Session.Attempt.IsLate, Session.errorLabel.Text) = (true, TakesLong);
    }
}
