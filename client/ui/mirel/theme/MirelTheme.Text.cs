/*
 * Defines the text styles and finds their fonts. Fixed styles are fields, while those that depend
 * on the width class or on the place of use are methods. Style writes a style to a label, and its
 * Font property leads to FontFor, which loads each face once and caches it until the statics are
 * reset.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public static partial class MirelTheme
{
    /// <summary>
    /// The arguments are face, size, tracking, capitals and line height: BtnL below is 24 units
    /// high with 4 units of tracking.
    /// </summary>
    public static readonly MirelTextStyle DisplayM = new(MirelFace.Display, 34, 3, true, 1);
    public static readonly MirelTextStyle TitleL = new(MirelFace.Display, 30, 3, true, 1);
    public static readonly MirelTextStyle BtnL = new(MirelFace.Display, 24, 4, true, 1);
    public static readonly MirelTextStyle BtnM = new(MirelFace.Display, 20, 2, true, 1);
    public static readonly MirelTextStyle BtnS = new(MirelFace.BodyStrong, 18, 2, true, 1);
    public static readonly MirelTextStyle Numeric = new(MirelFace.Display, 28, 1, true, 1);
    public static readonly MirelTextStyle Monogram = new(MirelFace.Display, 22, 0, true, 1);
    public static readonly MirelTextStyle Eyebrow = new(MirelFace.BodyStrong, 16, 2, true, 1);
    public static readonly MirelTextStyle Label = new(MirelFace.BodyStrong, 16, 2, true, 1);
    public static readonly MirelTextStyle InputText = new(MirelFace.Body, 26, 0, false, 1);
    public static readonly MirelTextStyle Placeholder = new(MirelFace.Body, 24, 0, false, 1);
    public static readonly MirelTextStyle Body = new(MirelFace.Body, 20, 0, false, 1.25f);
    public static readonly MirelTextStyle BodyS = new(MirelFace.Body, 18, 0, false, 1);
    public static readonly MirelTextStyle Micro = new(MirelFace.Body, 16, 0, false, 1);

    const string LastResort = "Arial.ttf";

    /// <summary>
    /// In the order of MirelFace, whose value is the index; both display faces fall back to the
    /// same font.
    /// </summary>
    static readonly string[] fallbackFonts =
    [
        "ModernUI/Oswald-Bold",
        "ModernUI/Oswald-Bold",
        "ModernUI/Roboto-Regular",
        "ModernUI/Roboto-Bold",
    ];

    /// <summary>
    /// One slot for each of the four faces; a fifth face needs a longer array and a fallback above.
    /// </summary>
    static readonly Font?[] fonts = new Font?[4];

    public static MirelTextStyle DisplayL(WidthClass w) =>
        new(MirelFace.Display, w == WidthClass.Compact ? 32 : 40, 0, true, 1);

    /// <summary>
    /// A rail gets the smaller size at any width: 20 instead of 22.
    /// </summary>
    public static MirelTextStyle TitleM(WidthClass w, bool rail) =>
        new(MirelFace.Display, w == WidthClass.Compact || rail ? 20 : 22, 1.5f, true, 1);

    public static MirelTextStyle Wordmark(WidthClass w) =>
        new(MirelFace.Display, w == WidthClass.Compact ? 20 : 26, 4, true, 1);

    public static MirelTextStyle Name(bool listRow) =>
        new(MirelFace.BodyStrong, listRow ? 20 : 22, 0, false, 1);

    public static Font? FontFor(MirelFace face)
    {
        int i = (int)face;
        // A failed load leaves the slot null, so the next call tries again.
        return fonts[i] ??= LoadFont(MirelAssets.Fonts[i], fallbackFonts[i]);
    }

    /// <summary>
    /// The first of the three that loads wins; the result is null if none does.
    /// </summary>
    public static Font? LoadFont(string path, string fallback) =>
        Resources.Load<Font>(path) ?? Resources.Load<Font>(fallback) ?? Resources.Load<Font>(LastResort);

    /// Applies face, size and colour. Tracking and capitals are up to the widgets.
    public static Label Style(Label label, MirelTextStyle style, Color colour)
    {
        label.Font = style.Font;
        label.Size = style.Size;
        label.Color = colour;
        // With automatic fitting off, the label keeps the size set above.
        label.BestFit = false;
        return label;
    }
}
