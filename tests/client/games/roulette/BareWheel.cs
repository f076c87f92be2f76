/*
 * Runs a roulette wheel with no real table around it and checks that the ball ends on each number
 * of a cloth. EndsOnEveryNumber opens a scene that Build puts together, spins the wheel for one
 * number after another and waits until the Watcher has counted a stop. The Watcher takes the
 * table's place, so the wheel has something to report to. Open must come before Spin, because the
 * rig exists only once the scene is built.
 */
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Net;

namespace Salon.Client.Tests.Games.Roulette;

/// A table's wheel without the table, for tests that spin it many times.
static class BareWheel
{
    public static WheelRig Open(TestHost host, RouletteKind kind)
    {
        WheelRig rig = null!;
        // The rig is handed out through the captured variable when the scene is built, so it stays
        // null until the scene has been opened. The frames after that let its parts start.
        Scenes.Register("Wheel", () => rig = Build(kind));
        host.Open("Wheel");
        host.Frames(3);
        return rig;
    }

    public static void Spin(WheelRig rig, int number)
    {
        rig.Carrier.OnBallAddVelocity();
        rig.Turner.StartRotating();
        // Ball and wheel are both set going first and are then told the same number. With
        // different numbers they would aim at different pockets.
        rig.Carrier.SetPosition(number);
        rig.Turner.SetResult(number);
    }

    public static void EndsOnEveryNumber(RouletteKind kind, int framesPerSecond, double within)
    {
        using var host = new TestHost(framesPerSecond: framesPerSecond);
        var rig = Open(host, kind);
        var table = Find.ByType<Watcher>()!;
        foreach (var number in kind.Cloth.Numbers)
        {
            Spin(rig, number);
            // The count is compared with its own last value, so one Watcher serves all spins and
            // an earlier stop cannot end the wait.
            var stops = table.Stops;
            host.Until(() => table.Stops > stops, within);
            // At rest the ball hangs under the node of its pocket, whose name is the number.
            Assert.Equal($"{number}", rig.Carrier._ball.Parent!.Name);
            Assert.Equal(number, Find.ByType<RouletteResults>()!.MarkedNumber);
            // The right parent is not enough: the ball in flight must also have come to that
            // place, to within a thousandth, or it would be seen to jump.
            Assert.InRange(Vector3.Distance(rig.Carrier._ball.Parent.Position, rig.Flight.Node.Position), 0, 1e-3);
        }
    }

    static WheelRig Build(RouletteKind kind)
    {
        var root = new Node("Wheel");
        var rig = WheelRig.Build<ERBaseRotation, ERBallSpeedManager, ERBallCollisionForce>(
            kind.Wheel, root, new Node("Rotor", root), new Node("Ball", root), kind.Spin);
        var numbers = new Node("Numbers");
        // Nodes are named 0 up to the highest number on the cloth, and these names are what the
        // check of the ball's parent reads.
        for (var number = 0; number <= kind.Cloth.Numbers.Max(); number++)
            _ = new Node($"{number}", numbers);
        numbers.Add<ERShowResults>(results =>
        {
            results.numParent = numbers;
            results.resultsAnim = new Node("Marker");
        });
        var table = new Node("GameLogic") { Tag = "GameController" };
        table.Add<AudioSource>();
        table.Add<Watcher>();
        return rig;
    }
}

/// Counts how often a wheel without a table has stopped.
sealed class Watcher : RouletteTable
{
    public int Stops { get; private set; }

    /// <summary>
    /// The same name as that under which Open registers the scene.
    /// </summary>
    public override string loadLevelLabel => "Wheel";

    /// <summary>
    /// The wheel gets its kind from Build, so a part that asks the table for it fails the test at
    /// once.
    /// </summary>
    public override RouletteKind Kind => throw new NotSupportedException();

    public override RouletteTexts Texts => RouletteTexts.Timed;

    protected override double? CloseCameraSeconds => 1;

    public override void CheckIfWheelHasStop()
    {
        Stops++;
        // Clears up after the stop so that the next spin can follow. MarkedNumber is read after
        // this call and must therefore survive it.
        Find.ByType<RouletteResults>()!.ClearBet();
    }

    public override bool MayChangeBets() => false;

    /// <summary>
    /// This hook and the empty ones below do nothing, so the wheel has to turn and stop without any
    /// work by its table.
    /// </summary>
    protected override void OnStart()
    {
    }

    protected override void OnFrame()
    {
    }

    protected override void OnStep()
    {
    }

    protected override void Handle(string command, NetObject parameters)
    {
    }

    protected override bool MayRebet() => false;

    protected override void SetAlertTypes(TableAlert alerts)
    {
    }

    protected override void OnLinkLost()
    {
    }
}
