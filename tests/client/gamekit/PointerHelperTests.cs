/*
 * Drives clicks, drags, hovering and scaling effects through a PageHost and checks what the nodes
 * show afterwards. Most tests open HelpersPage and find its things by name, while the slide and
 * the pulse get a scene with just their own component. Tests that compare two states within one
 * scene depend on the order of their pointer moves.
 */
using System.Numerics;
using Salon.Client.GameKit.Pointers;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public class PointerHelperTests
{
    /// <summary>
    /// Two clicks count as a double click with either button, but only the right button raises the
    /// right count.
    /// </summary>
    [Theory]
    [InlineData(MouseButton.Right, 1, "right 1", "double 0")]
    [InlineData(MouseButton.Right, 2, "right 2", "double 1")]
    [InlineData(MouseButton.Left, 2, "right 0", "double 1")]
    public void Right_clicks_and_double_clicks_are_distinguished(MouseButton button, int clicks, string right, string twice)
    {
        using var host = new PageHost(new HelpersPage());
        for (var i = 0; i < clicks; i++)
            host.Click("Clicks", button);
        Assert.Equal((right, twice), (TestHost.Text("right"), TestHost.Text("double")));
    }

    [Fact]
    public void A_chip_dropped_in_a_zone_stays_there_and_elsewhere_it_returns()
    {
        using var host = new PageHost(new HelpersPage());
        var chip = TestHost.Shown("Dragged");
        var start = chip.Position;
        // Dropped outside the zone, the chip must regain both its position and its parent.
        host.Drag("Dragged", new(0, 90));
        Assert.Equal((start, nameof(DragAndDrop)), (chip.Position, chip.Parent!.Name));
        host.Drag("Dragged", new(140, 0), frames: 30);
        Assert.Equal("Zone", chip.Parent!.Name);
        // Inside the zone the chip stays where it was let go, 140 to the right, rather than
        // snapping to a fixed place.
        Assert.Equal(start.X + 140, chip.Position.X, 0.01);
    }

    [Fact]
    public void Hovering_enlarges_a_thing_and_one_click_lets_every_chip_light_up()
    {
        using var host = new PageHost(new HelpersPage());
        float Light() => TestHost.Shown("Halo 500").Get<Picture>()!.Color.A;
        host.Hover("Icon");
        Assert.Equal(new(1.3f), TestHost.Shown("Icon").LocalScale);
        // Moving on to another thing must also shrink the first one back to its normal scale.
        host.Hover("Swelling");
        Assert.Equal((Vector3.One, new Vector3(1.2f, 1.2f, 0)),
            (TestHost.Shown("Icon").LocalScale, TestHost.Shown("Swelling").LocalScale));
        host.Hover("Lit 500");
        // Hovering alone lights nothing yet. The click on the 200 chip unlocks the effect for the
        // 500 chip too.
        Assert.Equal(0, Light());
        host.Click("Lit 200");
        host.Hover("Lit 500");
        Assert.Equal(1, Light());
    }

    [Fact]
    public void An_outside_bet_can_be_clicked_only_on_its_shape_and_is_not_left_selected()
    {
        using var host = new PageHost(new HelpersPage());
        // This point is away from the middle of Red and off its shape, so the click must not
        // count.
        host.Click(TestHost.PlaceOf("Red") + new Vector2(50, 26));
        Assert.Equal("clicks 0", TestHost.Text("clicks"));
        host.Click("Red");
        Assert.Equal("clicks 1", TestHost.Text("clicks"));
        Assert.Null(Selection.Current);
        Assert.False(TestHost.Shown("Light").Get<Picture>()!.Enabled);
    }

    [Fact]
    public void A_slide_advances_by_frames_and_ends_exactly_at_its_target()
    {
        using var host = new PageHost(canvas => Node.WithRect("Thing", canvas).Add<TweenTransform>());
        var slide = Find.ByType<TweenTransform>()!;
        slide.PlayTween(Vector3.One, Vector3.One, 1);
        // With equal start and target there is nothing to travel, so the slide is finished without
        // a frame.
        Assert.True(slide.IsFinished());
        slide.PlayTween(Vector3.Zero, Vector3.UnitX, 0.3f);
        // Three frames at 60 a second last 0.05 s, so the 0.3 cannot be a duration in seconds. The
        // target is reached here, but the slide reports its end one step later.
        host.Frames(3);
        Assert.Equal((Vector3.UnitX, false), (slide.Node.LocalPosition, slide.IsFinished()));
        host.Step();
        Assert.True(slide.IsFinished());
    }

    [Fact]
    public void A_pulse_swings_between_its_smallest_and_its_largest_scale()
    {
        using var host = new PageHost(_ => new Node("Pulse").Add<PingPongEffect>().maxScale = 2);
        // The host has already run some frames, so they are subtracted to stop at 2 s on the
        // clock. There the scale is 3, one plus maxScale, and at 4 s it is back to 1.
        host.Seconds(2 - Time.Now);
        Assert.Equal(3, TestHost.Shown("Pulse").LocalScale.X, 0.02);
        host.Seconds(2);
        Assert.Equal(1, TestHost.Shown("Pulse").LocalScale.X, 0.02);
    }
}
