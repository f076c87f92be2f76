using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelSingle;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// What Orvanta and the target game have in common: ten digits, each on its two keys, and odd and even on O and E.
abstract class NumberLook : WheelLook
{
    public override int Fields => SingleWheelRules.Pays.Fields;

    public override void DrawSign(SKCanvas canvas, int number) =>
        canvas.Text($"{number}", 0, 0, new TextStyle(TextStyle.Display, 27), Letters(number));

    public override SpotPlan PlanOf(Spot spot) => int.Parse(spot.Position) switch
    {
        SingleWheelRules.OddField => GroupPlan(odd: true) with { Key = Key.O },
        SingleWheelRules.EvenField => GroupPlan(odd: false) with { Key = Key.E },
        var number => NumberPlan(number).OnDigit(number),
    };

    protected abstract SKColor Letters(int number);

    protected abstract SpotPlan NumberPlan(int number);

    protected abstract SpotPlan GroupPlan(bool odd);
}
