using System.Numerics;
using Salon.Engine.Text;

namespace Salon.Engine;

/// A visible graphic. Text: a label's letters, without tags. Place: its rectangle, in pixels, y upwards.
public sealed record DrawnGraphic(Graphic Graphic, string Text, Area Place, float Alpha)
{
    public string Name => Graphic.Name;
    public Node Node => Graphic.Node;
}

public partial class TestHost
{
    static readonly RichText letters = new();

    /// Everything visible in the current frame, back to front.
    public static List<DrawnGraphic> DrawnGraphics()
    {
        InterfaceDrawing.Draw();
        var screen = new Clip(0, 0, Screen.Width, Screen.Height, 0, 0);
        return
        [
            .. from entry in GraphicOrder.Entries
               let mesh = entry.Graphic.CachedMesh
               where mesh.IsSeen(screen) && mesh.IsSeen(entry.Around.Clip)
               select new DrawnGraphic(
                   entry.Graphic, LettersOf(entry.Graphic), PlaceOf(entry.Graphic, entry.Around.Canvas),
                   entry.Around.Alpha * entry.Graphic.DrawnAlpha * entry.Graphic.Color.A),
        ];
    }

    static string LettersOf(Graphic graphic)
    {
        if (graphic is not Label label)
            return "";
        letters.Read(label.Drawn ?? label.Text, label.Rich);
        return letters.Characters.ToString();
    }

    static Area PlaceOf(Graphic graphic, Canvas canvas)
    {
        var area = graphic.Rect.Area;
        var from = canvas.ToScreen(graphic.Node.ToWorld(new(area.Left, area.Bottom, 0)));
        var to = canvas.ToScreen(graphic.Node.ToWorld(new(area.Right, area.Top, 0)));
        return new(from.X, from.Y, to.X - from.X, to.Y - from.Y);
    }
}
