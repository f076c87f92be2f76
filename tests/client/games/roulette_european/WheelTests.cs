/*
 * Spins the European wheel without a game around it and checks where the ball lands, when it is
 * heard and how smoothly it moves. BareWheel opens the wheel and starts a spin to a chosen number;
 * the test then moves the host's clock on and follows the ball through the events of rig.Flight.
 * Watcher counts the finished spins and carries the rolling sound.
 */
using System.Numerics;
using Salon.Client.RouletteEuropean;
using Salon.Client.Tests.Games.Roulette;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class WheelTests
{
    /// There are 6 s between the result of a timed round and the moment when its bets are offered again.
    const double LongestSpin = 5.3;
    /// <summary>
    /// Each of the 37 numbers comes up 20 times, 740 spins in all.
    /// </summary>
    const int Spins = 20 * 37;

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_ball_comes_to_rest_in_the_pocket_of_the_result(int framesPerSecond)
    {
        using var host = new TestHost(framesPerSecond: framesPerSecond);
        var rig = BareWheel.Open(host, EuropeanKinds.Timed);
        var table = Find.ByType<Watcher>()!;
        // The seed is fixed by the frame rate, so a failing run can be repeated exactly.
        var random = new Random(framesPerSecond);
        for (var spin = 0; spin < Spins; spin++)
        {
            // A pause of up to a second starts the spins at varied moments, not at one fixed
            // rhythm.
            host.Seconds(random.NextDouble());
            BareWheel.Spin(rig, spin % 37);
            var stops = table.Stops;
            host.Until(() => rig.Carrier.IsCaught, within: LongestSpin);
            var caught = Time.Now;
            host.Until(() => table.Stops > stops, within: LongestSpin);

            var pocket = rig.Carrier.Pocket!;
            Assert.Equal($"{spin % 37}", pocket.Name);
            Assert.Equal(pocket, rig.Carrier._ball.Parent);
            Assert.InRange(Vector3.Distance(pocket.Position, rig.Flight.Node.Position), 0, 1e-3);
            // The catch must come at least one frame before the stop. Equal times would mean that
            // the ball was only put into the pocket at the very end.
            Assert.True(Time.Now > caught, "The pocket missed the ball.");
        }
    }

    [Fact]
    public void The_ball_is_heard_rolling_until_it_leaves_the_rim()
    {
        using var host = new TestHost();
        var rig = BareWheel.Open(host, EuropeanKinds.OnDemand);
        var rolling = Find.ByType<Watcher>()!.Node.Get<AudioSource>()!;
        // A silent take of 2.2 s is enough, since only IsPlaying is examined. The ball has to be
        // heard past its end if need be, so it loops.
        var pass = new float[(int)(2.2 * AudioTake.Rate)];
        rolling.Clip = new AudioClip("roll", () => [new AudioTake(pass, pass, loops: true)]);
        var (left, rests) = (false, false);
        rig.Flight.LeftRim.Add(() => left = true);
        rig.Flight.CameToRest.Add(() => rests = true);
        for (var spin = 0; spin < 37; spin++)
        {
            rolling.Loop = true;
            rolling.Play();
            BareWheel.Spin(rig, spin);
            // Both flags are cleared before the first step, or the previous spin would end this
            // loop at once.
            for ((left, rests) = (false, false); !left; host.Step())
                Assert.True(rolling.IsPlaying, $"The ball is silent on its way to {spin}");
            host.Until(() => rests, within: LongestSpin);
            Assert.False(rolling.IsPlaying);
            host.Seconds(1);
        }
    }

    [Fact]
    public void The_ball_that_one_sees_never_jumps()
    {
        using var host = new TestHost();
        var rig = BareWheel.Open(host, EuropeanKinds.Timed);
        var contacts = new List<string>();
        rig.Flight.LeftRim.Add(() => contacts.Add("rim"));
        rig.Flight.HitFret.Add(() => contacts.Add("fret"));
        rig.Flight.CameToRest.Add(() => contacts.Add("rest"));
        foreach (var number in new[] { 7, 0, 22 })
        {
            contacts.Clear();
            BareWheel.Spin(rig, number);
            var place = rig.Flight.Node.Position;
            for (var frame = 0; frame < 60 * LongestSpin; frame++)
            {
                host.Step();
                // The limit holds for one frame, so a sudden change of place shows up even if the
                // ball ends correctly.
                Assert.InRange(Vector3.Distance(place, rig.Flight.Node.Position), 0, 0.25);
                place = rig.Flight.Node.Position;
            }
            Assert.Equal("rim", contacts[0]);
            Assert.Equal("rest", contacts[^1]);
            // Rim and rest are counted too, which leaves 6 to 18 knocks against the frets.
            Assert.InRange(contacts.Count, 8, 20);
        }
    }
}
