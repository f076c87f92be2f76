using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.Wheel;

/// How a table's results are written in "MR". Tables change single values using `with`.
public sealed record ResultFormat
{
    public static readonly ResultFormat
        Plain = new() { NumberKey = "innerwheelresult", NeedsHand = true },
        Timed = new() { NumberKey = "wheelresult", NeedsNoComment = true };

    public required string NumberKey { get; init; }

    /// Whether a result without a hand is a failed round.
    public bool NeedsHand { get; init; }

    /// Whether a result with a comment is a failed round.
    public bool NeedsNoComment { get; init; }

    /// Whether "bonus" is the multiplier itself, of any height. Otherwise it is the multiplier's index in bonusStrings.
    public bool TellsMultiplier { get; init; }

    /// Whether a number that isn't one is treated as a lost connection.
    public bool DistrustsGarbledNumbers { get; init; }

    /// Returns null if the round has failed, or the wheel doesn't have that number or the table that bonus.
    public WheelResult? Read(NetObject message, int numbers, int bonuses)
    {
        var bonus = message.WholeOf("bonus") ?? 0;
        if (TellsFailure(message) || message.WholeOf(NumberKey) is not (>= 0 and var number) || number >= numbers
            || bonus < 0 || (bonus >= bonuses && !TellsMultiplier))
            return null;
        var win = message.AmountInText("winamount");
        return new WheelResult([number], bonus, win, message.AmountInText("realchips"), message.HandOf())
        {
            BonusWin = BonusShare(win, bonus, (message.WholeOf("bonusamount") ?? 0) + (message.WholeOf("bonuscomboamount") ?? 0)),
            Stake = message.AmountOf("totalbet"),
        };
    }

    public bool IsGarbled(NetObject message) =>
        DistrustsGarbledNumbers && !TellsFailure(message) && message.ContainsKey(NumberKey) && message.WholeOf(NumberKey) is null;

    bool TellsFailure(NetObject message) =>
        (NeedsHand && message.HandOf() == WheelResult.NoHand) || (NeedsNoComment && message.TextOf("comment") is not (null or "0"));

    /// Returns the part of the win that came from the bonus. The house sends it in whole chips; if that agrees with the
    /// multiplier, the exact amount is used.
    double BonusShare(double win, int bonus, int whole)
    {
        var times = TellsMultiplier ? Math.Max(1, bonus) : bonus + 1;
        var share = Math.Round(win - win / times, 2);
        return (int)share == whole ? share : whole;
    }
}
