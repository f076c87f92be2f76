using Salon.Engine;

namespace Salon.Client.Session;

/// An attempt to sign in: what the player had entered when he pressed Enter or Sign in, and how it is going.
public sealed class SignInAttempt((string Name, string Password, bool Remembers) entered)
{
    public (string Name, string Password, bool Remembers) Entered { get; set; } = entered;

    public double BeganAt { get; } = Time.ClockSeconds;

    /// The player has changed the field before it was over.
    public bool HasNewName { get; set; }
    public bool HasNewPassword { get; set; }

    /// The house has let the player in, and the lobby is about to open.
    public bool IsAccepted { get; set; }

    /// The player has been told that it takes too long. If the answer comes after all, it still counts.
    public bool IsLate { get; set; }

    /// The house has refused it, or can't be reached any more.
    public bool IsOver { get; set; }
}
