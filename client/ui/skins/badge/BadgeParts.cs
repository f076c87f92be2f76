/*
 * Helpers with which the badge's classes create their rectangles, pictures and meshes, so that
 * size, centring and material are set in one place. They keep no state; the caller holds what it
 * gets and poses it later.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Creates the badge's pieces. All sizes are in unit radii.
static class BadgeParts
{
    public static NodeRect Centred(string name, NodeRect parent, float side) =>
        MirelWidgets.Centre(MirelWidgets.Rect(name, parent), Vector2.Zero, new(side));

    public static NodeRect Square(string name, NodeRect parent) => Centred(name, parent, MirelBadge.Frame);

    /// <summary>
    /// Without a texture there is no disc, so callers must either accept null or make sure of the
    /// art beforehand.
    /// </summary>
    public static MirelBadge.Node? Disc(string name, NodeRect parent, Texture? texture, double[] radii) =>
        texture is null ? null : new(MirelDiscImage.Add(Square(name, parent).Node, texture, radii));

    public static Picture Quad(string name, NodeRect parent, Sprite? sprite, Color colour)
    {
        var quad = MirelWidgets.Img(name, parent, sprite, colour);
        // The side is one unit radius, so a scale set later is also the side length: 0.103 gives a
        // quad 0.103 wide.
        MirelWidgets.Centre(quad.Rect, Vector2.Zero, Vector2.One);
        return quad;
    }

    /// An additive quad from the effects atlas.
    public static Picture Light(string name, NodeRect parent, BadgeSprite cell, Color colour)
    {
        var quad = Quad(name, parent, MirelBadgeArt.Fx(cell), colour);
        quad.Material = MirelBadgeArt.Additive;
        return quad;
    }

    public static MirelRadialMesh Glow(string name, NodeRect parent, Color colour)
    {
        var mesh = MirelRadialMesh.Create(name, parent, MirelBadgeArt.FxAtlas, MirelBadgeArt.FxWhite, MirelBadgeArt.Additive);
        mesh.Color = colour;
        return mesh;
    }

    public static Picture Glyph(string name, NodeRect parent, Sprite? sprite, BadgeSprite place, Vector2 origin = default)
    {
        var glyph = MirelWidgets.Img(name, parent, sprite, Color.White);
        // Places are given from the badge's centre, and origin turns them into places relative to
        // a parent at that point: 0.3 with an origin of 0.1 becomes 0.2.
        MirelWidgets.Place(glyph.Rect, new(0.5f), Point(place.Px, place.Py), Point(place.Cx, place.Cy) - origin, Point(place.Sx, place.Sy));
        return glyph;
    }

    public static Vector2 Point(double x, double y) => new((float)x, (float)y);
}
