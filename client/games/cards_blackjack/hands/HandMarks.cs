/*
 * Keeps a hand's total and its result ribbon laid out as one group. ShowTotal changes the tablet's
 * width and ShowResult starts a tween that raises the unrolled share from 0 to 1. Both end in
 * Arrange, which works out the two positions afresh from these values, so they may be called in
 * either order.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// A hand's total on its tablet, and the ribbon with the result that unrolls from it.
public sealed class HandMarks
{
    const float TabletWidth = 44, TabletHeight = 36, Tuck = 5;
    const double UnrollSeconds = 0.2;

    readonly Node node;
    readonly Picture panelCardsTotal, resultImage;
    readonly Label total;
    readonly bool staysCentred;
    float unrolled;

    /// staysCentred: whether the tablet moves aside, so that it stays centred together with the ribbon.
    public HandMarks(Node parent, Vector2 place, bool staysCentred)
    {
        this.staysCentred = staysCentred;
        node = parent.AddPlace("Marks", place);
        // The WIN ribbon is just a first picture: it stays hidden until ShowResult has painted the
        // right one.
        resultImage = node.AddThing("Result", RibbonOf(BJResult.WIN), default);
        var plate = Painted.Get("hand total", density => TabletPainter.PaintGilded(new(TabletWidth, TabletHeight), Figures.Night, density));
        panelCardsTotal = node.AddThing("Total", plate, default);
        total = panelCardsTotal.Node.AddWords("Number", new TextStyle(TextStyle.Bold, 20), Color.White);
        total.Wraps = total.Rich = false;
        total.Rect.Stretch();
        resultImage.Node.Active = panelCardsTotal.Node.Active = false;
    }

    /// The displayed total; empty if none is shown.
    public string Total => panelCardsTotal.Node.Active ? total.Text : "";

    public BJResult Result { get; private set; } = BJResult.UNKNOWN;

    public void ShowTotal(string text)
    {
        panelCardsTotal.Node.Active = text != "";
        total.Text = text;
        // Rounds the text to an even width, so that half the tablet is a whole number in Arrange.
        // A text 31 wide gives 16 * 2 + 18 = 50; one 20 wide would give 38 and gets the minimum of
        // 44.
        panelCardsTotal.Rect.SizeDelta = new(Math.Max(TabletWidth, MathF.Round(total.PreferredWidth / 2) * 2 + 18), TabletHeight);
        Arrange();
    }

    public void ShowResult(BJResult result)
    {
        // A repeated result must not roll the ribbon up and start it again.
        if (result == Result)
            return;
        Result = result;
        unrolled = 0;
        // An unfinished tween would go on writing its own share over the new one.
        Tweens.Kill(resultImage);
        resultImage.Node.Active = result != BJResult.UNKNOWN;
        if (resultImage.Node.Active)
        {
            resultImage.ShowPainted(RibbonOf(result)).Rect.FitTo(RibbonOf(result));
            Tweens.To(resultImage, () => 0, Unroll, 1, UnrollSeconds);
        }
        Arrange();
    }

    static Sprite RibbonOf(BJResult result) => Painted.Get($"ribbon {result}", density => HandMarkPainter.PaintRibbon(result, density));

    void Unroll(float share)
    {
        unrolled = share;
        Arrange();
    }

    void Arrange()
    {
        var length = resultImage.Rect.Width * unrolled;
        // With a ribbon of 125 and a tablet of 44, x ends at -60 and the ribbon's centre at 19.5,
        // so the pair spans -82 to 82. Until the ribbon is longer than the tuck, the tablet stays
        // put.
        var x = staysCentred ? -Math.Max(0, length - Tuck) / 2 : 0;
        panelCardsTotal.Node.Place = new(x, 0);
        resultImage.Node.Place = new(x + panelCardsTotal.Rect.Width / 2 - Tuck + length / 2, 0);
        resultImage.Node.LocalScale = new(unrolled, 1, 1);
    }
}
