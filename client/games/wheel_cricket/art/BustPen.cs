/*
 * Holds the canvas, team and player for one bust, and gives the drawing code its colours and basic
 * strokes. Shapes come as path text and end up in the private Plane, which fills, outlines and
 * disposes of them. Pair, Whole, Lines and Within take a right half and supply the left one by
 * mirroring.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// Flat areas with ink outlines, like the court cards', but curved. Symmetrical shapes are given by their right half, which is in shadow.
readonly struct BustPen(SKCanvas canvas, Team team, Cricketer player)
{
    public static readonly SKColor Line = Palette.Hex(0x1B1412), Flannel = Palette.Hex(0xFBF3DF), Willow = Palette.Hex(0xF0D69C);

    /// <summary>
    /// Indexed by the player's Skin and Hair, which must be 0 to 4.
    /// </summary>
    static readonly uint[] skins = [0xF9DCBA, 0xEFBF92, 0xD39A64, 0xAE7246, 0x8A5636],
        hairs = [0x221C20, 0x5A3418, 0xB4501E, 0xE8BC58, 0xE2DFD8];

    public SKCanvas Canvas => canvas;
    public Team Team => team;
    public Cricketer Player => player;
    public SKColor Skin => Palette.Hex(skins[player.Skin]);
    public SKColor Hair => Palette.Hex(hairs[player.Hair]);
    /// <summary>
    /// The two darkest hair colours get lighter strands, the others darker ones, so that the
    /// strands show on either.
    /// </summary>
    public SKColor HairLine => player.Hair < 2 ? Hair.Mixed(Palette.Hex(0xB9C4DD), 0.35f) : Hair.Darkened(0.62f);
    public SKColor Sleeve => player.Dress == Dress.Sweater ? Flannel : team.Color;
    public static SKColor Shadow => Palette.Hex(0x3A1408).Faded(0.2f);

    public void Plane(SKColor color, string data) => Plane(color, Curves.Of(data));

    /// <summary>
    /// Two separate shapes, with the right one darkened. Plane disposes of what it gets, so the
    /// right half is parsed again from the text.
    /// </summary>
    public void Pair(SKColor color, string half)
    {
        using var right = Curves.Of(half);
        Plane(color, right.Mirrored());
        Plane(color.Darkened(0.86f), half);
    }

    /// <summary>
    /// Pass false if a pattern follows, and lay the shadow over both afterwards, as the trunk of a
    /// bust does.
    /// </summary>
    public void Whole(SKColor color, string half, bool shaded = true)
    {
        Plane(color, Curves.Whole(half));
        if (shaded)
            canvas.Fill(half, Shadow);
    }

    public void Ball(SKColor color, float x, float y, float radius) => Plane(color, Shapes.Circle(x, y, radius));

    public void Lines(SKColor color, string half, float width = 0.7f)
    {
        // A lambda in a struct can't capture a constructor parameter, so it needs this local.
        var on = canvas;
        canvas.BothSides(() => on.Trace(half, color, width));
    }

    /// <summary>
    /// The clip lasts until the caller disposes of the result.
    /// </summary>
    public SKAutoCanvasRestore Within(string half)
    {
        using var shape = Curves.Whole(half);
        return canvas.Within(shape);
    }

    /// Disposes of the shape.
    void Plane(SKColor color, SKPath given)
    {
        using var shape = given;
        canvas.Fill(shape, color);
        canvas.Trace(shape, Line, 0.75f);
    }
}
