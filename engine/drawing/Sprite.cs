using System.Numerics;

namespace Salon.Engine;

/// Widths of the edges that keep their size when a sprite is sliced, in pixels.
public readonly record struct Border(float Left, float Bottom, float Right, float Top);

/// A part of a texture, to be shown by pictures.
public sealed class Sprite
{
    /// area: in pixels, from the texture's lower left corner; null for the whole texture.
    public Sprite(
        Texture texture, Area? area = null, Vector2? pivot = null, float pixelsPerUnit = 1, Border border = default,
        string? name = null, Inset overhang = default)
    {
        Texture = texture;
        Area = area ?? new(0, 0, texture.Width, texture.Height);
        Pivot = pivot ?? new(0.5f, 0.5f);
        PixelsPerUnit = pixelsPerUnit;
        Border = border;
        Overhang = overhang;
        Name = name ?? texture.Name;
    }

    public string Name { get; set; }
    public Texture Texture { get; private set; }
    public Area Area { get; private set; }
    public Vector2 Pivot { get; private set; }
    /// Pixels per canvas unit: the density at which it was painted.
    public float PixelsPerUnit { get; private set; }
    public Border Border { get; private set; }
    /// How far it extends beyond a picture's rectangle, in canvas units: room for shadows and glows.
    public Inset Overhang { get; private set; }
    public bool Alive => Texture.Alive;

    /// Its natural size in canvas units.
    public Vector2 Size => Area.Size / PixelsPerUnit;

    /// Changes when it is repainted.
    internal int Version { get; private set; }

    /// Replaces the picture by a new version of it, wherever it is shown.
    public void Renew(Sprite painted)
    {
        Texture.Destroy();
        (Texture, Area, Pivot) = (painted.Texture, painted.Area, painted.Pivot);
        (PixelsPerUnit, Border, Overhang) = (painted.PixelsPerUnit, painted.Border, painted.Overhang);
        Version++;
    }

    /// Left, top, right and bottom in texture coordinates, which run downwards.
    public (float Left, float Top, float Right, float Bottom) Texels =>
        (Area.Left / Texture.Width, 1 - Area.Top / Texture.Height, Area.Right / Texture.Width, 1 - Area.Bottom / Texture.Height);

    /// Alpha, 0..1, at a position given as fractions of the width and height, from the lower left.
    public float AlphaAt(float across, float up)
    {
        var x = Math.Clamp((int)(Area.X + across * Area.Width), 0, Texture.Width - 1);
        var y = Math.Clamp(Texture.Height - 1 - (int)(Area.Y + up * Area.Height), 0, Texture.Height - 1);
        return Texture.Pixels[(y * Texture.Width + x) * 4 + 3] / 255f;
    }
}
