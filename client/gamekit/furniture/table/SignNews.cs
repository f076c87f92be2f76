/*
 * Shows a round's outcome as a tablet, words and an amount in one line. Write fills the parts,
 * then Arrange places them by their measured widths and stores in size how much the line must
 * shrink. Pose applies that factor along with the fade and the shift, so a new size takes effect
 * only at the next Pose.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A sign's news about a round: the result's tablet, words, and an amount that is counted up. They are centred on the sign
/// as one group.
sealed class SignNews
{
    const float Gap = 14, Widest = 340;
    const double CountSeconds = 0.8;

    static readonly TextStyle caption = new(TextStyle.Strong, 16, 2), won = new(TextStyle.Display, 36, 1);

    readonly FadeGroup fade;
    readonly TabletView tablet;
    readonly Picture glow;
    readonly Label words, amount;
    readonly RollingNumber number;
    float size = 1;

    public SignNews(FadeGroup fade)
    {
        this.fade = fade;
        var node = fade.Node;
        glow = node.AddPainted("Glow", Painted.Get("sign glow", SignPainter.PaintGlow));
        glow.Rect.SizeDelta = new(280, 48);
        glow.Rect.AnchoredPosition = new(0, -2);
        tablet = new TabletView(node, "Tablet", new(44, 44), isGilded: true);
        words = node.AddWords("Caption", caption, Words.ButtonInk);
        amount = node.AddGoldText("Amount", won, "", Anchor.MiddleLeft);
        words.Wraps = false;
        number = amount.Node.Add<RollingNumber>(number => number.Seconds = CountSeconds);
        amount.Node.Add<Sheen>();
    }

    /// isNew: whether a win is counted up.
    public void Write(Tablet? result, string text, double? sum, bool isNew)
    {
        // This comes before Arrange, which reads the tablet's width.
        tablet.Show(result, widens: true);
        words.Text = text;
        // A null sum compares as false, so it counts as no win and Value is read only when there
        // is a number.
        var hasWon = sum > 0;
        if (isNew && hasWon)
            number.CountUp(sum!.Value, delay: Speakers.Mixer.SecondsUntilTurn);
        else
            number.Show(sum);
        amount.DrawnTint = hasWon ? Color.White : new(0.72f, 0.7f, 0.68f);
        glow.DrawnAlpha = hasWon ? 1 : 0;
        Arrange(hasResult: result is not null, hasAmount: sum is not null);
    }

    /// fraction: the opacity, 0 to 1. aside: how far the group has moved up to make room for the words below it, 0 to 1.
    public void Pose(float fraction, float aside)
    {
        fade.Alpha = fraction;
        // Fully faded in and fully aside, a group of size 1 is drawn at 1 × 0.74.
        var scale = size * (0.94f + 0.06f * fraction) * (1 - 0.26f * aside);
        fade.Node.LocalScale = new(scale, scale, 1);
        fade.Rect.AnchoredPosition = new(0, 10 * aside);
    }

    /// <summary>
    /// Runs from left to right, starting half the whole width left of the centre. A tablet of 44
    /// without overhang, words of 100 and an amount of 80 make 252 with two gaps, so their centres
    /// are at -104, -18 and 86.
    /// </summary>
    void Arrange(bool hasResult, bool hasAmount)
    {
        var plateWidth = hasResult ? tablet.Node.Rect!.SizeDelta.X : 0;
        var tabletWidth = hasResult ? plateWidth + tablet.Overhang : 0;
        // The amount gets the room of its widest text, so the group needn't be arranged again
        // while the number rolls.
        var (wordsWidth, amountWidth) = (words.PreferredWidth, hasAmount ? number.WidestText : 0);
        var gaps = (tabletWidth > 0 && wordsWidth > 0 ? Gap : 0) + (amountWidth > 0 ? Gap : 0);
        var whole = tabletWidth + wordsWidth + amountWidth + gaps;
        // A whole of 400 gives 0.85; anything up to 340 keeps its full size.
        size = Math.Min(1, Widest / whole);
        var x = -whole / 2;
        tablet.Node.Rect!.AnchoredPosition = new(x + plateWidth / 2, 0);
        x += tabletWidth > 0 ? tabletWidth + Gap : 0;
        words.Rect.SizeDelta = new(wordsWidth + 2, 40);
        words.Rect.AnchoredPosition = new(x + wordsWidth / 2, hasAmount ? -4 : 0);
        x += wordsWidth + Gap;
        amount.Rect.SizeDelta = new(amountWidth + 2, 40);
        amount.Rect.AnchoredPosition = new(x + amountWidth / 2, 0);
    }
}
