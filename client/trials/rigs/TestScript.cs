using System.Numerics;
using Salon.Client.RouletteNeighbours;
using Salon.Engine;

namespace Salon.Client.Trials;

/// A rig that spirals a ball into a chosen pocket of the flat wheel. scaleDownScript slows it down; this class checks the angle.
public sealed class TestScript : Component
{
    /// Named by their numbers; the highlights have an "h" after the number.
    public List<Node> allNumbers = [], allNumbersHighLight = [];

    public Node ball = null!, wheelCentre = null!, HighLightBorder = null!, innerWheelOverlay = null!;
    public Label HighLightText = null!;
    public Rotate baseCircle = null!;
    public scaleDownScript spiralMotion = null!;
    public NERShowResultsTimer result = null!;
    public NERGameManagerTimer? gameLogic;
    public float speed = 500;
    public bool ballCanRotate = true, startMeasuring, startSlowPhaseMeasuring, rotateBorder;

    Dictionary<string, Node> allNumbersDict = [], allNumbersHighLightDict = [];
    float apartBefore;

    public int NumberToStop { get; set; }

    public void DropTheBall() => spiralMotion.SpiralBallInwards();

    public void Reset()
    {
        ballCanRotate = baseCircle.rotateBaseCircle = true;
        spiralMotion.Reset();
        ShowLights(false);
        speed = baseCircle.innerCircleSpeed = 0;
        baseCircle.Node.LocalRotation = Quaternion.Identity;
    }

    protected override void OnCreate()
    {
        allNumbersDict = allNumbers.ToDictionary(pocket => pocket.Name);
        allNumbersHighLightDict = allNumbersHighLight.ToDictionary(light => light.Name);
        gameLogic = Find.ByTag("GameController")?.Get<NERGameManagerTimer>();
    }

    protected override void OnStart() => speed = 0;

    protected override void OnDisable() => Log.Info("who disabled me");

    protected override void OnFrame()
    {
        if (rotateBorder)
            Turn(HighLightBorder, 20 * Time.Delta);
        if (!allNumbersDict.TryGetValue($"{NumberToStop}", out var pocket))
            return;
        var (direction, direction2) = (pocket.Position - wheelCentre.Position, ball.Position - wheelCentre.Position);
        var angle = MathF.Round(Maths.Angle(direction, direction2), 2);
        var apart = MathF.CopySign(angle, Vector3.Cross(direction, direction2).Z);
        // In a long frame the ball may skip its pocket, possibly on every lap.
        var hasPassed = apartBefore < 0 && apart > 0 && apart - apartBefore < 90;
        apartBefore = apart;
        if (startMeasuring && angle <= 150)
        {
            Log.Info("elapsed3 " + NumberText.Of(angle));
            (spiralMotion.startSuperSlowDown, startMeasuring) = (true, false);
        }
        if (startSlowPhaseMeasuring && (angle <= 0.75f || hasPassed))
            Stop(apart);
        if (ballCanRotate)
            Turn(spiralMotion.Node, speed * Time.Delta);
    }

    void Stop(float beyond)
    {
        Log.Info("elapsed6 " + NumberText.Of(Math.Abs(beyond)));
        Turn(spiralMotion.Node, -beyond);
        HighLightText.Text = $"{NumberToStop}";
        ballCanRotate = baseCircle.rotateBaseCircle = startSlowPhaseMeasuring = false;
        speed = baseCircle.innerCircleSpeed = 0;
        result.ShowNumber(NumberToStop);
        ShowLights(true);
        gameLogic?.CheckIfWheelHasStop();
    }

    void ShowLights(bool shown)
    {
        rotateBorder = HighLightBorder.Parent!.Active = innerWheelOverlay.Active = shown;
        foreach (var (name, light) in allNumbersHighLightDict)
            light.Active = shown && name == $"{NumberToStop}h";
    }

    static void Turn(Node node, float degrees) =>
        node.LocalRotation = Quaternion.Normalize(node.LocalRotation * Maths.Turn(degrees, Vector3.UnitZ));
}
