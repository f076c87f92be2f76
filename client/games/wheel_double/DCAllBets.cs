using System.Numerics;
using Salon.Client.Digits;
using Salon.Client.GameKit;

namespace Salon.Client.WheelDouble;

/// A spot of the double table: a number (STRAIGHT), a row (STREET), a column (CORNER), andar (SPLIT) or bahar (LINE).
public sealed class DCAllBets : DigitSpot
{
    public enum BetType { OTHER, STRAIGHT, SPLIT, STREET, CORNER, LINE, ZERO, DOZEN, COLUMN, COLORUP }

    public enum TableBetType { SingleA, SingleB, Double }

    public BetType betType;

    public TableBetType tBetType => betType switch
    {
        BetType.SPLIT => TableBetType.SingleA,
        BetType.LINE => TableBetType.SingleB,
        _ => TableBetType.Double,
    };

    /// On the chip. For a longer amount, it moves away from the number.
    public override Vector2 TipPlace => new(Cells[0].Stake switch { < 100 => 12, < 1000 => 15, _ => 19 }, -PointerTip.OverStack);

    protected override int Kind => (int)betType;
}

public sealed class DCAndroidAppLink : LinkTooltip;
