namespace Salon.Client.Session;

public enum JoinPhase { Waiting, Slow, GiveUp }

public static class JoinPhases
{
    /// seconds: since the join was requested.
    public static JoinPhase After(double seconds) => seconds >= 30 ? JoinPhase.GiveUp : seconds >= 10 ? JoinPhase.Slow : JoinPhase.Waiting;
}
