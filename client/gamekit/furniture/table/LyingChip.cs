using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A chip on the cloth. The table lays it down at once; what one sees may still be falling to its place.
public sealed class LyingChip : Component
{
    const float FallSeconds = 0.18f, BounceSeconds = 0.08f;
    const float FallHeight = 26, FallScale = 1.25f, Bounce = 1;

    Node look = null!;
    Picture face = null!, shade = null!;
    float fallen = float.PositiveInfinity;

    /// What every chip on the cloth is a copy of. scale: by how much the table's logic enlarges it.
    public static Node Template(Node parent, float scale)
    {
        var node = Node.WithRect("Chip", parent);
        node.Rect!.SizeDelta = Vector2.Zero;
        node.Add<LyingChip>(chip =>
        {
            var look = chip.look = Node.WithRect("Look", node);
            (look.Rect!.SizeDelta, look.LocalScale) = (Vector2.Zero, new(1 / scale, 1 / scale, 1));
            var dark = Painted.Get("chip shade", density => ChipPainter.PaintShade(1, density));
            chip.shade = look.AddPainted("Shade", dark);
            chip.shade.Rect.Hold(dark);
            chip.face = AddFace(look);
        });
        node.Active = false;
        return node;
    }

    /// The pictures that the table chooses from, each named by its chip's value.
    public static Sprite Paint(int value)
    {
        var sprite = Thing(value);
        sprite.Name = $"{value}";
        return sprite;
    }

    public static Picture AddFace(Node parent)
    {
        var face = parent.AddPainted("Face", Thing(2));
        face.Rect.Hold(Thing(2));
        return face;
    }

    static Sprite Thing(int value) => Painted.Get($"lying chip {value}", density => ChipPainter.PaintLying(value, density));

    /// Which chip it is.
    public Sprite? Face { get => face.Sprite; set => face.Sprite = value; }

    /// Where one sees it. The table counts on with every chip, but a high stack would hide what lies behind it.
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

    /// For the top of a stack.
    public void ShowSum(double amount) => ShowSum(face, amount);

    internal static void ShowSum(Picture face, double amount) =>
        StakeTag.Add(face.Node, amount).AnchoredPosition = new(0, ChipPainter.Rise / 2);

    /// Drops after so many seconds; until then it isn't seen.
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
        var share = Ease.OutCubic.At(Math.Clamp(fallen / FallSeconds, 0, 1));
        var bounced = Math.Clamp((fallen - FallSeconds) / BounceSeconds, 0, 1);
        face.Rect.AnchoredPosition = new(0, FallHeight * (1 - share) - Bounce * MathF.Sin(bounced * MathF.PI));
        var scale = FallScale + (1 - FallScale) * share;
        face.Node.LocalScale = new(scale, scale, 1);
        face.DrawnAlpha = fallen < 0 ? 0 : 1;
        shade.DrawnAlpha = share;
    }
}
