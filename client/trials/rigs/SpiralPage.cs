using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.Gallery;
using Salon.Client.GameKit;
using Salon.Client.RouletteNeighbours;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Trials;

/// The spiral rig on the flat wheel of the timed neighbour roulette, with no table behind it.
public sealed class SpiralPage : BenchPage
{
    static readonly ClothPlan cloth = new("SPIRAL RIG");

    protected override string Title => "CHOOSE A NUMBER";
    protected override string Hint => "Click a number on the cloth, and the ball spirals into its pocket.";
    protected override SKColor Felt => Felts.Ruby;

    protected override void Print(SKCanvas canvas) => cloth.Draw(canvas);

    protected override void Lay(TableFrame frame, Node over)
    {
        var rig = AddWheel(frame.Stage.AddPlace("FlatWheel", new(311, 352)));
        var spots = frame.Stage.AddLayer("Numbers");
        for (var i = 0; i <= cloth.Numbers; i++)
        {
            var number = i;
            spots.AddSpotButton($"{number}", cloth.FieldOf(number), isRound: false).Clicked.Wire(() => Drop(rig, number));
        }
        frame.Stage.AddLayer("BetRegion");
        rig.result = frame.Stage.Add<NERShowResultsTimer>(results =>
        {
            results.numParent = spots;
            results.resultsAnim = frame.Stage.AddThing("Marker", Chip(1, 14), default).Node;
            results.resultsAnim.Active = false;
        });
    }

    static void Drop(TestScript rig, int number)
    {
        if (rig.ballCanRotate && rig.spiralMotion.IsRunning(nameof(scaleDownScript.Spiral)))
            return;
        rig.result.clearAnim();
        rig.Reset();
        rig.NumberToStop = number;
        rig.DropTheBall();
        rig.StartRoutine(ColorMedal(rig));
    }

    static IEnumerator<Wait> ColorMedal(TestScript rig)
    {
        yield return Wait.Until(() => rig.rotateBorder);
        rig.Node.Get<RotateCoroutine>()!.Stopped.Invoke(rig.NumberToStop);
    }

    static TestScript AddWheel(Node body)
    {
        // The table's own component only holds the parts here.
        var parts = body.Add<RotateCoroutine>();
        FlatWheelStage.AddParts(parts, body);
        parts.Reset();
        var rig = body.Add<TestScript>();
        (rig.allNumbers, rig.allNumbersHighLight) = (parts.allNumbers, parts.allNumbersHighLight);
        (rig.HighLightBorder, rig.HighLightText, rig.innerWheelOverlay) =
            (parts.HighLightBorder, parts.HighLightText, parts.innerWheelOverlay);
        (rig.wheelCentre, rig.ball) = (body, parts.ballCircle.Child("ActualBall")!);
        rig.baseCircle = parts.innerWheel.Add<Rotate>(wheel => wheel.rotateBaseCircle = true);
        rig.spiralMotion =
            parts.ballCircle.Add<scaleDownScript>(ball => (ball.ballManager, ball.innerCircleManager) = (rig, rig.baseCircle));
        return rig;
    }
}
