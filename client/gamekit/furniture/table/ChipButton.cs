/*
 * Animates a chip whose node is scaled by other code. OnLateFrame takes that scale as the target
 * and eases the visible size, kept in shown, towards it. Show then divides the node's scale out of
 * the picture and the glow, so that the eye sees only the eased size.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A chip in the tray. Code marks the chosen one by its scale at once; the visible chip grows to that size, on a gold glow.
public sealed class ChipButton : Component
{
    const float GrowSeconds = 0.14f, HoverScale = 1.06f, ChosenScale = 1.3f;

    Sprite small = null!, large = null!;
    Picture face = null!, halo = null!;
    bool isLarge;
    /// <summary>
    /// The visible size moves from one value to the other while way runs from 0 to 1; at 1 the chip
    /// is at rest.
    /// </summary>
    float shown = 1, from = 1, to = 1, way = 1;

    internal static Button Add(Node parent, int value, SkiaSharp.SKPoint place, float radius)
    {
        var node = Node.WithRect($"{value}-Chip", parent);
        node.Rect!.At(place.X - radius, place.Y - radius, 2 * radius, 2 * radius);
        node.Add<HitArea>();
        var button = node.Add<Button>(button => button.Transition = Transition.None);
        node.Add<ChipButton>(chip => chip.Build(value, radius));
        node.Add<FocusRing>(ring => ring.Round = true);
        button.ReleasesEnter();
        return button;
    }

    void Build(int value, float radius)
    {
        // Paint puts value and radius into the painting's name, which keeps the two sizes apart.
        small = Paint(radius);
        // Painted large, so that the chosen chip is as sharp as the others.
        large = Paint(radius * ChosenScale);
        halo = Node.AddPainted("Halo", Painted.Get($"chip halo {radius}", density => ChipPainter.PaintHalo(radius * ChosenScale, density)));
        halo.Rect.SizeDelta = new(2 * radius * ChosenScale, 2 * radius * ChosenScale);
        halo.DrawnAlpha = 0;
        face = Node.AddPainted("Face", small);
        face.Rect.FitTo(small);

        Sprite Paint(float radius) =>
            Painted.Get($"tray chip {value} {radius}", density => ChipPainter.PaintForTray(value, radius, density));
    }

    protected override void OnLateFrame()
    {
        // A scale above 1 is the mark of a chosen chip, so whatever sets it must use 1 for the
        // others.
        var given = Node.LocalScale.X;
        var isChosen = given > 1;
        var isHovered = Node.Get<Button>()!.State is ControlState.Hovered or ControlState.Selected;
        var wanted = isChosen ? given : isHovered ? HoverScale : 1;
        // Starts from the size now visible, so a change of mind halfway causes no jump.
        if (wanted != to)
            (from, to, way) = (shown, wanted, 0);
        if (way == 1)
            return;
        // Min makes way end at exactly 1, on which the comparison above relies.
        way = Math.Min(1, way + Time.Delta / GrowSeconds);
        shown = from + (to - from) * (isChosen ? Ease.OutBack : Ease.OutCubic).At(way);
        Show(shown / given, isChosen);
    }

    void Show(float scale, bool chosen)
    {
        if (isLarge != chosen)
        {
            isLarge = chosen;
            face.ShowPainted(chosen ? large : small);
            face.Rect.FitTo(chosen ? large : small);
        }
        // The large painting already contains the factor 1.3. Just after choosing, shown is about
        // 1 and the node 1.3, so scale is 0.77 and own 0.59; 0.59 × 1.3 × 1.3 gives 1 again.
        var own = chosen ? scale / ChosenScale : scale;
        face.Node.LocalScale = new(own, own, 1);
        halo.Node.LocalScale = new(scale / ChosenScale, scale / ChosenScale, 1);
        // The glow starts above the hover size: 1.06 gives 0, 1.18 gives 0.5 and 1.3 gives 1.
        // Clamping absorbs the overshoot of OutBack.
        halo.DrawnAlpha = Math.Clamp((shown - HoverScale) / (ChosenScale - HoverScale), 0, 1);
    }
}
