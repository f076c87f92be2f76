using System.Collections.Immutable;

namespace Salon.Rules;

public enum RoundPhase
{
    /// The second of the round is not known yet.
    Unknown,
    Green,
    Yellow,
    Red,
    Closed,
}

/// The seconds of a round that is timed by the house. All players of a room are in the same round.
public sealed record RoundCycle
{
    public static readonly RoundCycle ERouletteTimer = new()
    {
        YellowFrom = 30,
        RedFrom = 50,
        SendFrom = 52,
        CountdownEnd = 60,
        DrawAt = 61,
        PayAt = 62,
        Length = 69,
        AskTimeAt = [30, 49],
    };

    public static readonly RoundCycle ERouletteMiniTimer = new()
    {
        YellowFrom = 25,
        RedFrom = 35,
        SendFrom = 36,
        CountdownEnd = 40,
        DrawAt = 41,
        PayAt = 42,
        Length = 49,
        AskTimeAt = [20, 34],
    };

    /// For the timed wheels that run on the round-timer kit: numbers, zodiac and cards.
    public static readonly RoundCycle KitWheel = new()
    {
        YellowFrom = 25,
        RedFrom = 32,
        SendFrom = 33.5,
        CountdownEnd = 40,
        DrawAt = 41,
        Length = 49,
    };

    /// For the timed wheels that count the seconds themselves: target and cricket.
    public static readonly RoundCycle CountedWheel = new()
    {
        YellowFrom = 25,
        RedFrom = 35,
        SendFrom = 36,
        CountdownEnd = 40,
        DrawAt = 41,
        Length = 49,
    };

    readonly int? payAt;

    public required int YellowFrom { get; init; }

    /// From this second on, no more bets are accepted.
    public required int RedFrom { get; init; }

    /// The bets are sent as soon as this second is reached, and never after the draw.
    public required double SendFrom { get; init; }

    /// The second at which the clock on the table reads 0.
    public required int CountdownEnd { get; init; }

    /// The second at which the house sends the result.
    public required int DrawAt { get; init; }

    /// The second at which the house tells every player what he won; the same as DrawAt unless set.
    public int PayAt { get => payAt ?? DrawAt; init => payAt = value; }

    public required int Length { get; init; }

    /// The seconds at which the table asks the house for the time.
    public ImmutableArray<int> AskTimeAt { get; init; } = [];

    /// Returns the remaining fraction of the countdown, from 1 to 0.
    public float ShareOf(int secondsLeft) => Math.Clamp(secondsLeft / (float)CountdownEnd, 0, 1);

    public RoundPhase PhaseAt(int second)
    {
        if (second < 0)
            return RoundPhase.Unknown;
        if (second < YellowFrom)
            return RoundPhase.Green;
        if (second < RedFrom)
            return RoundPhase.Yellow;
        return second <= CountdownEnd ? RoundPhase.Red : RoundPhase.Closed;
    }
}
