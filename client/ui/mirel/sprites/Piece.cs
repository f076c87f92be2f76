using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// One sprite at one texture density. Sizes and places are in texels, from the lower left corner.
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

    /// Texels for 100 canvas units, so that a sprite keeps its size at every density.
    public float Ppu;

    /// Colour of the texel whose centre is (x, y); its alpha isn't multiplied in.
    public Func<float, float, Color> Fn = (_, _) => Color.Clear;

    /// Where the atlas put it.
    public int X;
    public int Y;
}
