using System.Numerics;
using Salon.Client.Dice;

namespace Salon.Client.DiceColor;

/// Gold, with a side of enamel in each colour.
public sealed class ColorDie : DieRoll
{
    static readonly DieKind enamelled = new(
        [(270, Vector3.UnitX), (90, Vector3.UnitY), (180, Vector3.UnitY), (0, Vector3.UnitY), (270, Vector3.UnitY), (90, Vector3.UnitX)],
        ColorFanPainter.DrawSide, brightness: 0.76f);

    public override DieKind Kind => enamelled;
}
