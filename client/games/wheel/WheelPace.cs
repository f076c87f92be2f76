using Salon.Client.GameKit;

namespace Salon.Client.Wheel;

/// How long things take at a wheel table, in seconds. Tables change single values using `with`.
public sealed record WheelPace
{
    public static readonly WheelPace Plain = new(), Timed = new() { Win = 1.5, AfterWin = 0 };

    public double Alert { get; init; } = 2;

    public NewAlert NewAlert { get; init; } = NewAlert.IsDropped;

    /// From the message about a lost connection to the sign-in.
    public double LinkLost { get; init; } = 3;

    /// How long each multiplier is shown while they flicker.
    public double Bonus { get; init; } = 0.2;

    /// How long the win is shown.
    public double Win { get; init; } = 2;

    public double AfterWin { get; init; } = 0.2;

    /// The pause before an automatic round.
    public double AutoPause { get; init; } = 1;

    public IReadOnlyList<int> AutoCounts { get; init; } = [1, 3, 5, 10, 25, 50, 100, 200];

    /// From the start of a timed round to its hint.
    public double Hint { get; init; } = 0.75;

    /// From the close of betting to the second notice.
    public double SecondNotice { get; init; } = 1.54;
}
