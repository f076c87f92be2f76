using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// A chip on the cloth. The table lays it down at once; what one sees falls to its place.
public sealed class LyingChip : Component
{
    const float FallSeconds = 0.18f, BounceSeconds = 0.08f;
    const float FallHeight = 26, FallScale = 1.25f, Bounce = 1;

    Picture face = null!, shade = null!;
    float fallen;

    /// scale: by how much the table's logic enlarges what it lays.
    public static Node Template(Node parent, float scale)
    {
        var node = Node.WithRect("Chip", parent);
        node.Rect!.SizeDelta = Vector2.Zero;
        // The table writes here which chip it is.
        node.Add<Picture>(picture => (picture.DrawnAlpha, picture.TakesPointer) = (0, false));
        node.Add<LyingChip>(chip =>
        {
            var look = Node.WithRect("Look", node);
            (look.Rect!.SizeDelta, look.LocalScale) = (Vector2.Zero, new(1 / scale, 1 / scale, 1));
            var dark = Painted.Get("chip shade", density => ChipPainter.PaintShade(1, density));
            chip.shade = look.AddPainted("Shade", dark);
            chip.shade.Rect.Hold(dark);
            chip.face = look.AddPainted("Face", Thing(2));
            chip.face.Rect.Hold(Thing(2));
        });
        node.Active = false;
        return node;
    }

    /// The pictures that the table chooses from, each named by its chip's value.
    public static Sprite Paint(int value)
    {
        var sprite = Thing(value).Sprite;
        sprite.Name = $"{value}";
        return sprite;
    }

    static PaintedThing Thing(int value) => Painted.Get($"lying chip {value}", density => ChipPainter.PaintLying(value, density));

    protected override void OnStart()
    {
        face.Sprite = Node.Get<Picture>()!.Sprite;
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
        shade.DrawnAlpha = share;
    }
}
