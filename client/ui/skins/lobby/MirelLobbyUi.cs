/*
 * Places nodes, measures and shortens labels, and adds entrance motion to sequences, all without
 * state of its own. The placing helpers lead to Centred, which turns the downward y into the
 * engine's upward one. Fit and FitStepped share Tighten, which reduces letter spacing, and fall
 * back on Ellipsize, which cuts the text. They change the label that they are given, so its text,
 * size and spacing may differ afterwards.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Layout and text fitting for the lobby's builders. Positions are from the parent's upper left corner, y downwards.
public static class MirelLobbyUi
{
    const string Ellipsis = "…";

    public static string GameName(string id) => ModernTheme.GameName(id);

    /// The pivot stays in the middle, so that things shrink and shake around their centre.
    public static NodeRect At(NodeRect rect, float x, float y, float w, float h) => Centred(rect, x + w / 2, y + h / 2, w, h);

    /// <summary>
    /// The anchor is the parent's upper left corner, so y is negated. A box at 0, 0 that is 100
    /// wide and 40 high has its centre at 50, 20 and gets the position 50, -20.
    /// </summary>
    public static NodeRect Centred(NodeRect rect, float cx, float cy, float w, float h) =>
        MirelWidgets.Place(rect, new(0, 1), new(0.5f), new(cx, -cy), new(w, h));

    public static NodeRect Rect(string name, NodeRect parent, float x, float y, float w, float h) =>
        At(MirelWidgets.Rect(name, parent), x, y, w, h);

    public static NodeRect Layer(string name, NodeRect parent) => MirelWidgets.Stretch(MirelWidgets.Rect(name, parent), 0);

    public static Picture Image(string name, NodeRect parent, Sprite? sprite, Color colour, float x, float y, float w, float h)
    {
        var image = MirelWidgets.Img(name, parent, sprite, colour);
        At(image.Rect, x, y, w, h);
        return image;
    }

    /// A fill with a thin gold ring around it. Returns the ring.
    public static Picture Plate(NodeRect rect, float chamfer, Color fill, float ringAlpha, bool takesPointer = false)
    {
        MirelWidgets.Fill(rect, chamfer, fill, "Fill").TakesPointer = takesPointer;
        return MirelWidgets.Ring(rect, chamfer, MirelTheme.Gold300.WithAlpha(ringAlpha), 1.5f, 0, "Ring");
    }

    /// A single line of plain text, unless the caller lets it wrap.
    public static Label Text(
        string name, NodeRect parent, string text, MirelTextStyle style, Color colour, Anchor anchor, float x, float y, float w, float h)
    {
        var label = Caption(name, parent, text, style, colour, anchor);
        At(label.Rect, x, y, w, h);
        return label;
    }

    /// The same, filling its parent.
    public static Label Caption(
        string name, NodeRect parent, string text, MirelTextStyle style, Color colour, Anchor anchor = Anchor.MiddleCenter)
    {
        var label = MirelWidgets.Label(name, parent, text, style, colour, anchor);
        label.Rich = label.Wraps = false;
        label.Rect.Stretch();
        return label;
    }

    /// The width that a text would have.
    public static float Measure(NodeRect parent, string text, MirelTextStyle style)
    {
        // Measures with a real label, since the width depends on style and spacing. It is
        // invisible and destroyed again before the method returns.
        var probe = Caption("Probe", parent, text, style, Color.Clear);
        var width = MirelTracking.Width(probe);
        probe.Node.Destroy();
        return width;
    }

    /// <summary>
    /// Cuts the text to the longest beginning that fits together with the ellipsis. Null counts as
    /// empty, and a text that fits stays whole.
    /// </summary>
    public static void Ellipsize(Label t, string? s, float maxW)
    {
        t.Text = s ??= "";
        if (s == "" || MirelTracking.Width(t) <= maxW)
            return;
        var (low, high) = (0, s.Length);
        // Halves the range between a length that fits, low, and one that is too long, high. If 5
        // of 8 letters fit, it tries 4, 6 and 5, and ends with low 5 and high 6. If none fits, low
        // stays 0 and the ellipsis stands alone.
        while (low < high - 1)
        {
            var mid = (low + high) / 2;
            t.Text = s[..mid].TrimEnd() + Ellipsis;
            (low, high) = MirelTracking.Width(t) <= maxW ? (mid, high) : (low, mid);
        }
        // Set again, because the last length tried may have been one that was too long.
        t.Text = s[..low].TrimEnd() + Ellipsis;
    }

    /// Tightens the letter spacing. If that isn't enough, the text is shortened.
    public static void Fit(Label t, float maxW)
    {
        if (!Tighten(t, maxW, least: 0))
            Ellipsize(t, t.Text, maxW);
    }

    /// The same, but first tries every size down to minSize.
    public static void FitStepped(Label t, float maxW, int minSize)
    {
        // Tighten overwrites the spacing, so the first value is kept and put back for each size.
        // Otherwise a smaller size would start with the spacing left from the larger one.
        var effect = t.Node.Get<MirelTracking>();
        var tracking = effect?.Tracking ?? 0;
        for (var size = t.Size; size >= minSize; size--)
        {
            t.Size = size;
            effect?.Tracking = tracking;
            if (Tighten(t, maxW, least: 0.5f))
                return;
        }
        // By now the label has the smallest size that was tried and its tightened spacing. If it
        // began below minSize, the loop was skipped and its size is unchanged.
        Ellipsize(t, t.Text, maxW);
    }

    /// The height of one, two or three lines.
    public static float Lines(Label t, int n)
    {
        // Measures the label itself with sample lines that have both a tall letter and a
        // descender, then puts its own text back. Wrapping is off meanwhile, so a narrow label
        // doesn't add lines.
        var (text, wraps) = (t.Text, t.Wraps);
        (t.Text, t.Wraps) = (n < 2 ? "Ag" : n == 2 ? "Ag\nAg" : "Ag\nAg\nAg", false);
        var height = t.PreferredHeight;
        (t.Text, t.Wraps) = (text, wraps);
        return height;
    }

    public static void Section(NodeRect parent, float x, float y, float w, string title, string? count, Color colour)
    {
        // The right edge of what has been written so far. With x 0, w 400, a title 120 wide and a
        // count 20 wide, it goes from 120 to 154. The rule then starts at 174 and is 226 long.
        var end = x + MirelTracking.Width(
            Text("Section", parent, title, MirelTheme.Eyebrow.WithTracking(3), colour, Anchor.MiddleLeft, x, y, w, 24));
        if (!string.IsNullOrEmpty(count))
            end += 14 + MirelTracking.Width(
                Text("Count", parent, count, MirelTheme.Eyebrow, MirelTheme.TextMuted, Anchor.MiddleLeft, end + 14, y, 200, 24));
        var length = x + w - end - 20;
        // A shorter rule is left out, as is one whose length is negative because the title fills
        // the row.
        if (length >= 40)
            Image("Rule", parent, MirelArt.FoilRule, Color.White.WithAlpha(0.35f), end + 20, y + 11, length, 1.5f);
    }

    public static NodeRect AgeBadge(NodeRect parent, float cx, float cy, float size)
    {
        var age = Centred(MirelWidgets.Rect("Age", parent), cx, cy, size, size);
        MirelWidgets.Img("Ring", age, MirelArt.AgeRing, MirelTheme.Gold300.WithAlpha(0.8f)).Rect.Stretch();
        Caption("Text", age, "18+", MirelTheme.Eyebrow.WithTracking(0), MirelTheme.Gold100);
        return age;
    }

    public static FadeGroup Group(NodeRect rect) => rect.Node.GetOrAdd<FadeGroup>();

    /// Fades it in while it moves from an offset to its place.
    public static void Enter(Sequence sequence, NodeRect? rect, double at, Vector2 offset, double duration)
    {
        if (rect is null)
            return;
        // The present position is taken as the goal, so the node must be in its final place when
        // this is called. A call in mid-motion would make it end off its place.
        var end = rect.AnchoredPosition;
        rect.AnchoredPosition = end + offset;
        FadeIn(sequence, rect, at, duration);
        sequence.Insert(at, rect.AnchoredTo(end, duration).Eased(Ease.OutCubic));
    }

    public static void FadeIn(Sequence sequence, NodeRect? rect, double at, double duration)
    {
        if (rect is null)
            return;
        // Hidden at once and not at the time in the sequence, or it would be visible until its
        // turn came.
        Group(rect).Alpha = 0;
        sequence.Insert(at, Group(rect).FadeTo(1, duration));
    }

    /// Returns whether it fits.
    static bool Tighten(Label t, float maxW, float least)
    {
        var overflow = MirelTracking.Width(t) - maxW;
        if (overflow <= 0)
            return true;
        if (t.Node.Get<MirelTracking>() is not { } effect || effect.Tracking <= least)
            return false;
        // Spreads the overflow over the gaps between the letters. Five letters have four gaps, so
        // an overflow of 6 lowers a spacing of 3 to 1.5. An overflow of 12 would need 0, which
        // fails if least is 0.5. The inner Max avoids a division by zero for a single letter.
        var needed = effect.Tracking - overflow / Math.Max(t.Text.TrimEnd().Length - 1, 1);
        effect.Tracking = Math.Max(least, needed);
        return needed >= least;
    }
}
