namespace Salon.Tests;

/// A result, and how the table shows it. Sign, Strip and History: set if they show it differently; empty if they don't show it.
public sealed record Outcome(string Result, string Shown)
{
    public string Sign { get; init; } = Shown;

    public string Strip { get; init; } = Shown;

    public string History { get; init; } = Shown;

    /// What is painted where wheel, ball or dice have come to rest.
    public string Brought { get; init; } = Shown;

    /// The text of the win panel.
    public string Panel { get; init; } = "";

    /// Shown in the history instead of the hand's number.
    public string? Hand { get; init; }
}
