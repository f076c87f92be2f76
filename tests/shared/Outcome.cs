namespace Salon.Tests;

/// A result, and how the table shows it. Sign, Strip, History: how those do, where it is not the same; empty where they don't.
public sealed record Outcome(string Result, string Shown)
{
    public string Sign { get; init; } = Shown;

    public string Strip { get; init; } = Shown;

    public string History { get; init; } = Shown;

    /// What the win panel says.
    public string Panel { get; init; } = "";

    /// Stands in the history in place of the hand's number.
    public string? Hand { get; init; }
}
