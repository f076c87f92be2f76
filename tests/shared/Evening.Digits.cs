using Salon.Client.Digits;
using Salon.Client.WheelDouble;
using Salon.Client.WheelTriple;
using Salon.Engine;

namespace Salon.Tests;

/// What a player does at a digit wheel.
public sealed partial class Evening
{
    public static DigitTable Digits => (DigitTable)Table;

    /// Returns the spot of that kind with that current name.
    public static DigitSpot DigitSpot(Enum kind, object name) => Find.AllByType<DigitSpot>().First(spot =>
        spot.Name == $"{name}" && kind.Equals(spot is TripleWheelBets triple ? triple.betType : ((DCAllBets)spot).betType));

    /// Places a chip of that value on each of the spots: `PlaceOn(COMBO, 10, 47, 74)`.
    public void PlaceOn(Enum kind, int chip, params object[] names)
    {
        if (Digits.betAmt != chip)
            Click($"{chip}-Chip");
        foreach (var name in names)
            Click(DigitSpot(kind, name).Node);
    }

    /// Waits until the rings have stopped at that result, such as "4-7-2-0", whether the player or the house spins them.
    public void TurnRingsTo(string result)
    {
        House.NextResult(result);
        if (!Digits.IsTimed)
            Click("Spin");
        Until(() => Digits.Turning is not null, 100, "the house's result");
        Until(() => Digits.Turning is null, 20, "the rings' rest");
    }

    public void RebetWhenOffered()
    {
        Until(() => Sees("Rebet"), 20, "Rebet");
        Click("Rebet");
    }
}
