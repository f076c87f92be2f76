/*
 * Paints the backdrops, the scallop tile and the felt into pixel arrays and stores each result in
 * its static field. The getters go through Baked, which runs the matching job to its end if the
 * field has no living sprite. Normally Request has queued these jobs beforehand. The routines
 * share the coordinates u and v, which run from 0 to 1, with v = 0 at the top although rows are
 * stored from the bottom.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// The large textures of sign-in and lobby, painted one row per slice, from the bottom up.
public static partial class MirelArt
{
    /// <summary>
    /// 16 / 9, the shape of the backdrops (512 × 288) and of the felt (320 × 180). Horizontal
    /// distances are multiplied by it so that circles stay round.
    /// </summary>
    const float Aspect = 1.7777778f;

    static Sprite? backdropLogin;
    static Sprite? backdropLobby;
    static Sprite? scallop;
    static Sprite? felt;

    public static Sprite ScallopTile => Baked(ref scallop, ScallopJob);
    public static Sprite Felt => Baked(ref felt, FeltJob);

    public static Sprite Backdrop(bool lobby) =>
        lobby ? Baked(ref backdropLobby, LobbyBackdropJob) : Baked(ref backdropLogin, LoginBackdropJob);

    /// The felt is painted grey; this tints it in a table's colour.
    public static Color FeltTint(Jewel jewel)
    {
        var colour = MirelTheme.Felt(jewel);
        // A channel of 0.5 becomes 0.85; from about 0.59 on it is capped at 1.
        return new Color(Math.Min(colour.R * 1.7f, 1), Math.Min(colour.G * 1.7f, 1), Math.Min(colour.B * 1.7f, 1));
    }

    /// <summary>
    /// The job has to be the one that fills the very field passed by reference. That is why the
    /// result is set after RunNow.
    /// </summary>
    static Sprite Baked(ref Sprite? result, int job)
    {
        if (result is not { Alive: true })
            RunNow(job);
        return result!;
    }

    static void ForgetBackdrop(bool lobby)
    {
        // A reference to the field itself, so that setting it to null below clears the field and
        // not a copy.
        ref var old = ref lobby ? ref backdropLobby : ref backdropLogin;
        if (old is not null)
            RetiredTextures.Add(old.Texture);
        old = null;
    }

    static IEnumerator<bool> BuildBackdrop(bool lobby)
    {
        const int Width = 512;
        const int Height = 288;
        // The centre is given in u and v: the lobby's light sits at the middle of the top edge,
        // that of sign-in left of the centre.
        var pool = lobby
            ? new LightPool(new(0.5f, 0), 0.6f, 0.35f, MirelTheme.RubyPool)
            : new LightPool(new(0.29f, 0.42f), 0.38f, 0.55f, MirelTheme.GoldPool);
        var px = new Color32[Width * Height];
        for (int y = 0; y < Height; y++)
        {
            float v = 1 - (y + 0.5f) / Height;
            // Two gradients that meet in BgBase at half height. At v = 0.25 the colour is halfway
            // between BgTop and BgBase.
            var ground = v < 0.5f
                ? MirelTheme.Blend(MirelTheme.BgTop, MirelTheme.BgBase, ArtMath.Clamp01(2 * v))
                : MirelTheme.Blend(MirelTheme.BgBase, MirelTheme.BgBottom, ArtMath.Clamp01(2 * v - 1));
            for (int x = 0; x < Width; x++)
                px[y * Width + x] = BackdropPixel(ground, pool, (x + 0.5f) / Width, v, ArtMath.Ign(x, y));
            yield return false;
        }
        var backdrop = ScreenSprite("MirelBackdrop" + (lobby ? "Lobby" : "Login"), Width, Height, px);
        if (lobby)
            backdropLobby = backdrop;
        else
            backdropLogin = backdrop;
    }

    readonly record struct LightPool(Vector2 Centre, float Radius, float Strength, Color Colour);

    /// <summary>
    /// The layers go on in this order: ground, warm glow, pool of light, then the darkening towards
    /// the corners, which dims the lights as well. Noise comes last, at the rounding to bytes.
    /// </summary>
    static Color32 BackdropPixel(Color ground, LightPool pool, float u, float v, float noise)
    {
        float warm = Math.Min(1, 0.6f * Pool(u, v, 0.5f, 0.62f, 0.6f, Aspect));
        var colour = MirelTheme.Blend(ground, MirelTheme.BgWarm, warm);
        float lit = Pool(u, v, pool.Centre.X, pool.Centre.Y, pool.Radius, Aspect) * pool.Strength;
        colour = MirelTheme.Blend(colour, pool.Colour, ArtMath.Clamp01(lit));
        // Scaled so that a corner is at 1 and the middle of an edge at 0.71.
        float fromCentre = MathF.Sqrt(2 * ((v - 0.5f) * (v - 0.5f) + (u - 0.5f) * (u - 0.5f)));
        float shade = 1 - 0.7f * ArtMath.Smooth(0.35f, 1, fromCentre);
        return new Color32(Dither(colour.R * shade, noise), Dither(colour.G * shade, noise), Dither(colour.B * shade, noise));
    }

    /// Light that falls to zero at the radius.
    static float Pool(float u, float v, float cx, float cy, float radius, float aspect)
    {
        float dx = (u - cx) * aspect;
        float dy = v - cy;
        // The squared distance as a share of the squared radius, which saves the root. At half the
        // radius q is 0.25 and the light 0.75 * 0.75 = 0.56. Squaring lets it fade out without a
        // visible rim.
        float q = (dy * dy + dx * dx) / (radius * radius);
        return q >= 1 ? 0 : (1 - q) * (1 - q);
    }

    /// <summary>
    /// Noise from 0 to 1 decides which way a value rounds: 100.3 becomes 101 with noise 0.8 and 100
    /// with 0.2. Smooth gradients then show no bands.
    /// </summary>
    internal static byte Dither(float v, float noise) => (byte)Math.Clamp(MathF.Floor(v * 255 + noise), 0, 255);

    static IEnumerator<bool> BuildScallop()
    {
        const int Width = 192;
        const int Height = 96;
        Color32 gold = MirelTheme.Gold300;
        var px = new Color32[Width * Height];
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                float line = ArtMath.Scallop(x + 0.5f, y + 0.5f, 24);
                // The pattern is very faint: with line and noise both at 1, alpha is 0.057 * 255 +
                // 0.5, cut to 15.
                float alpha = (line * 0.045f + ArtMath.Ign(x, y) * 0.012f) * 255 + 0.5f;
                px[y * Width + x] = gold with { A = (byte)Math.Min(alpha, 255) };
            }
            yield return false;
        }
        // The tile repeats, so the pattern has to join up at its edges. Both sides are multiples
        // of the 24 passed to Scallop; keep that when changing the size.
        scallop = ScreenSprite("MirelScallop", Width, Height, px, Filter.Point, Wrapping.Repeat);
    }

    static IEnumerator<bool> BuildFelt()
    {
        const int Width = 320;
        const int Height = 180;
        var px = new Color32[Width * Height];
        for (int y = 0; y < Height; y++)
        {
            float v = 1 - (y + 0.5f) / Height;
            for (int x = 0; x < Width; x++)
            {
                byte grey = Dither(FeltValue(x, y, (x + 0.5f) / Width, v), ArtMath.Ign(x, y));
                px[y * Width + x] = new Color32(grey, grey, grey);
            }
            yield return false;
        }
        felt = ScreenSprite("MirelFelt", Width, Height, px);
    }

    static float FeltValue(int x, int y, float u, float v)
    {
        float spotX = (u - 0.72f) * Aspect;
        // A soft spot of light right of the centre. It falls off with the squared distance and
        // brings the base of 0.38 up to 0.9 before shading.
        float spot = MathF.Exp(-3.2f * ((v - 0.45f) * (v - 0.45f) + spotX * spotX));
        float shade = ArtMath.Smooth(0.5f, 1.25f, ArtMath.Length(v - 0.5f, (u - 0.5f) * Aspect));
        // Diagonal stripes two texels wide: sums of 0 and 1 are lighter, 2 and 3 darker, then it
        // repeats.
        float weave = ((x + y) & 2) == 0 ? 0.018f : -0.018f;
        float grain = (ArtMath.Hash(x, y, 7) - 0.5f) * 0.05f;
        return ArtMath.Clamp01((spot * 0.52f + 0.38f) * (1 - 0.45f * shade) + (grain + weave));
    }

    static Sprite ScreenSprite(
        string name, int width, int height, Color32[] px,
        Filter filter = Filter.Bilinear, Wrapping wrapping = Wrapping.Clamp) =>
        new(Texture.FromColors(width, height, px, name, filter, wrapping), name: name);
}
