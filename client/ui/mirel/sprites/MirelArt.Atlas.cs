/*
 * Bakes the catalogue as a routine that the job queue steps through. BuildAtlas lists the pieces,
 * has Arrange place them, paints them row by row into one array, uploads that and cuts a sprite
 * per piece. The shared sprite table, atlas and density change in Adopt, at the very end, so the
 * previous sprites stay in use while a new atlas is in progress. Standalone paints a single piece
 * into its own texture with the same PaintRow and Cut.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Packs the whole catalogue into one texture.
public static partial class MirelArt
{
    /// Texels around each piece: one repeats its edge, one stays clear.
    const int Gutter = 2;
    const int LargestSide = 2048;

    static IEnumerator<bool> BuildAtlas(int d)
    {
        var pieces = new List<Piece>();
        Catalogue(pieces, d);
        var (width, height) = Arrange(pieces);
        yield return Fresh;

        var px = new Color32[width * height];
        yield return false;

        foreach (var piece in pieces)
        {
            for (int row = 0; row < piece.H; row++)
            {
                PaintRow(piece, px, width, piece.X, piece.Y + row, row);
                yield return false;
            }
            // Needs the finished piece, because it copies the outermost rows and columns.
            Extrude(px, width, piece);
        }
        yield return Fresh;

        var texture = Texture.FromColors(width, height, px, "MirelAtlas@" + d);
        yield return Fresh;

        var cut = new Sprite[pieces.Count];
        for (int i = 0; i < cut.Length; i++)
        {
            cut[i] = Cut(texture, pieces[i]);
            if (i % 8 == 7)
                yield return false;
        }
        Adopt(texture, pieces, cut, d);
    }

    /// Positions every piece. Of all widths it takes the one with the smallest atlas, the narrower on a tie.
    static (int Width, int Height) Arrange(List<Piece> pieces)
    {
        int[] w = [.. pieces.Select(piece => piece.W + 2 * Gutter)];
        int[] h = [.. pieces.Select(piece => piece.H + 2 * Gutter)];
        int[] x = new int[w.Length];
        int[] y = new int[w.Length];
        int bestWidth = 0;
        int bestHeight = 0;
        for (int width = 256; width <= LargestSide; width *= 2)
        {
            // Widths tried are 256, 512, 1024 and 2048; one that can't be packed, or gets too
            // tall, is passed over.
            if (!ArtMath.Pack(w, h, width, x, y, out _, out int used) || used > LargestSide)
                continue;
            // Rounds up to a multiple of 4: 130 used rows give 133 / 4 * 4 = 132.
            int height = Math.Max(4, (used + 3) / 4 * 4);
            if (bestWidth != 0 && width * height >= bestWidth * bestHeight)
                continue;
            bestWidth = width;
            bestHeight = height;
        }
        if (bestWidth == 0)
            throw new InvalidOperationException($"The sprites don't fit into {LargestSide} × {LargestSide} texels");
        // x and y hold the positions of the last width tried, so the best one is packed again.
        ArtMath.Pack(w, h, bestWidth, x, y, out _, out _);
        for (int i = 0; i < w.Length; i++)
        {
            pieces[i].X = x[i] + Gutter;
            pieces[i].Y = y[i] + Gutter;
        }
        return (bestWidth, bestHeight);
    }

    static void Adopt(Texture texture, List<Piece> pieces, Sprite[] cut, int d)
    {
        // Sprites on screen may still use these textures, so they are retired, not destroyed. This
        // includes the textures of sprites built on their own.
        foreach (var old in sprites.Values)
            RetiredTextures.Add(old.Texture);
        sprites.Clear();
        for (int i = 0; i < cut.Length; i++)
            sprites[pieces[i].Key] = cut[i];
        atlas = texture;
        Density = d;
        // Zero marks the atlas as delivered; Has and Get check it.
        queuedDensity = 0;
        DebugLog($"[Mirel] atlas {texture.Width}x{texture.Height} at {d} px/u, {cut.Length} sprites");
    }

    /// <summary>
    /// Expects a piece fresh from Make, whose X and Y are 0, as Cut reads the area from them.
    /// </summary>
    internal static Sprite Standalone(Piece p)
    {
        var px = new Color32[p.W * p.H];
        for (int row = 0; row < p.H; row++)
            PaintRow(p, px, p.W, 0, row, row);
        return Cut(Texture.FromColors(p.W, p.H, px, "Mirel_" + p.Name), p);
    }

    static Sprite Cut(Texture texture, Piece p)
    {
        var border = new Border(p.Border.X, p.Border.Y, p.Border.Z, p.Border.W);
        return new Sprite(texture, new Area(p.X, p.Y, p.W, p.H), p.Pivot, p.Ppu / 100, border, p.Name);
    }

    static void PaintRow(Piece p, Color32[] px, int stride, int ox, int oy, int row)
    {
        // Adding 0.5 samples at the texel's centre, as Fn expects.
        for (int i = 0; i < p.W; i++)
            px[oy * stride + ox + i] = ToColor32(p.Fn(i + 0.5f, row + 0.5f));
    }

    /// Repeats the piece's edge outside it, so that filtering doesn't pick up neighbouring texels.
    static void Extrude(Color32[] px, int stride, Piece p)
    {
        for (int x = p.X; x < p.X + p.W; x++)
        {
            px[(p.Y - 1) * stride + x] = px[p.Y * stride + x];
            px[(p.Y + p.H) * stride + x] = px[(p.Y + p.H - 1) * stride + x];
        }
        // Runs from one row below the piece to one above, after those rows were filled, so the
        // four corners get their colour too.
        for (int y = p.Y - 1; y <= p.Y + p.H; y++)
        {
            px[y * stride + p.X - 1] = px[y * stride + p.X];
            px[y * stride + p.X + p.W] = px[y * stride + p.X + p.W - 1];
        }
    }
}
