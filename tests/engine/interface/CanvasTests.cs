/*
 * Checks where canvases appear on the screen, which of them is on top and how they follow the
 * window. Eye and Canvas set up cameras and the canvases bound to them inside an InterfaceScene.
 * The tests then paint the scene and compare single pixels with the expected colors, and in one
 * case with hit testing too.
 */
using System.Numerics;

namespace Salon.Engine.Tests;

public class CanvasTests
{
    static readonly Color red = new(1, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1);

    static Camera Eye(string name, float depth, Vector3 place, float size)
    {
        var node = new Node(name) { LocalPosition = place };
        return node.Add<Camera>(camera => (camera.Depth, camera.OrthographicSize) = (depth, size));
    }

    static Node Canvas(string name, CanvasMode mode, Camera camera, int order = 0)
    {
        var node = InterfaceScene.Canvas(name, order);
        node.Get<Canvas>()!.Set(canvas => (canvas.Mode, canvas.Camera) = (mode, camera));
        return node;
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    [InlineData(1000, 720)]
    public void Drawing_and_pointer_positions_agree_in_every_kind_of_canvas(int width, int height)
    {
        using var host = new InterfaceScene(overlay =>
        {
            overlay.Box("overlay", 100, 100, 50, 50, red);
            // The camera stands away from the origin, so a conversion that ignored its place would
            // miss the boxes.
            var eye = Eye("eye", 0, new(7, -3, -10), 5);
            Canvas("seen", CanvasMode.Camera, eye).Box("camera", 200, 100, 50, 50, green);
            var world = Node.WithRect("world");
            (world.LocalPosition, world.LocalScale) = (new(7, -3, 0), new(0.01f, 0.01f, 0.01f));
            world.Rect!.Size = new(1280, 720);
            world.Add<Canvas>(canvas => (canvas.Mode, canvas.SortingOrder) = (CanvasMode.World, -1));
            // The middle of the box, (590 + 50, 310 + 50), is that of the 1280 × 720 canvas, which
            // the camera faces. It must therefore land in the middle of the screen.
            world.Box("world box", 590, 310, 100, 100, blue);
        }, width, height);
        var picture = TestHost.Paint();

        foreach (var (name, color) in new[] { ("overlay", red), ("camera", green), ("world box", blue) })
        {
            var node = TestHost.Shown(name);
            var canvas = node.GetInParents<Canvas>()!;
            var place = canvas.ToScreen(node.Position);
            // Screen places count upwards from the bottom and picture rows downwards from the top,
            // so Y is flipped.
            Assert.Equal(color, picture[(int)place.X, picture.Height - 1 - (int)place.Y]);
            Assert.Same(node, HitTest.At(place));
            Assert.Equal(0, canvas.ToLocal(node.Rect!, place).Length(), 0.01f);
        }
        Assert.Equal(
            new(Screen.Width / 2, Screen.Height / 2),
            TestHost.Shown("world").Get<Canvas>()!.ToScreen(TestHost.Shown("world box").Position));
    }

    [Fact]
    public void Higher_cameras_draw_over_lower_ones_and_can_be_disabled()
    {
        Camera table = null!, windows = null!;
        using var host = new InterfaceScene(_ =>
        {
            (table, windows) = (Eye("table", 1, default, 1), Eye("windows", 0, default, 1));
            // Canvas order 5 stands against 0, yet green wins below once its camera is the higher
            // one: depth counts before order.
            Canvas("a", CanvasMode.Camera, table, order: 5).Box("red", 0, 0, 100, 100, red);
            Canvas("b", CanvasMode.Camera, windows).Box("green", 0, 0, 100, 100, green);
        });
        Color Seen() => TestHost.Paint()[50, 50];

        Assert.Equal(red, Seen());
        windows.Depth = 2;
        Assert.Equal(green, Seen());
        windows.Enabled = false;
        Assert.Equal(red, Seen());
        // The view now begins at half the width, which leaves the pixel at (50, 50) outside, and
        // the other camera is still disabled.
        table.View = new(0.5f, 0, 0.5f, 1);
        Assert.Equal(Color.Black, Seen());
    }

    [Fact]
    public void Canvases_follow_a_resized_window_in_the_same_frame()
    {
        using var host = new InterfaceScene(root => root.Box("box", 0, 0, 40, 40, red));
        Screen.Window = new(1900, 1000);
        host.Click("box");
        var picture = TestHost.Paint();
        // On the stage of 16:9.
        Assert.Equal((1778, 1000), (picture.Width, picture.Height));
        // The box ends at 40 × 1000 / 720 = 55.6 pixels, so 54 is inside and 56 outside.
        Assert.Equal((red, Color.Black), (picture[54, 54], picture[56, 56]));
    }
}
