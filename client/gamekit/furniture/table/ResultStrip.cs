using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The last results, newest below. The table writes them as lines, and their blanks say where each one stands.
public sealed class ResultStrip : Component
{
    const int Cells = 15;
    const float Pitch = 31.4f, SideInset = 18.5f, NewestFromFoot = 32.4f, MoveSeconds = 0.35f;

    readonly List<Node> older = [];
    readonly List<string> lines = [];
    Node newest = null!;
    string seen = "";
    float moved = 1;

    public Label Results { get; private set; } = null!;

    internal static ResultStrip Add(Node parent)
    {
        var node = Node.WithRect("LastResults", parent);
        var place = TablePlan.LastResults;
        node.Rect!.At(place.Left, place.Top, place.Width, place.Height);
        node.Add<Picture>().Wear(Painted.Get("result strip", density => StripPainter.Paint(place.Size, density)));
        return node.Add<ResultStrip>(strip => strip.Build());
    }

    void Build()
    {
        Results = Node.WithRect("Strip", Node).AddUnseenText();
        var cells = Node.WithRect("Cells", Node);
        cells.Rect!.Stretch(top: 4, bottom: 4);
        cells.Add<ClipArea>();
        // One more than there is room for: the oldest moves out while the newest grows.
        for (var i = 0; i < Cells; i++)
        {
            var cell = ResultTablet.Add(cells, $"Result{i}", gilded: false);
            cell.Rect!.SizeDelta = new(TabletPainter.Small.Width, TabletPainter.Small.Height);
            cell.Active = false;
            older.Add(cell);
        }
        newest = ResultTablet.Add(Node, "Newest", gilded: true);
        newest.Rect!.SizeDelta = new(TabletPainter.Newest.Width, TabletPainter.Newest.Height);
        newest.Active = false;
    }

    protected override void OnLateFrame()
    {
        if (Results.Text != seen)
            Read();
        if (moved == 1)
            return;
        moved = Math.Min(1, moved + Time.Delta / MoveSeconds);
        Pose();
    }

    void Read()
    {
        var isFirst = seen.Length == 0;
        seen = Results.Text;
        lines.Clear();
        lines.AddRange(seen.Split('\n', StringSplitOptions.RemoveEmptyEntries));
        newest.Active = lines.Count > 0;
        if (lines.Count > 0)
            ResultTablet.Write(newest, lines[^1]);
        for (var i = 0; i < older.Count; i++)
        {
            older[i].Active = i < lines.Count - 1;
            if (older[i].Active)
                Write(older[i], lines[^(i + 2)]);
        }
        moved = isFirst ? 1 : 0;
        Pose();
    }

    void Write(Node cell, string line)
    {
        var kind = LabelTexts.KindOf(line);
        if (kind == ResultKind.Black && !line.StartsWith(' '))
            kind = ResultKind.Plain;
        ResultTablet.Write(cell, LabelTexts.Plain(line).Trim(), kind);
        var side = Rect.Width / 2 - SideInset;
        cell.Rect!.AnchoredPosition = new(kind switch { ResultKind.Red => -side, ResultKind.Black => side, _ => 0 }, 0);
    }

    /// All move up by one place while the newest one grows.
    void Pose()
    {
        var behind = (1 - Ease.OutCubic.At(moved)) * Pitch;
        var foot = -Rect.Height / 2 + NewestFromFoot;
        for (var i = 0; i < older.Count; i++)
        {
            if (!older[i].Active)
                continue;
            older[i].Rect!.AnchoredPosition = older[i].Rect!.AnchoredPosition with { Y = foot + 40 + i * Pitch - behind };
            var fade = 1 - 0.5f * (i + behind / Pitch) / (Cells - 1);
            older[i].Get<Picture>()!.DrawnAlpha = fade;
            older[i].Child("Text")!.Get<Label>()!.DrawnAlpha = 0.5f + 0.5f * fade;
        }
        newest.Rect!.AnchoredPosition = new(0, foot);
        var scale = 0.6f + 0.4f * Ease.OutBack.At(moved);
        newest.LocalScale = new(scale, scale, 1);
    }
}
