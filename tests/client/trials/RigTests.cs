/*
 * Exercises small trial rigs: a wheel, a zoom, a ticket, key-driven animations and a game
 * skeleton. Most run on a page of their own in a PageHost, which supplies input and frames, and
 * the tests compare the resulting positions and pictures. The skeleton needs a running evening
 * instead, as it exchanges messages with the house.
 */
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Client.Tests.GameKit;
using Salon.Client.Trials;
using Salon.Engine;

namespace Salon.Client.Tests.Trials;

public class RigTests
{
    /// <summary>
    /// At 12 frames per second each step is five times as long as at 60, and the ball must still
    /// stop in the same place.
    /// </summary>
    [Theory]
    [InlineData(60)]
    [InlineData(12)]
    public void The_ball_stops_on_its_number_spin_after_spin(int framesPerSecond)
    {
        using var host = new PageHost(new SpiralPage(), framesPerSecond);
        var rig = Find.ByType<TestScript>()!;
        // The spins share one rig, so a highlight left on from the previous number would break the
        // Assert.Single below.
        foreach (var number in (int[])[0, 17, 26])
        {
            host.Click(TestHost.Shown("Numbers").Children[number]);
            host.Until(() => rig.rotateBorder, within: 11);
            host.Seconds(0.5);
            var middle = rig.wheelCentre.Position;
            // Only directions from the wheel's centre are compared; the ball's distance from it
            // does not matter.
            Assert.InRange(Maths.Angle(rig.ball.Position - middle, rig.allNumbers[number].Position - middle), 0, 0.75);
            Assert.Equal($"{number}h", Assert.Single(rig.allNumbersHighLight, light => light.Active).Name);
            Assert.Equal(($"{number}", number), (rig.HighLightText.Text, rig.result.MarkedNumber));
        }
    }

    [Fact]
    public void The_older_zoom_sets_its_limits_and_springs_back()
    {
        using var host = new PageHost(new OldZoomPage());
        var zoom = Find.ByType<ZoomOld>()!;
        host.Spread(3);
        // Ten swipes push the camera against its limits, about 0.533 across and 0.5 up.
        host.Swipe(new(-40, -40), 10);
        Assert.Equal(0.3 * 16 / 9, zoom.cam.Node.Position.X, 0.001);
        Assert.Equal(0.5, zoom.cam.Node.Position.Y, 0.001);
        // Zooming out fully gives size 1 and brings the camera back to the centre.
        host.Spread(-1.1f);
        Assert.Equal((1, Vector3.Zero), (zoom.cam.OrthographicSize, zoom.cam.Node.Position));
        // However wide the spread, the size stops at 0.5.
        host.Spread(50);
        Assert.Equal(0.5f, zoom.cam.OrthographicSize);
    }

    [Fact]
    public void A_ticket_can_be_lifted_and_put_back_and_a_chip_disappears()
    {
        using var host = new PageHost(new SmallRigsPage());
        var ticket = TestHost.Shown("Ticket");
        var pose = (ticket.LocalPosition, ticket.LocalRotation);
        // After 1.25 s the ticket is upright at its lifted place, and after 2.5 s it is back in
        // the exact pose saved above.
        host.Seconds(1.25);
        Assert.Equal((new Vector3(0, 0, -80), Quaternion.Identity), (ticket.LocalPosition, ticket.LocalRotation));
        host.Seconds(1.25);
        Assert.Equal(pose, (ticket.LocalPosition, ticket.LocalRotation));
        host.Drag("Chip 50", new(0, -150), frames: 30);
        Assert.False(TestHost.Sees("Chip 50"));
    }

    [Fact]
    public void Keys_step_through_the_animations_and_restore_the_first_picture()
    {
        using var host = new PageHost(new SmallRigsPage());
        var node = TestHost.Shown("Animated");
        var back = node.Get<Picture>()!.Sprite;
        host.Press(Key.U);
        host.Press(Key.Y);
        // The fifth press returns to Spades, so the four suits form a loop.
        foreach (var suit in (string[])["Spades", "Hearts", "Clubs", "Diamonds", "Spades"])
        {
            host.Press(Key.U);
            Assert.Equal(suit, node.Get<Animator>()!.StateName);
        }
        host.Press(Key.Y);
        Assert.NotSame(back, node.Get<Picture>()!.Sprite);
        host.Press(Key.I);
        Assert.Same(back, node.Get<Picture>()!.Sprite);
    }

    [Fact]
    public void The_skeleton_receives_messages_after_Init()
    {
        using var evening = Evening.At("ERoulette");
        var logic = new Node("Skeleton").Add<CGameLogic>();
        (logic.playerName, logic.history) = (Node.WithRect("Name").Add<Label>(), new Node("Past").Add<GameHistory>());
        logic.Init();
        Assert.Equal((Evening.Player, false), (logic.playerName.Text, logic.history.Node.Active));
        // The logged response shows that messages arrive once Init has run.
        logic.LeaveRoom();
        evening.Until(() => PageHost.Logged("CGameLogic: OnGameMoveResponse()"));
    }
}
