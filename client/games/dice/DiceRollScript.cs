using System.Numerics;
using Salon.Client.GameKit;

namespace Salon.Client.Dice;

/// An ivory die at a table of regions, which it tells when it lies.
public class DiceRollScript : DieRoll
{
    public override DieKind Kind => DieKind.Ivory;

    public void StartRolling() => StartRolling(EitherWay(Vector3.UnitX), EitherWay(Vector3.UnitY));

    protected override void OnRest() => RegionTable.OfScene()!.CheckOnStopRotation();

    static Vector3 EitherWay(Vector3 axis) => int.IsOddInteger(Random.Shared.Next(100)) ? -axis : axis;
}
