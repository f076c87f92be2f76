using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class WheelTests
{
    /// From the result of a timed round to the moment when its bets are offered again it is 6 s.
    const double LongestSpin = 5.3;
    const int Spins = 20 * 37;

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_ball_comes_to_rest_in_the_pocket_of_the_result(int framesPerSecond)
    {
        using var host = new TestHost(framesPerSecond: framesPerSecond);
        WheelRig rig = null!;
        Scenes.Register("Wheel", () => rig = BuildWheel());
        host.Open("Wheel");
        host.Frames(3);
        var table = Find.ByType<Watcher>()!;
        var random = new Random(framesPerSecond);
        for (var spin = 0; spin < Spins; spin++)
        {
            host.Seconds(random.NextDouble());
            Spin(rig, spin % 37);
            var stops = table.Stops;
            host.Until(() => rig.Carrier.IsCaught, within: LongestSpin);
            var caught = Time.Now;
            host.Until(() => table.Stops > stops, within: LongestSpin);

            var pocket = rig.Carrier.Pocket!;
            Assert.Equal($"{spin % 37}", pocket.Name);
            Assert.Equal(pocket, rig.Carrier._ball.Parent);
            Assert.InRange(Vector3.Distance(pocket.Position, rig.Flight.Node.Position), 0, 1e-3);
            Assert.True(Time.Now > caught, "The pocket missed the ball.");
        }
    }

    [Fact]
    public void The_ball_that_one_sees_never_jumps()
    {
        using var host = new TestHost();
        WheelRig rig = null!;
        Scenes.Register("Wheel", () => rig = BuildWheel());
        host.Open("Wheel");
        host.Frames(3);
        var contacts = new List<string>();
        rig.Flight.LeftRim.Add(() => contacts.Add("rim"));
        rig.Flight.HitFret.Add(() => contacts.Add("fret"));
        rig.Flight.CameToRest.Add(() => contacts.Add("rest"));
        foreach (var number in new[] { 7, 0, 22 })
        {
            contacts.Clear();
            Spin(rig, number);
            var place = rig.Flight.Node.Position;
            for (var frame = 0; frame < 60 * LongestSpin; frame++)
            {
                host.Step();
                Assert.InRange(Vector3.Distance(place, rig.Flight.Node.Position), 0, 0.25);
                place = rig.Flight.Node.Position;
            }
            Assert.Equal("rim", contacts[0]);
            Assert.Equal("rest", contacts[^1]);
            Assert.InRange(contacts.Count, 8, 20);
        }
    }

    static void Spin(WheelRig rig, int number)
    {
        rig.Carrier.OnBallAddVelocity();
        rig.Turner.StartRotating();
        rig.Carrier.SetPosition(number);
        rig.Turner.SetResult(number);
    }

    static WheelRig BuildWheel()
    {
        var root = new Node("Wheel");
        _ = new Node("Object004", root);
        var rig = WheelRig.Build<ERBaseRotation, ERBallSpeedManager, ERBallCollisionForce>(
            WheelPlan.European, root, new Node("Rotor", root), new Node("Ball", root), EuropeanKinds.Timed.Spin);
        var numbers = new Node("Numbers");
        for (var number = 0; number < 37; number++)
            _ = new Node($"{number}", numbers);
        numbers.Add<ERShowResults>(results =>
        {
            results.numParent = numbers;
            results.resultsAnim = new Node("Marker");
            results.resultsLabel = numbers.Add<Label>();
        });
        var logic = new Node("GameLogic") { Tag = "GameController" };
        logic.Add<Watcher>();
        return rig;
    }
}

/// Counts the stops of a wheel that has no table.
sealed class Watcher : RouletteTable
{
    public int Stops { get; private set; }

    public override string loadLevelLabel => "Wheel";

    public override RouletteKind Kind => EuropeanKinds.Timed;

    public override RouletteTexts Texts => RouletteTexts.Timed;

    protected override double CloseCameraSeconds => 1;

    public override void CheckIfWheelHasStop()
    {
        Stops++;
        Find.ByType<RouletteResults>()!.ClearBet();
    }

    public override bool MayChangeBets() => false;

    protected override void OnStart()
    {
    }

    protected override void OnFrame()
    {
    }

    protected override void OnStep()
    {
    }

    protected override void Hear(string command, NetObject parameters)
    {
    }

    protected override bool HasRoomForNewBets() => false;

    protected override bool MayRebet() => false;

    protected override void SetAlertTypes(TableAlert alerts)
    {
    }

    protected override void OnLinkLost()
    {
    }
}
