using System.Numerics;

namespace Salon.Engine;

/// Widths of a sprite's edges that keep their size when it is sliced, in pixels.
public readonly record struct Border(float Left, float Bottom, float Right, float Top);

/// A part of a texture, as pictures show it.
public sealed class Sprite
{
    /// area: in pixels, from the texture's lower left corner; none means all of it.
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
    /// Pixels a canvas unit: the density that it was painted at.
    public float PixelsPerUnit { get; private set; }
    public Border Border { get; private set; }
    /// In canvas units, how far it is drawn beyond a picture's rectangle: there lie the shade and the glow of a painted thing.
    public Inset Overhang { get; private set; }
    public bool Alive => Texture.Alive;

    /// Its own size in canvas units.
    public Vector2 Size => Area.Size / PixelsPerUnit;

    /// Changes when it is painted anew.
    internal int Version { get; private set; }

    /// Takes over another painting of the same thing, wherever it is shown.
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

    /// Alpha, 0..1, at a share of its width and height from the lower left.
    public float AlphaAt(float across, float up)
    {
        var x = Math.Clamp((int)(Area.X + across * Area.Width), 0, Texture.Width - 1);
        var y = Math.Clamp(Texture.Height - 1 - (int)(Area.Y + up * Area.Height), 0, Texture.Height - 1);
        return Texture.Pixels[(y * Texture.Width + x) * 4 + 3] / 255f;
    }
}
