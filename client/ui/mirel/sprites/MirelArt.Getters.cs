/*
 * Hands out sprites by kind and size, all through Get. Get first looks in the sprite table, then
 * finishes the atlas if one is missing or queued, and at last paints the sprite on its own. The
 * table is refilled when a new atlas is adopted, so a later call can return a different sprite for
 * the same size.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// All ornaments, painted by code. Sizes are in canvas units. Sprites that aren't in the atlas get their own texture.
public static partial class MirelArt
{
    public static Sprite DecoFrame => Get(Kind.Deco, 0, 0);
    public static Sprite TileBracket => Get(Kind.Bracket, 0, 0);
    public static Sprite FoilRule => Get(Kind.FoilRule, 0, 0);
    /// <summary>
    /// The sizes here and below repeat those in Catalogue; a differing one would miss the atlas.
    /// </summary>
    public static Sprite Medallion => Get(Kind.Medallion, 48, 0);
    public static Sprite AgeRing => Get(Kind.AgeRing, 44, 0);
    public static Sprite SpinnerArc => Get(Kind.Spinner, 32, 0);
    public static Sprite PointsChip => Get(Kind.Chip, 36, 0);
    public static Sprite KeystoneFan => Get(Kind.Fan, 0, 0);
    public static Sprite Glow => Get(Kind.Glow, 0, 0);
    public static Sprite Halo => Get(Kind.Halo, 0, 0);
    public static Sprite SoftShadow => Get(Kind.Shadow, 0, 0);
    public static Sprite Shine => Get(Kind.Shine, 0, 0);
    public static Sprite Fade => Get(Kind.Fade, 0, 0);
    public static Sprite ArchMatte => Get(Kind.Arch, 0, 0);

    public static Sprite Chamfer(float chamfer) => Get(Kind.Chamfer, chamfer, 0);

    public static Sprite ChamferRing(float chamfer, float stroke) => Get(Kind.Ring, chamfer, stroke);

    public static Sprite FoilFace(float height, float chamfer) => Get(Kind.FoilFace, height, chamfer);

    public static Sprite Diamond(float size) => Get(Kind.Diamond, size, 0);

    public static Sprite DiamondRing(float size, float stroke) => Get(Kind.DiamondRing, size, stroke);

    public static Sprite FoilDiamond(float size) => Get(Kind.FoilDiamond, size, 0);

    public static Sprite CircleRing(float size, float stroke) => Get(Kind.CircleRing, size, stroke);

    public static Sprite WheelGlyph(float size) => Get(Kind.Wheel, size, 0);

    public static Sprite Get(Kind kind, float a, float b)
    {
        long key = KeyOf(kind, a, b);
        // Comes before the check for a queued atlas, so a sprite of the old density is used
        // without waiting for the new one.
        if (Known(key) is { } ready)
            return ready;
        if (!AtlasAlive || queuedDensity > 0)
        {
            // Blocks the caller until the whole atlas is done.
            RunNow(AtlasJob);
            if (Known(key) is { } baked)
                return baked;
        }
        // The density is at least 1, as a piece at density 0 would have no size.
        var piece = Make(kind, a, b, Math.Max(1, Density));
        var sprite = Standalone(piece);
        // Stored like an atlas sprite until Adopt clears the table; after that it is built again
        // at the new density.
        sprites[key] = sprite;
        DebugLog($"[Mirel] art {piece.Name} is not in the atlas catalogue; built on its own");
        return sprite;
    }

    /// <summary>
    /// A sprite that was destroyed counts as missing and is built again.
    /// </summary>
    static Sprite? Known(long key) => sprites.TryGetValue(key, out var sprite) && sprite.Alive ? sprite : null;
}
