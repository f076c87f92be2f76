using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// One sprite at one texture density. Sizes and positions are in texels, from the lower left corner.
public sealed class Piece
{
    public Kind Kind;
    public long Key;
    public string Name = "";
    public int W;
    public int H;

    /// Nine-slice border: left, bottom, right, top.
    public Vector4 Border;
    public Vector2 Pivot = new(0.5f, 0.5f);

    /// Texels per 100 canvas units, so that a sprite keeps its size at every density.
    public float Ppu;

    /// Colour of the texel centred on (x, y), not premultiplied by its alpha.
    public Func<float, float, Color> Fn = (_, _) => Color.Clear;

    /// Its position in the atlas.
    public int X;
    public int Y;
}
