using Salon.Client.Mirel.Core;

namespace Salon.Client.Skins;

/// The two columns of the sign-in, in canvas units: the badge's stage on the left, the card on the right.
public readonly record struct LoginLayout(WidthClass Width, float SafeW, float Gutter, float CardW, float Margin)
{
    public float CardR => SafeW - Margin;
    public float CardL => CardR - CardW;
    public float StageL => Gutter;
    public float StageR => Math.Max(Gutter + 240, CardL - 48);
    public float StageW => StageR - StageL;
    public float Cx => (StageL + StageR) / 2;
    /// From the top.
    public float Cy => 360;
    /// The badge's diameter, and its unit radius.
    public float D => Math.Min(760, StageW - 32);
    public float Ru => (float)(D / 2.0404956);
    public float MarqueeL => CardL + 14;
    public float MarqueeR => CardR - 14;
}

public static class LoginMath
{
    public static LoginLayout Compute(float safeWidth)
    {
        var width = GridMath.Classify(safeWidth);
        var margin = width switch { WidthClass.Compact => 24, WidthClass.Wide => 112, _ => 48 };
        return new(width, safeWidth, GridMath.Gutter(width), width == WidthClass.Compact ? 440 : 468, margin);
    }

    /// Whether the version must go left, as it would touch the ticker in the right corner.
    public static bool VersionLeft(LoginLayout layout, float versionWidth) =>
        layout.SafeW - layout.Gutter - versionWidth < layout.MarqueeR + 16;

    /// The notices of the classic screen, which are in one text, separated by "#".
    public static List<string> Notices(string text) =>
    [
        .. text.Split('#')
            .Select(piece => piece.Replace('\r', ' ').Replace('\n', ' ').Trim().Trim('"').Trim())
            .Where(piece => piece != "")
            .Select(piece => piece.Replace("suprise", "surprise").Replace("Winings", "Winnings")),
    ];

    public static List<MarqueeItem> MarqueeItems(string? trust1, string? trust2, IEnumerable<string>? notes)
    {
        var items = new List<MarqueeItem>();
        foreach (var text in (string?[])[trust1, trust2, .. notes ?? []])
            Add(items, text);
        return items;
    }

    /// The leading words in capitals become the item's lead-in.
    public static void Add(List<MarqueeItem> items, string? text)
    {
        text = (text ?? "").Trim();
        var words = Words(text.EndsWith('.') ? text[..^1] : text);
        words = Words(Join(words, 0, words.Length).Replace(" (or) ", " or "));
        if (words.Length == 0)
            return;
        var caps = words.TakeWhile(IsCaps).Count();
        items.Add(new(Join(words, 0, caps), Join(words, caps, words.Length)));
    }

    public static string[] Words(string text) => text.Split([' ', '\t', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries);

    public static string Join(string[] words, int from, int to) => from < to ? string.Join(' ', words[from..to]) : "";

    public static bool IsCaps(string word) => !word.Any(char.IsLower) && word.Any(char.IsLetter);
}
