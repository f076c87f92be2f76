/*
 * Checks how the installed skin fits a table canvas to the window. The test registers a small
 * table as a scene, opens it with the skin's hooks in place, and measures the canvas mode, its
 * corner, the chip's size and what a click would hit.
 */
using System.Numerics;
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

public class StretchTests
{
    /// <summary>
    /// Only the wide window off the stage changes the canvas to World mode and enlarges the chip,
    /// from 40 to 85.
    /// </summary>
    [Theory]
    [InlineData(1280, false, CanvasMode.World)]
    [InlineData(900, false, CanvasMode.Camera)]
    [InlineData(1280, true, CanvasMode.Camera)]
    public void A_narrow_canvas_is_widened_unless_it_is_on_the_stage(int width, bool onStage, CanvasMode mode)
    {
        using var host = new TestHost();
        var before = Screen.Window;
        Screen.Window = new(width, 720);
        // Hooks left over from elsewhere would also act on this scene, so the list is emptied
        // before and after use.
        StartUp.Clear();
        StartUp.Before(ModernUiBootstrap.Install);
        Scenes.Register("Narrow table", BuildTable, onStage);
        host.Open("Narrow table");
        StartUp.Clear();
        host.Frames(2);
        var (canvas, chip) = (Find.ByType<Canvas>()!, Find.ByName("2-Chip")!);
        var corner = canvas.ToScreen(canvas.Node.ToWorld(new(canvas.Rect.Area.Right, canvas.Rect.Area.Top, 0)));
        var met = HitTest.At(canvas.ToScreen(chip.Position));
        Screen.Window = before;

        Assert.Equal((mode, chip), (canvas.Mode, met));
        // In each case the canvas's top right corner must meet that of the window.
        Assert.True(Vector2.Distance(new(width, 720), corner) < 0.1f);
        Assert.Equal(mode == CanvasMode.World ? 85 : 40, chip.Rect!.Width * chip.LocalScale.X, 0.01f);
    }

    static void BuildTable()
    {
        var camera = new Node("Camera").Add<Camera>(eye => eye.OrthographicSize = 5);
        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>(table => (table.Mode, table.Camera) = (CanvasMode.Camera, camera));
        for (var i = 0; i < 3; i++)
        {
            // Chips are 20, 30 and 40 wide, so the measured 2-Chip has a width of 40 before any
            // scaling.
            var chip = Node.WithRect($"{i}-Chip", canvas);
            (chip.Rect!.SizeDelta, chip.Rect.AnchoredPosition) = (new(20 + 10 * i), new(100 * i, 0));
            chip.Add<Picture>();
            chip.Add<Button>();
        }
    }
}
