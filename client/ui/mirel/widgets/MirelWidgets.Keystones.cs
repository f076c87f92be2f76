/*
 * Builds two crests centred on a panel's upper edge: a fan with a diamond, and a half wheel with a
 * hub. Each has a root whose middle lies on that edge, so its parts are placed relative to the
 * edge. The wheel's layers come from AddWheelLayer, which skips a layer that has no texture.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// The crests on a panel's upper edge.
public static partial class MirelWidgets
{
    static readonly Vector2 topMiddle = new(0.5f, 1);
    static readonly Vector2 bottomMiddle = new(0.5f, 0);

    public static NodeRect Keystone(NodeRect parent, bool gem)
    {
        var root = Place(Rect("Keystone", parent), topMiddle, middle, Vector2.Zero, new(64, 64));
        var fan = Img("Fan", root, MirelArt.KeystoneFan, MirelTheme.Gold300.WithAlpha(0.55f));
        // The pivot at its foot makes the fan fill just the root's upper half, 32 above the edge.
        Place(fan.Rect, middle, bottomMiddle, Vector2.Zero, new(64, 32));
        AddGem(root, "Diamond", 0, 28, Color.White);
        if (gem)
        {
            var ruby = Img("Gem", root, MirelArt.Diamond(10), MirelTheme.Ruby500);
            Centre(ruby.Rect, Vector2.Zero, new(10, 10));
        }
        return root;
    }

    /// Half a rotating roulette wheel that rises out of the panel's edge.
    public static NodeRect KeystoneWheel(NodeRect parent, float radius)
    {
        float side = (float)(radius * 2.25 / 1.0202478);
        var size = new Vector2(side);
        var root = Place(Rect("KeystoneWheel", parent), topMiddle, middle, Vector2.Zero, size);
        var clip = Stretch(Rect("Clip", root), 0);
        // Raises the lower border to the root's middle, so the clip ends at the panel's edge. The
        // wheel is centred on that border at full size, and its lower half is cut off.
        clip.AnchorMin = new Vector2(0, 0.5f);
        clip.Node.Add<ClipArea>();
        var wheel = Place(Rect("Wheel", clip), bottomMiddle, middle, Vector2.Zero, size);
        AddWheelLayer(wheel, "Base", MirelBadgeArt.MiniBase, BadgeGeo.MiniBaseDisc);
        // Only the rotor gets the swing, and there is none to move if its texture is missing.
        if (AddWheelLayer(wheel, "Rotor", MirelBadgeArt.MiniRotor, BadgeGeo.MiniRotorDisc) is { } rotor)
        {
            MirelFx.NestedCanvas(rotor);
            rotor.Add<MirelSwing>();
        }
        // Belongs to root, not to clip, so the hub isn't cut off at the edge.
        var hub = Diamond(root, 34, MirelTheme.TextOnGold);
        hub.Node.Name = "Hub";
        var hubFoil = Img("HubFoil", root, MirelArt.FoilDiamond(28), Color.White);
        hubFoil.Rect.SizeDelta = new Vector2(30);
        return root;
    }

    static Node? AddWheelLayer(NodeRect wheel, string name, Texture? texture, double[] disc)
    {
        if (texture is null)
            return null;
        var layer = Stretch(Rect(name, wheel), 0).Node;
        MirelDiscImage.Add(layer, texture, disc);
        return layer;
    }
}
