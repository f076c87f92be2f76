using Salon.Rules;

namespace Salon.GameServer;

/// The seconds of a timed room's round. Bets are taken from 0 until the draw.
public sealed record Cycle
{
    public Cycle(int length, int drawAt, int payAt)
    {
        if (!(0 < drawAt && drawAt <= payAt && payAt < length))
            throw new ArgumentException($"draw at {drawAt}, pay at {payAt} of {length} s is no round");
        Length = length;
        DrawAt = drawAt;
        PayAt = payAt;
    }

    public static Cycle Of(RoundCycle round) => new(round.Length, round.DrawAt, round.PayAt);

    public int Length { get; }

    /// The result is drawn, and "PMR" tells it to everybody.
    public int DrawAt { get; }

    /// "MR" tells each player what the hand has won.
    public int PayAt { get; }

    /// The lowest second that a table is told. Some tables take 0 and 1 for a clock that doesn't run.
    public int FirstSecondTold { get; init; }
}
