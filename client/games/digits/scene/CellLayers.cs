using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The board's layers from the felt upwards. Like things stand in one layer, so that hundreds of cells take few calls to draw.
public sealed class CellLayers
{
    public CellLayers(Node stage)
    {
        Lights = Add("Lights");
        Stakes = Add("BetRegion");
        Stakes.Tag = "BetRegion";
        Words = Add("Numbers");
        Spots = Add("Spots");
        Spots.Tag = "Disable";

        Node Add(string name)
        {
            var layer = Node.WithRect(name, stage);
            layer.Rect!.Stretch();
            return layer;
        }
    }

    public Node Lights { get; }

    public Node Stakes { get; }

    public Node Words { get; }

    public Node Spots { get; }

    public List<DigitCell> Cells { get; } = [];

    /// tag, name: of the cell's light.
    public DigitCell AddCell(Spot spot, string figures, SKRect box, CellLook look, string tag, string name)
    {
        var cell = DigitCell.Add(this, spot, figures, box, look);
        cell.Light.Tag = tag;
        cell.Light.Name = name;
        Cells.Add(cell);
        return cell;
    }

    /// A place that takes chips. covered: what is framed while the pointer is on it.
    public T AddSpot<T>(string name, SKRect box, SKRect covered, Action<T> setUp) where T : DigitSpot, new()
    {
        var node = Node.WithRect(name, Spots);
        node.Rect!.At(box.Left, box.Top, box.Width, box.Height);
        node.Add<HitArea>();
        var button = node.Add<Button>(button => button.Transition = Transition.None);
        button.Navigation.Automatic = false;
        covered.Offset(-box.Left, -box.Top);
        AddHoverFrame(node, covered);
        var spot = node.Add(setUp);
        button.Clicked.Wire(spot.OnClick);
        return spot;
    }

    public static Sprite Shine(Enamel enamel, SKSize size) =>
        Painted.Get($"shining cell {enamel.Bright} {size}", density =>
            Easel.Paint(size, new Edges(12), density, canvas => enamel.Shine(canvas, SKRect.Create(size).Inset(1), 5)));

    static void AddHoverFrame(Node spot, SKRect box)
    {
        const double Seconds = 0.1;
        var frame = spot.AddPainted("Highlight", Painted.Get("cell hover", PaintHoverFrame));
        frame.Rect.At(box.Left, box.Top, box.Width, box.Height);
        frame.Enabled = false;
        frame.Node.Add<Animator>(animator => animator
            .State("NumberAnim", Seconds, share => Show(Math.Max(share, frame.Enabled ? frame.DrawnAlpha : 0)))
            .State("ExitNumber", Seconds, share => Show(Math.Min(1 - share, frame.Enabled ? frame.DrawnAlpha : 0))));

        void Show(float alpha)
        {
            frame.DrawnAlpha = alpha;
            frame.Enabled = alpha > 0;
        }
    }

    static Painting PaintHoverFrame(float density) => Easel.PaintSliced(new(32, 32), new Edges(6), new Edges(10), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(32, 32).Inset(1), 4);
        canvas.Fill(shape, Palette.LampLight.Faded(0.14f));
        canvas.Stroke(shape, ((Ink)Palette.Gold300.Faded(0.7f)).Blurred(2), 3);
        canvas.Stroke(shape, Palette.Gold50, 1.4f);
    });
}
