/*
 * Builds two signs on the same place of the stage, both hidden at first, and stores their parts in
 * the table's fields. The series sign carries a counter for the free spins that remain. The win
 * sign is added after it, and its WinBanner receives the amounts and switches the fading node
 * around the sign.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The two signs that cover the table's name: one during a series of free spins and, on top of it, one for a win.
static class Marquees
{
    static readonly SKRect place = RichesPlan.Marquee;

    public static void Add(Node stage, WheelOfRichesLogic table)
    {
        var series = AddSign(stage, "Series", Painted.Get("riches series", MarqueePainter.PaintSeries));
        table.freeSpinsTitle = stage.AddFading("freeSpinsTitle", series, 0.3);
        var counter = series.AddPoint("widgetFreeSpinsRemaining", new(place.Width / 2, place.Height / 2));
        counter.AddWords("Words", new TextStyle(TextStyle.Strong, 16, 2.5f), Palette.Gold50.ToColor(), "REMAINING")
            .Rect.At(70, -12, 140, 24);
        var remaining = counter.AddWords("Remaining", new TextStyle(TextStyle.DisplayBlack, 34), Color.White);
        // Without wrapping, the number stays on one line even if it is wider than its 60 units.
        remaining.Wraps = false;
        remaining.Rect.At(208, -22, 60, 44);
        table.widgetFreeSpinsRemaining = counter.Add<FreeSpinsCounter>(widget => widget.Remaining = remaining);
        // The sign and its counter have separate switches, and the count is visible when both are
        // on.
        table.freeSpinsTitle.Active = counter.Active = false;

        var won = AddSign(stage, "Won", Painted.Get("MsgBoxWon", MarqueePainter.PaintWin));
        var words = won.AddGoldText("Caption", new TextStyle(TextStyle.DisplayBlack, 33, 7));
        // The caption ends 24 left of the sign's middle (-264 + 240) and the amount starts 14
        // right of it, so the two boxes don't touch. Longer words shrink from size 33 down to 20.
        words.Rect.At(place.Width / 2 - 264, 10, 240, 50);
        (words.BestFit, words.BestFitMin, words.BestFitMax) = (true, 20, 33);
        var amount = won.AddGoldText("winLabel", new TextStyle(TextStyle.DisplayBlack, 36, 2));
        amount.Rect.At(place.Width / 2 + 14, 10, 250, 50);
        var banner = stage.AddFading("winScreen", won);
        banner.Active = false;
        table.winScreen = won.Add<WinBanner>(screen => (screen.Words, screen.Amount, screen.Switch) = (words, amount, banner));
    }

    static Node AddSign(Node stage, string name, Sprite sprite)
    {
        var sign = stage.AddPainted(name, sprite);
        sign.Rect.At(place);
        return sign.Node;
    }

    sealed class WinBanner : WheelWinScreen
    {
        public Label Words = null!, Amount = null!;
        public Node Switch = null!;

        /// <summary>
        /// The stake affects the choice of words, while the amount shown is the full win. The bonus
        /// text isn't used.
        /// </summary>
        public override void SetWinAmount(double won, double staked, string bonus) =>
            (Words.Text, Amount.Text) = (OutcomeWords.Of(won, staked), AmountText.Of(won));

        public override void TellOnPlate(double bonusWin, string result)
        {
        }

        /// <summary>
        /// Switches the fading node rather than the sign that carries this component.
        /// </summary>
        public override void Play(bool on) => Switch.Active = on;
    }
}
