/*
 * Tries out the components that fit a roulette to the screen, using a pretend main camera whose
 * aspect the page sets itself. Each rail button calls Fit, which destroys the nodes of the
 * previous shape, sets the new aspect and builds cameras and wheels again under one "Fitted" node.
 * The aspect has to be set first, because the new components read it through ScreenBands as they
 * start.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Gallery;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit.Cameras;

/// The fitting components act only once, so they are rebuilt each time a screen is chosen.
public sealed class FitPage : BenchPage
{
    static readonly (string Name, float Aspect)[] screens =
        [("5:4", 1.25f), ("4:3", 4 / 3f), ("3:2", 1.5f), ("16:10", 1.6f), ("16:9", 16 / 9f)];

    /// Empty, because the camera's part of the screen would cover it.
    protected override string Title => "";
    protected override string Hint => "Above, the roulette camera's part of the screen. Beside it, two wheels sized for the same screen.";
    protected override CanvasMode Mode => CanvasMode.Camera;
    protected override SKColor Felt => Felts.Sapphire;

    protected override void Print(SKCanvas canvas)
    {
        canvas.TableName("SCREEN SHAPES", 640, 460);
        PrintField(canvas, SKRect.Create(50, 290, 260, 290), "RouletteScaleScript", "");
        PrintField(canvas, SKRect.Create(970, 290, 260, 290), "WheelScaleScript", "");
    }

    protected override void Lay(TableFrame frame, Node over)
    {
        // Gives up the tag, so that the search for "MainCamera" finds the camera created next and
        // not the bench's own.
        frame.Camera.Node.Tag = "";
        var main = new Node("Screen") { Tag = "MainCamera" }.Add<Camera>();
        var shown = frame.Stage.AddGoldText("Screen", Words.Money);
        shown.Rect.At(440, 500, 400, 40);
        Node? fitted = null;
        for (var i = 0; i < screens.Length; i++)
        {
            // A copy for each button: the lambda runs after the loop, when the shared i is already
            // 5 and outside the array.
            var screen = screens[i];
            frame.AddRailButton(SKRect.Create(560 + 112 * i, 640, 104, 56), screen.Name, screen.Name, () => Fit(screen));
        }
        // Starts with 4:3, so that something is shown before a button is pressed.
        Fit(screens[1]);

        void Fit((string Name, float Aspect) screen)
        {
            // Takes both cameras and all wheels with it, as they are below this node; on the first
            // call there is none.
            fitted?.Destroy();
            (shown.Text, main.Aspect) = screen;
            fitted = new Node("Fitted");
            var wide = new Node("WheelCamera", fitted).Add<Camera>(camera => (camera.OrthographicSize, camera.Depth) = (16, 1));
            // The script goes on the holder, not on the canvas, because it overwrites its node's
            // scale. The two scales then multiply: at 4:3 this wheel keeps its radius of 3.4,
            // while the next one gets 3.4 * 1.12 = 3.8.
            AddWheel(wide, -20.45f, 3.4f).Parent!.Add<RouletteScaleScript>();
            AddWheel(wide, 20.45f, 3.4f).Parent!.Add<WheelScaleScript>();
            var close = new Node("RouletteCamera", fitted).Add<Camera>(camera => camera.Depth = 2);
            close.Node.Add<RouletteCameraScript>();
            // A dark sheet behind the wheel that makes the camera's part of the screen visible.
            // Its 2000 units shrink with the canvas by 0.72 / 120, to 12 in the world.
            var ground = Node.WithRect("Ground", AddWheel(close, 0, 0.72f));
            ground.Rect!.SizeDelta = new(2000, 2000);
            ground.Add<Picture>().Color = Color.Black.WithAlpha(0.6f);
            ground.ToBack();
        }
    }

    /// <summary>
    /// Puts the wheel beside the camera's node, not below it, and returns the canvas, whose parent
    /// is the holder.
    /// </summary>
    static Node AddWheel(Camera camera, float x, float radius)
    {
        var holder = new Node("Holder", camera.Node.Parent) { LocalPosition = new(x, 0, 0) };
        var canvas = Node.WithRect("Wheel", holder);
        canvas.Add<Canvas>(seen => (seen.Mode, seen.Camera) = (CanvasMode.World, camera));
        // The wheel is painted with a radius of 120, so this factor gives it the requested radius
        // in the world.
        canvas.LocalScale = new Vector3(radius / 120);
        var wheel = Painted.Get("fitted wheel", density =>
            Round.Paint(120, density * 1.3f, paper => PaintedWheel.Draw(paper, 120, WheelPlan.European), 12));
        canvas.AddPainted("Picture", wheel).Rect.FitTo(wheel);
        return canvas;
    }
}
