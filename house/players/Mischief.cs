namespace Salon.GameServer;

/// Something that happens once, to the next answer: it is delayed, sent twice or dropped. Heartbeats don't count.
sealed record Mischief(string? Command, TimeSpan Delay, int Copies)
{
    public bool Strikes(string command) => Command == command || Command == null && command != "CHTBT";
}
