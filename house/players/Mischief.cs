namespace Salon.GameServer;

/// What happens, once, to the next answer: it comes late, twice or never. Heartbeats don't count.
sealed record Mischief(string? Command, TimeSpan Delay, int Copies)
{
    public bool Strikes(string command) => Command == command || Command == null && command != "CHTBT";
}
