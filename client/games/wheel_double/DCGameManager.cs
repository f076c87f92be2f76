using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelDouble;

namespace Salon.Client.WheelDouble;

/// Two rings, 00 to 99. The wheel shares its place with the chart of the last results, and is only shown for a spin.
public abstract class DCGameManager : DigitTable
{
    /// The rings start while the wheel is still sliding in.
    const double RingsStartAfter = 0.75;

    public WheelSlot panel = null!;

    /// The figures on all chips.
    public Node chipAmounts = null!;

    public override Board Board => DoubleRules.Board;

    protected override int SendRank(Spot spot) => spot.Type == DoubleRules.NumberType ? 1 : 0;

    /// Reduces a chip to what a number or a bahar digit can still take. On an andar digit, a chip is never reduced.
    protected override double checkValidness(int kind, Spot spot, double chip)
    {
        var room = spot.Max - Stakes[spot];
        if (chip > room && spot.Type != DoubleRules.AndarType)
        {
            RefusesOnPlate(room <= 0 && kind == (int)DCAllBets.BetType.STRAIGHT, "Max Bet Limit Will Reach!");
            return room;
        }
        var belowMinimum = spot.Min > dBalance ? DigitTexts.TooLittle : $"Minimum play amount is {spot.Min} Board Bet position";
        var isRefused = Refuses(totalBet >= maxTotalBetLimit, DigitTexts.LimitReached)
            | Refuses(chip > dBalance, DigitTexts.TooLittle)
            | Refuses(Stakes[spot] + chip < spot.Min, belowMinimum)
            | RefusesOnPlate(room <= 0, DigitTexts.MaximumOf(spot));
        return isRefused ? 0 : chip;
    }

    protected override bool RefusesToJoin(Spot spot, double amount) =>
        RefusesOnPlate(totalBet + amount > maxTotalBetLimit, DigitTexts.PassesTotal)
        || RefusesOnPlate(Stakes[spot] + amount > spot.Max, DigitTexts.PassesSpot);

    protected override int?[] ReadDigits(NetObject message) => [message.WholeOf("outerwheelresult"), message.WholeOf("innerwheelresult")];

    protected void DisplayPanelOfWheel()
    {
        panel.ShowWheel();
        wheelPanel.StartRotatingAfter(RingsStartAfter);
    }

    protected void HidePanel() => panel.ShowChart();
}
