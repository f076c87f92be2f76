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

/// The seconds of a round that the house clocks. All players of a room are in the same round.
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

    /// The timed wheels that run on the round-timer kit: numbers, zodiac and cards.
    public static readonly RoundCycle KitWheel = new()
    {
        YellowFrom = 25,
        RedFrom = 32,
        SendFrom = 33.5,
        CountdownEnd = 40,
        DrawAt = 41,
        Length = 49,
    };

    /// The timed wheels that count for themselves: target and cricket.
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

    /// No more bets from here on.
    public required int RedFrom { get; init; }

    /// The bets go out in the first moment from here until the draw.
    public required double SendFrom { get; init; }

    /// The second at which the clock on the table reads 0.
    public required int CountdownEnd { get; init; }

    /// The house tells the result.
    public required int DrawAt { get; init; }

    /// The house tells every player what he won; with the draw, unless said otherwise.
    public int PayAt { get => payAt ?? DrawAt; init => payAt = value; }

    public required int Length { get; init; }

    /// The table asks the house for the time at these seconds.
    public ImmutableArray<int> AskTimeAt { get; init; } = [];

    /// What is left of the countdown, from 1 to 0.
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
