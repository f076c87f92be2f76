using System.Numerics;
using Salon.Client.Dice;
using Salon.Engine;

namespace Salon.Client.DiceColor;

/// A golden die with an enamelled side in each colour.
public sealed class ColorDie : DieRoll
{
    static readonly DieKind enamelled = new(
        face => Maths.Turn(getDicePostion(face), face is 1 or 6 ? Vector3.UnitX : Vector3.UnitY),
        ColorFanPainter.DrawSide, brightness: 0.76f);

    public override DieKind Kind => enamelled;

    /// Returns the angle that shows a face, in degrees.
    static int getDicePostion(int face) => face switch { 1 or 5 => 270, 2 or 6 => 90, 3 => 180, _ => 0 };
}
