using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A chip on the cloth. The table places it at once; the visible chip may still be falling.
public sealed class PlacedChip : Component
{
    const float FallSeconds = 0.18f, BounceSeconds = 0.08f;
    const float FallHeight = 26, FallScale = 1.25f, Bounce = 1;

    Node look = null!;
    Picture face = null!, shadow = null!;
    float fallen = float.PositiveInfinity;

    /// Creates the chip that all chips on the cloth are copied from. scale: the factor by which the table's logic enlarges
    /// it.
    public static Node Template(Node parent, float scale)
    {
        var node = Node.WithRect("Chip", parent);
        node.Rect!.SizeDelta = Vector2.Zero;
        node.Add<PlacedChip>(chip =>
        {
            var look = chip.look = Node.WithRect("Look", node);
            (look.Rect!.SizeDelta, look.LocalScale) = (Vector2.Zero, new(1 / scale, 1 / scale, 1));
            var dark = Painted.Get("chip shade", density => ChipPainter.PaintShadow(1, density));
            chip.shadow = look.AddPainted("Shade", dark);
            chip.shadow.Rect.FitTo(dark);
            chip.face = AddFace(look);
        });
        node.Active = false;
        return node;
    }

    /// Paints the pictures that the table chooses from, each named after its chip's value.
    public static Sprite Paint(int value)
    {
        var sprite = Thing(value);
        sprite.Name = $"{value}";
        return sprite;
    }

    public static Picture AddFace(Node parent)
    {
        var face = parent.AddPainted("Face", Thing(2));
        face.Rect.FitTo(Thing(2));
        return face;
    }

    static Sprite Thing(int value) => Painted.Get($"lying chip {value}", density => ChipPainter.PaintPlaced(value, density));

    /// The picture of the chip's value.
    public Sprite? Face { get => face.Sprite; set => face.Sprite = value; }

    /// The visible position. The table stacks every chip on top of the last, but a high stack would hide what is behind it.
    public Vector3 SeenAt
    {
        get => look.Position;
        set => look.Position = value;
    }

    public void Rest()
    {
        fallen = FallSeconds + BounceSeconds;
        Pose();
    }

    /// Shows the amount of a stack on its top chip.
    public void ShowSum(double amount) => ShowSum(face, amount);

    internal static void ShowSum(Picture face, double amount) =>
        StakeTag.Add(face.Node, amount).AnchoredPosition = new(0, ChipPainter.Rise / 2);

    /// Drops the chip after that many seconds; until then it is invisible.
    public void Fall(float delay)
    {
        Rest();
        fallen = -delay;
        Pose();
    }

    protected override void OnLateFrame()
    {
        if (fallen >= FallSeconds + BounceSeconds)
            return;
        fallen += Time.Delta;
        Pose();
    }

    void Pose()
    {
        var fraction = Ease.OutCubic.At(Math.Clamp(fallen / FallSeconds, 0, 1));
        var bounced = Math.Clamp((fallen - FallSeconds) / BounceSeconds, 0, 1);
        face.Rect.AnchoredPosition = new(0, FallHeight * (1 - fraction) - Bounce * MathF.Sin(bounced * MathF.PI));
        var scale = FallScale + (1 - FallScale) * fraction;
        face.Node.LocalScale = new(scale, scale, 1);
        face.DrawnAlpha = fallen < 0 ? 0 : 1;
        shadow.DrawnAlpha = fraction;
    }
}
