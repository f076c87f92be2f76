/*
 * Checks the scripts that fit, zoom and pan the view, and the one that picks the panel for phone
 * or desktop. A test sets up a small scene or a whole page in a PageHost, feeds it swipes, wheel
 * turns, clicks or keys, and then reads the scale, the position or the camera's size. Names and
 * tags of the nodes and the name of the scene belong to the setup: the limits for panning, for
 * example, differ by scene.
 */
using System.Numerics;
using Salon.Client.GameKit.Cameras;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public class CameraTests
{
    /// <summary>
    /// The tag makes it the one that Camera.Main returns in these tests.
    /// </summary>
    static Camera AddCamera(float aspect = 2) => new Node("Camera") { Tag = "MainCamera" }.Add<Camera>(camera => camera.Aspect = aspect);

    /// <summary>
    /// Table and wheel have values of their own, which differ at 1.5 and 1.33. The last shape, 1.2,
    /// matches none, so everything keeps the size 1 and the height 7 that it was given below.
    /// </summary>
    [Theory]
    [InlineData(1.7f, 0.6f, 1.3f, -4.73f, 1.3f, -4.73f)]
    [InlineData(1.6f, 0.5f, 1.2f, -4.15f, 1.2f, -4.15f)]
    [InlineData(1.5f, 0.48f, 1.12f, -3.75f, 1.12f, -3.65f)]
    [InlineData(1.33f, 0.42f, 1, -3.14f, 1.12f, -3.75f)]
    [InlineData(1.25f, 0.38f, 0.94f, -2.8f, 0.94f, -2.8f)]
    [InlineData(1.2f, 1, 1, 7, 1, 7)]
    public void A_table_is_fitted_to_the_shape_of_the_screen(float aspect, float view, float size, float y, float wheelSize, float wheelY)
    {
        using var host = new PageHost(canvas =>
        {
            AddCamera(aspect);
            new Node("Close").Add<Camera>().Node.Add<RouletteCameraScript>();
            new Node("Roulette") { LocalPosition = new(2, 7, 0) }.Add<RouletteScaleScript>();
            new Node("Wheel") { LocalPosition = new(2, 7, 0) }.Add<WheelScaleScript>();
            Node.WithRect("Light", canvas).Add<Picture>().Node.Tag = "StraightBet_Image";
        });
        var (roulette, wheel) = (TestHost.Shown("Roulette"), TestHost.Shown("Wheel"));
        Assert.Equal(view, TestHost.Shown("Close").Get<Camera>()!.View.Height);
        Assert.Equal((size, new Vector3(2, y, 0)), (roulette.LocalScale.X, roulette.Position));
        Assert.Equal((wheelSize, wheelY), (wheel.LocalScale.X, wheel.Position.Y));
        // The light for a bet must start switched off and transparent.
        Assert.True(TestHost.Shown("Light").Get<Picture>() is { Enabled: false, Color.A: 0 });
    }

    /// <summary>
    /// limit is how far the camera may go up; it depends on the scene, while the sideways limit is
    /// 1 in both.
    /// </summary>
    [Theory]
    [InlineData("SicBo", 0.5f)]
    [InlineData("Some roulette", 0.65f)]
    public void One_finger_pans_only_while_zoomed_in_and_stays_within_limits(string scene, float limit)
    {
        using var host = new PageHost(_ => AddCamera().Node.Add<ZoomLatest>(), scene);
        var camera = Camera.Main!;
        // At full size there is nothing to pan to, so the camera must stay.
        host.Swipe(new(50, 50), 20);
        Assert.Equal(Vector3.Zero, camera.Node.Position);

        host.Spread(100);
        host.Swipe(new(100, -100), 150);
        Assert.Equal(0.5f, camera.OrthographicSize);
        // The camera moves against the finger: a swipe of (100, -100) ends at -1 across and at
        // +limit upwards.
        Assert.Equal(-1, camera.Node.Position.X, 0.001);
        Assert.Equal(limit, camera.Node.Position.Y, 0.001);

        // Zooming out must also bring the camera back to the middle, or it would show what lies
        // beside the table.
        host.Spread(-100);
        Assert.Equal((1, Vector3.Zero), (camera.OrthographicSize, camera.Node.Position));
    }

    [Theory]
    [InlineData("SpecialAmRoulette18", -0.65f, -2)]
    [InlineData("SpecialRoulette12", -0.65f, 0.5f)]
    [InlineData("Elsewhere", 0, 0)]
    public void The_interface_camera_pans_within_the_range_of_its_scene(string scene, float x, float y)
    {
        using var host = new PageHost(canvas => canvas.Add<PinchZoomNew>().m_gUICam = new Node("Eye"), scene);
        var pan = Find.ByType<PinchZoomNew>()!;
        // The test itself sets up the repeated call of CameraPostion that follows the finger.
        pan.Every(0, 0, pan.CameraPostion);
        host.Swipe(new(50, -50), 20);
        Assert.Equal(new(x, y, 0), pan.m_gUICam.Position);
    }

    [Fact]
    public void The_desktop_panel_replaces_the_phone_panel_before_the_first_frame()
    {
        using var host = new PageHost(_ => { });
        var (phone, desktop) = (new Node("Phone"), new Node("Desktop") { Active = false });
        new Node("Panels").Add<CameraProjection>(panels => (panels.AndroidPanel, panels.DesktopPanel) = (phone, desktop));
        // No frame has run yet, so the panels must have been switched while the component was
        // added.
        Assert.Equal((false, true), (phone.Active, desktop.Active));
    }

    [Fact]
    public void The_zoom_page_works_with_mouse_and_keyboard()
    {
        using var host = new PageHost(new ZoomPage());
        var camera = Camera.Main!;
        host.Wheel("Glass", 2);
        host.Frames(5);
        host.Drag("Glass", new(200, 0));
        // Two notches take the size from 1 to 0.75. At that rate the five below would lead to
        // 0.375, but it stops at 0.5.
        Assert.Equal(0.75f, camera.OrthographicSize, 0.001);
        Assert.True(camera.Node.Position.X < 0);

        host.Click("Reset");
        Assert.Equal((1, Vector3.Zero), (camera.OrthographicSize, camera.Node.Position));

        host.Click("Keys");
        host.Wheel("Glass", 5);
        InputFeed.Key(Key.D, true);
        host.Seconds(3);
        Assert.Equal(0.5f, camera.OrthographicSize, 0.001);
        Assert.InRange(camera.Node.Position.X, 0.88f, 1);
    }

    [Fact]
    public void The_fit_page_adapts_to_each_screen()
    {
        using var host = new PageHost(new FitPage());
        host.Click("16:9");
        host.Frames(2);
        // 16:9 is about 1.78, and the expected values are those of the widest shape above, 1.7.
        Assert.Equal(0.6f, TestHost.Shown("RouletteCamera").Get<Camera>()!.View.Height);
        Assert.Equal(1.3f, Assert.Single(Find.AllByType<WheelScaleScript>()).Node.LocalScale.X);
    }
}
