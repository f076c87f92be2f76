using System.Runtime.InteropServices;

namespace Salon.Engine;

/// A vertex in the graphics card's format: device pixels of the screen, y downwards; straight colour.
[StructLayout(LayoutKind.Sequential)]
public struct ScreenVertex
{
    public float X, Y;
    public uint Color;
    public float U, V, U2, V2;
}

/// Nothing is drawn outside this rectangle (device pixels, y downwards); its edges fade over the softness.
public readonly record struct Clip(float Left, float Top, float Right, float Bottom, float SoftX, float SoftY)
{
    public static readonly Clip None = new(-1e6f, -1e6f, 1e6f, 1e6f, 0, 0);

    /// The intersection. The inner clip's softness takes precedence.
    public Clip Within(in Clip outer) => new(
        Math.Max(Left, outer.Left), Math.Max(Top, outer.Top), Math.Min(Right, outer.Right), Math.Min(Bottom, outer.Bottom),
        SoftX > 0 ? SoftX : outer.SoftX, SoftY > 0 ? SoftY : outer.SoftY);

    public bool Contains(float x, float y) => x >= Left && x < Right && y >= Top && y < Bottom;
}

/// A mesh of quads (4 vertices each; a triangle repeats its last corner), kept by its graphic until it changes.
public struct DrawItem
{
    public ScreenVertex[] Vertices;
    public int QuadCount;
    public Texture? Texture;
    public Material Material;
    public Clip Clip;
    /// Solids to be drawn here instead of a texture.
    public SolidView? Solids;
}

/// Everything on the screen, back to front, relative to the picture area's upper left corner. Independent of the graphics card.
public sealed class DrawList
{
    DrawItem[] items = new DrawItem[256];

    public int Count { get; private set; }
    public ReadOnlySpan<DrawItem> Items => items.AsSpan(0, Count);

    public void Clear() => Count = 0;

    public void Add(in DrawItem item)
    {
        if (Count == items.Length)
            Array.Resize(ref items, Count * 2);
        items[Count++] = item;
    }
}
