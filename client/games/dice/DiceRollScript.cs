using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Dice;

/// An ivory die. It informs the table of regions when it comes to rest.
public class DiceRollScript : DieRoll
{
    static readonly DieKind ivory = new(
        face => Maths.Turn(GetDicePosition(face), face is 2 or 5 ? Vector3.UnitX : Vector3.UnitY),
        (canvas, face) =>
        {
            canvas.DrawColor(Palette.Hex(0xE9DFC8));
            DieFacePainter.DrawPips(canvas, face);
        });

    public override DieKind Kind => ivory;

    /// Returns the angle that shows a face, in degrees.
    public static float GetDicePosition(int face) => face switch { 1 => 180, 2 or 3 => 90, 4 or 5 => 270, _ => 0 };

    public void StartRolling() => StartRolling(EitherWay(Vector3.UnitX), EitherWay(Vector3.UnitY));

    protected override void OnRest() => RegionTable.OfScene()!.CheckOnStopRotation();

    static Vector3 EitherWay(Vector3 axis) => int.IsOddInteger(Random.Shared.Next(100)) ? -axis : axis;
}
