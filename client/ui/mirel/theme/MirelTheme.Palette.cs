/*
 * Holds the colours and gradients that widgets and sprite painters draw with. Fixed colours are
 * built by Hex, and translucent variants of the golds by WithAlpha. Gradients are pairs of arrays,
 * stops and colours, which Evaluate reads by finding the segment around t and blending its two
 * ends. Fields are initialised from top to bottom, so a colour must stand above those that are
 * derived from it.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// The kit's look: palette, foil, type, shadows, pictures and canvases.
public static partial class MirelTheme
{
    /// <summary>
    /// Hex takes red, green and blue as 0xRRGGBB and the opacity separately, from 0 to 1.
    /// </summary>
    public static readonly Color BgTop = Hex(0x16151A, 1);
    public static readonly Color BgBase = Hex(0x0B0B0D, 1);
    public static readonly Color BgBottom = Hex(0x060607, 1);
    public static readonly Color BgWarm = Hex(0x1C1A16, 1);
    public static readonly Color RubyPool = Hex(0x3A0A14, 1);
    public static readonly Color GoldPool = Hex(0x2E2616, 1);

    public static readonly Color Surface1 = Hex(0x111114, 0.94f);
    public static readonly Color Surface2 = Hex(0x17171B, 0.92f);
    public static readonly Color Surface3 = Hex(0x1E1E23, 1);
    public static readonly Color SurfaceField = Hex(0x0E0E11, 1);
    public static readonly Color FieldFocus = Hex(0x141418, 1);
    public static readonly Color Scrim = Hex(0x000000, 0.72f);
    public static readonly Color Lacquer = Hex(0x0C0C0E, 1);

    public static readonly Color Gold50 = Hex(0xFBF3DF, 1);
    public static readonly Color Gold100 = Hex(0xF1DFB6, 1);
    public static readonly Color Gold300 = Hex(0xE3C58A, 1);
    public static readonly Color Gold500 = Hex(0xC9A35E, 1);
    public static readonly Color Gold700 = Hex(0x9C7A3C, 1);
    public static readonly Color Gold900 = Hex(0x5E4722, 1);

    /// <summary>
    /// Needs Gold300 to be set already; moved above it, this would be built from an unset colour.
    /// </summary>
    public static readonly Color LineGold = WithAlpha(Gold300, 0.3f);
    public static readonly Color LineGoldStrong = WithAlpha(Gold300, 0.75f);
    public static readonly Color LineNeutral = Hex(0xFFFFFF, 0.06f);
    public static readonly Color WashGold = WithAlpha(Gold300, 0.08f);

    public static readonly Color TextPrimary = Hex(0xF4EEE2, 1);
    public static readonly Color TextSecondary = Hex(0xCFC6B4, 1);
    public static readonly Color TextMuted = Hex(0x8E887C, 1);
    public static readonly Color TextDisabled = Hex(0x55524B, 1);
    public static readonly Color TextOnGold = Hex(0x1A140A, 1);

    public static readonly Color Ruby500 = Hex(0xA3192E, 1);
    public static readonly Color FeltEmerald = Hex(0x0A4A12, 1);
    public static readonly Color FeltRuby = Hex(0x3C0712, 1);
    public static readonly Color FeltOnyx = Hex(0x1A1412, 1);
    public static readonly Color FeltSapphire = Hex(0x133460, 1);
    public static readonly Color FeltBronze = Hex(0x3A2C04, 1);

    public static readonly Color Live = Hex(0x3FBF86, 1);
    public static readonly Color LiveText = Hex(0x7FE0B0, 1);
    public static readonly Color LiveBg = Hex(0x0F2E22, 1);
    public static readonly Color Error = Hex(0xC2413B, 1);
    public static readonly Color CloseRed = Hex(0xE5484D, 1);
    public static readonly Color ErrorText = Hex(0xF08A80, 1);
    public static readonly Color ErrorBg = Hex(0xC2413B, 0.14f);
    public static readonly Color Warn = Hex(0xE0A548, 1);
    public static readonly Color WarnText = Hex(0xF2C27A, 1);
    public static readonly Color WarnBg = Hex(0xE0A548, 0.12f);
    public static readonly Color InfoBg = Hex(0xFFFFFF, 0.05f);

    public static readonly Color SepiaTint = Hex(0x8C7D63, 1);
    public static readonly Color WheelTint = Hex(0xCCBDA8, 1);
    public static readonly Color CtaDormant = Hex(0x2A2620, 1);
    public static readonly Color CtaEmboss = Hex(0xFFF3D6, 0.5f);

    /// Polished gold from top to bottom, with the hard step of a reflected horizon in the middle.
    public static readonly float[] FoilStops = [0, 0.18f, 0.5f, 0.51f, 0.8f, 1];
    /// <summary>
    /// Runs parallel to FoilStops, six of each. The neighbours at 0.5 and 0.51 make the hard step,
    /// so a stop added to one array needs a partner in the other.
    /// </summary>
    public static readonly Color[] FoilColors =
        [Gold50, Gold100, Hex(0xD9B877, 1), Hex(0xC49A4A, 1), Hex(0xA9864A, 1), Hex(0x7A5C2E, 1)];

    /// A thin gold rule that fades out at both ends.
    public static readonly float[] FoilRuleStops = [0, 0.25f, 0.5f, 0.75f, 1];
    /// <summary>
    /// The ends are Gold900 at zero opacity, so colour and opacity both blend: at t = 0.125 the
    /// rule is halfway to Gold500 and half opaque.
    /// </summary>
    public static readonly Color[] FoilRuleColors =
        [WithAlpha(Gold900, 0), Gold500, Gold50, Gold500, WithAlpha(Gold900, 0)];

    public static readonly Color TextFoilTop = Gold50;
    public static readonly Color TextFoilBottom = Gold500;

    public static Color Hex(int rgb, float alpha) => Color.Hex(rgb, alpha);

    /// <summary>
    /// Replaces the opacity instead of multiplying it, so whatever alpha the colour had is lost.
    /// </summary>
    public static Color WithAlpha(Color colour, float alpha) => colour with { A = alpha };

    /// Colour of a gradient at t; stops ascend, one colour each.
    public static Color Evaluate(float[] stops, Color[] colours, float t)
    {
        // Values of t at or before the first stop get the first colour, and values past the last
        // stop fall through to the last one. There must be at least one stop.
        if (t <= stops[0])
            return colours[0];
        for (int i = 1; i < stops.Length; i++)
        {
            if (t > stops[i])
                continue;
            float span = stops[i] - stops[i - 1];
            // On the foil, t = 0.34 falls between 0.18 and 0.5: the share is 0.16 / 0.32 = 0.5,
            // halfway from Gold100 to the next colour.
            float share = span > 0 ? (t - stops[i - 1]) / span : 1;
            return Blend(colours[i - 1], colours[i], share);
        }
        return colours[^1];
    }

    /// <summary>
    /// Jewels without an arm of their own, undefined values included, get onyx.
    /// </summary>
    public static Color Felt(Jewel jewel) => jewel switch
    {
        Jewel.Emerald => FeltEmerald,
        Jewel.Ruby => FeltRuby,
        Jewel.Sapphire => FeltSapphire,
        Jewel.Bronze => FeltBronze,
        _ => FeltOnyx,
    };

    /// <summary>
    /// Blends opacity along with the colour and doesn't clamp t; Evaluate passes shares from 0 to
    /// 1.
    /// </summary>
    internal static Color Blend(Color from, Color to, float t) => new(
        from.R + (to.R - from.R) * t,
        from.G + (to.G - from.G) * t,
        from.B + (to.B - from.B) * t,
        from.A + (to.A - from.A) * t);
}
