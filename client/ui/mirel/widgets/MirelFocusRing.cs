/*
 * Lays one movable frame over whichever control is selected, as long as the player steers by
 * keyboard. Each late frame decides anew whether to show it, then Frame converts the control's
 * corners into the layer's space, sizes the ring and clips it to a surrounding scroll view. Create
 * puts the ring on a layer and uses that layer's ClipArea.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Frames the selected control from the first key press that moves the selection until the next click.
public sealed class MirelFocusRing : Component
{
    const float Margin = 8;

    static readonly Key[] navigationKeys = [Key.Tab, Key.Up, Key.Down, Key.Left, Key.Right];

    readonly Vector3[] corners = new Vector3[4];
    Picture ring = null!;
    ClipArea clip = null!;
    /// <summary>
    /// No real size is negative, so the first SetChamfer always sets the sprite.
    /// </summary>
    float chamfer = -1;

    /// The control last selected by keyboard.
    internal bool Keyboard { get; set; }

    public static MirelFocusRing Create(NodeRect layer)
    {
        var picture = MirelWidgets.Img("FocusRing", layer, MirelArt.ChamferRing(16, 2), MirelTheme.Gold100.WithAlpha(0.9f));
        picture.Enabled = false;
        return picture.Node.Add<MirelFocusRing>(focus => (focus.ring, focus.clip) = (picture, layer.Node.GetOrAdd<ClipArea>()));
    }

    protected override void OnLateFrame()
    {
        // Evaluated from left to right: Frame runs only once the other conditions hold, and it
        // returns true just to finish the chain.
        ring.Enabled = !MirelTheme.IsMobile && FollowsKeys() && Selection.Current?.Rect is { } selected && Frame(selected);
    }

    bool FollowsKeys()
    {
        // A navigation key wins over a click in the same frame.
        if (Array.Exists(navigationKeys, Input.WentDown))
            Keyboard = true;
        else if (Input.WentDown(MouseButton.Left))
            Keyboard = false;
        return Keyboard;
    }

    bool Frame(NodeRect selected)
    {
        // Corners 0 and 2 lie opposite each other, which is enough for centre and size. A control
        // of 200 by 56 in layer units gets a frame of 208 by 64, 4 beyond each side.
        selected.WorldCorners(corners);
        var layer = Node.Parent!;
        var low = layer.ToLocal(corners[0]);
        var high = layer.ToLocal(corners[2]);
        Node.LocalPosition = (low + high) / 2;
        Rect.SizeDelta = new Vector2(Math.Abs(high.X - low.X) + Margin, Math.Abs(high.Y - low.Y) + Margin);
        // A chamfer up to 10 gets a ring of 12; larger ones, and controls without a tag, get 16.
        SetChamfer(selected.Node.Get<MirelChamferTag>() is { Chamfer: <= 10 } ? 12 : 16);
        ClipTo(selected.Node.GetInParents<ScrollView>());
        return true;
    }

    /// A tile that is scrolled away takes its frame along.
    void ClipTo(ScrollView? view)
    {
        clip.Enabled = view is not null;
        if (view is null)
            return;
        (view.Viewport ?? view.Rect).WorldCorners(corners);
        var (low, high, layer) = (clip.Node.ToLocal(corners[0]), clip.Node.ToLocal(corners[2]), clip.Rect.Area);
        // Each padding is the distance from the layer's edge in to the viewport's: with the
        // layer's left at -960 and the viewport's at -400 it is 560.
        clip.Padding = new(low.X - layer.Left, low.Y - layer.Bottom, layer.Right - high.X, layer.Top - high.Y);
    }

    void SetChamfer(float wanted)
    {
        if (chamfer == wanted)
            return;
        chamfer = wanted;
        MirelWidgets.SetSprite(ring, MirelArt.ChamferRing(wanted, 2));
    }
}
