/*
 * Fits a digit table's frame with its controls and windows. AddRails builds the rail controls,
 * wires them to the table's methods and stores in the table those it later has to reach. A timed
 * table gets a countdown, another one gets Spin, Stop and autoplay instead. AddWindows builds the
 * history and the rules; its rule rows can come from Line, which reads limits and payout off the
 * board.
 */
using System.Globalization;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.Digits;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The furniture in the rails of the digit wheels.
public static class DigitFurniture
{
    const float SpinBlinkSeconds = 0.2f;

    /// Returns the Leave button.
    public static Button AddRails(this TableFrame frame, DigitTable table, SKPoint alert)
    {
        frame.AddNumbers(table);
        table.betChips = frame.AddChips(
            (2, table.AddChip2), (5, table.AddChip5), (10, table.AddChip10), (20, table.AddChip20), (50, table.AddChip50),
            (100, table.AddChip100), (500, table.AddChip500), (1000, table.AddChip1k), (3000, table.AddChip3k));
        frame.AddBetButtons(table);
        table.AddDoubleEffects();
        if (table.IsTimed)
            table.TimerLabel = frame.AddCountdown();
        else
            frame.AddSpinAndSwitch(table);
        table.alert = frame.AddAlert(alert.X, alert.Y);
        table.toolTip = new StakeTip(frame.AddTip());
        frame.AddCornerButtons(table);
        return frame.AddLeaveButton(table.LevelSelect);
    }

    /// <summary>
    /// Runs for tables without a countdown, so on a timed table this class leaves spinButton,
    /// stopAutoSpinButton and Autoplay unset.
    /// </summary>
    static void AddSpinAndSwitch(this TableFrame frame, DigitTable table)
    {
        table.spinButton = frame.AddMainButton("Spin", "Spin", table.sendBetsInfo);
        frame.Keys.List(SharedKey.Enter, "Spin");
        table.spinButton.Add<BlinkEffect>(blink =>
        {
            blink.m_blinkTime = SpinBlinkSeconds;
            blink.m_autoBlink = true;
        });
        table.stopAutoSpinButton = frame.AddMainButton("Stop", "Stop", table.stopAutoSpin);
        // Relies on the node tree that AddMainButton builds: without a StopDark child two levels
        // above the button, this throws.
        table.stopAutoSpinButton.Parent!.Parent!.Child("StopDark")!.Active = false;
        var (toggle, count) = frame.AddAutoplay(table.DecreaseAutoSpin, table.IncreaseAutoSpin);
        var seat = toggle.Node.Parent!;
        var isOn = seat.AddWords("IsOn", new TextStyle(TextStyle.Bold, 14, 2), Palette.LiveText.ToColor(), "ON");
        isOn.Rect.At(80, 1, 48, 24);
        // The word and the toggle share a seat, and the word shows while the toggle's node is
        // inactive.
        isOn.Node.Add<InPlaceOf>(word => word.Hidden = toggle.Node);
        table.Autoplay = new(toggle, isOn, count, seat.Child("Fewer")!.Get<Button>()!, seat.Child("More")!.Get<Button>()!);
    }

    /// about: the paragraph about this table only.
    public static void AddWindows(this TableFrame frame, DigitTable table, string about, Odds multiplier, params RuleLine[] bets)
    {
        table.history = frame.AddHistory(
            table.HideHistory, RowColumn.No, RowColumn.Hand, RowColumn.Result("NUMBER", 110), RowColumn.Play, RowColumn.Won);
        table.HistoryWindow = table.history.Window;
        var pace = table.IsTimed
            ? "Bets close when the countdown turns red."
            : "Spin plays your bets. Autoplay repeats them; after Stop, a spin that has begun still counts.";
        var text = WheelRulesText.Of(
            table.Board, "a number, or the arrow of a row or column",
            about, $"{pace} {RulesText.Repeating("Rebet")}");
        // The first multiplier gets no row, so the order of Values matters. A bonus of 2 with a
        // chance of 0.05 reads "5% of spins" and "3 ×".
        RowCell[][] lines =
        [
            .. bets.Select(bet => (RowCell[])[bet.Bet, bet.Covers, bet.Pays, bet.Limits]),
            ["Row", "ten numbers", "", "a chip on each"],
            ["Column", "ten numbers", "", "a chip on each"],
            .. multiplier.Values.Skip(1).Select(bonus => (RowCell[])
                [$"Bonus {table.BonusText(bonus)}", $"{100 * multiplier.ChanceOf(bonus):0}% of spins", $"{bonus + 1} ×", "every win"]),
        ];
        table.RulesWindow = frame.AddRules(table.HideRules, text, RuleLine.Columns, lines).Window;
    }

    /// Returns the line of the rules for all spots of a type.
    public static RuleLine Line(this Board board, int type, string bet, string covers)
    {
        // The first spot's limits speak for the whole type, so spots of one type must share them.
        // The payout follows from how many there are. A type without spots throws at spots[0].
        var spots = board.Spots.Where(spot => spot.Type == type).ToList();
        // The invariant culture keeps the comma on every system: a maximum of 3000 reads "3,000".
        var limits = string.Create(CultureInfo.InvariantCulture, $"{spots[0].Min} – {spots[0].Max:#,0}");
        return new RuleLine(bet, covers, $"{DigitSpots.Pays(spots.Count)} ×", limits);
    }

    /// A word that is visible while another node is hidden.
    sealed class InPlaceOf : Component
    {
        public Node Hidden = null!;

        /// <summary>
        /// Compares on every late frame, so code that hides or shows the other node needn't know
        /// about the word.
        /// </summary>
        protected override void OnLateFrame() => Node.Get<Label>()!.DrawnAlpha = Hidden.Active ? 0 : 1;
    }
}
