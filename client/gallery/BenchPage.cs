using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Gallery;

/// A table without a game, for trying things out by hand.
public abstract class BenchPage : GalleryPage
{
    public override Color Background => Color.Clear;

    protected abstract string Title { get; }

    /// Shown where a table has its chips.
    protected abstract string Hint { get; }

    protected virtual SKColor Felt => Felts.Emerald;

    /// In Overlay mode, a world unit is a pixel.
    protected virtual CanvasMode Mode => CanvasMode.Overlay;

    public sealed override void Build(Node canvas)
    {
        canvas.Get<Canvas>()!.SortingOrder = 1;
        canvas.Child("Background")?.Active = false;
        var frame = new TableFrame(Felt, Print);
        frame.Canvas.Mode = Mode;
        if (Mode == CanvasMode.World)
        {
            frame.Canvas.Rect.SizeDelta = new(TablePlan.Width, TablePlan.Height);
            frame.Canvas.Node.LocalScale = new Vector3(2 / TablePlan.Height);
        }
        frame.Air.AddGoldText("Title", Words.Title, Title).Rect.At(456, 22, 368, 44);
        frame.Air.AddWords("Hint", Words.Value, Words.QuietInk, Hint).Rect.At(TablePlan.ChipTray.Inset(14));
        Lay(frame, canvas);
    }

    protected virtual void Print(SKCanvas canvas)
    {
    }

    /// Adds the page's things. over: a canvas that doesn't move with the camera.
    protected abstract void Lay(TableFrame frame, Node over);

    /// Prints a framed field on the felt, with its name at the top and a line of text at the bottom.
    protected static void PrintField(SKCanvas canvas, SKRect box, string name, string line)
    {
        using var shape = Shapes.Cut(box, 12);
        canvas.Fill(shape, Palette.Black(0.22f));
        canvas.Frame(box, 12, 4);
        canvas.Text(name, box.MidX, box.Top + 22, Words.Value, FeltPrint.Ink);
        canvas.Text(line, box.MidX, box.Bottom - 20, new TextStyle(TextStyle.Body, 13), FeltPrint.Ink);
    }

    protected static Picture Put(Node parent, string name, Sprite thing, float x, float y)
    {
        var picture = parent.AddPainted(name, thing);
        picture.Rect.At(x, y, 0, 0);
        picture.Rect.FitTo(thing);
        picture.TakesPointer = true;
        return picture;
    }

    protected static Sprite Chip(int value, float radius = 34) =>
        Painted.Get($"tray chip {value} {radius}", density => ChipPainter.PaintForTray(value, radius, density));
}
