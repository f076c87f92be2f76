using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A few words on a small plate beside the pointer. Code shows its node and moves it to the pointer.
public sealed class PointerTip : Component
{
    public const float OverStack = 4;

    const float Padding = 20;

    static readonly Vector2 away = new(18, 24);

    Label words = null!;
    NodeRect plate = null!;

    public string Text { get => words.Text; set => words.Text = value; }

    /// A position in the world: the plate stays on the stack there, where it covers no other spot.
    public Vector3? Pinned { get; set; }

    /// While this returns false, the tip is invisible, for example during a spin.
    public Func<bool> MayShow { get; set; } = () => true;

    internal static PointerTip Add(Node parent, string name)
    {
        var node = Node.WithRect(name, parent);
        node.Rect!.SizeDelta = Vector2.Zero;
        return node.Add<PointerTip>(tip => tip.Build());
    }

    void Build()
    {
        plate = Node.AddPainted("Plate", Painted.Get("tip", density => TipPainter.Paint(60, density))).Rect;
        words = plate.Node.AddWords("Words", new TextStyle(TextStyle.Strong, 16, 0, true), Palette.Gold50.ToColor());
        words.Wraps = false;
        words.Rect.Stretch();
    }

    protected override void OnLateFrame()
    {
        var width = words.PreferredWidth + Padding;
        plate.SizeDelta = new(width, TipPainter.Height);
        plate.Node.Active = MayShow();
        if (Pinned is { } stack)
        {
            plate.Node.Position = stack;
            plate.AnchoredPosition += new Vector2(0, OverStack);
            return;
        }
        // Near the right edge of the table the tip moves to the pointer's left.
        var toLeft = Node.LocalPosition.X + away.X + width > TablePlan.Width / 2 - 16;
        plate.AnchoredPosition = new((away.X + width / 2) * (toLeft ? -1 : 1), away.Y);
    }
}
