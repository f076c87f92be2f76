/*
 * Builds the parts that tables of regions share and hands them to the RegionTable, which runs the
 * game with them. The constructor attaches the canvas, loads the sounds and adds labels and
 * buttons; the public Add methods supply the rest. AddChips relies on the balance label from the
 * constructor and on regions that already exist, since it collects them once. Name ties a node to
 * an element by its text, and the named buttons get empty click handlers because their element
 * receives the click.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Rules;
using static Salon.Client.GameKit.RegionElement;

namespace Salon.Client.GameKit;

/// Adds the furniture that all tables of regions have. TElements lists the elements of this game; each gets a TElement.
public sealed class RegionScene<TElements, TElement> where TElements : struct, Enum where TElement : UiElement, new()
{
    /// Higher stacks would hide the odds above them.
    const int ChipsSeen = 3;

    /// Seconds. Chips that have won are back at the balance before the next ones can be placed.
    const float WinnersStay = 1.1f;

    readonly TableFrame frame;
    readonly RegionTable table;
    /// <summary>
    /// Set by AddButtons in the constructor, and kept for AddBlinks.
    /// </summary>
    Node doubleButton = null!;

    /// rebetWord: the name of that button in the game's messages.
    public RegionScene(TableFrame frame, RegionTable table, string rebetWord)
    {
        this.frame = frame;
        this.table = table;
        frame.Canvas.Node.SetParent(table.Node);
        table.ClickSound = Resources.Load<AudioClip>("Table/chip");
        table.FeltSound = Resources.Load<AudioClip>("Table/chip_felt");
        table.CollectSound = Resources.Load<AudioClip>("ModernUI/Audio/mirel_collect");
        table.SpinSound = Resources.Load<AudioClip>("Table/tumble");
        table.TryAgainSound = Resources.Load<AudioClip>("Table/nothing");
        // A rebetWord of "Replay" makes the invitation "PRESS REPLAY", whatever the player's
        // culture.
        AddLabels("PRESS " + rebetWord.ToUpperInvariant());
        AddButtons(rebetWord);
    }

    /// Gives a node the name of an element, and makes it that element.
    public Node Name(Node node, Enum element)
    {
        // Only the text of the enum value counts, so a RegionElement and a game's own enum value
        // of the same name give the same element.
        node.Name = element.ToString();
        node.Add<TElement>();
        return node;
    }

    /// regions: the layer that contains the regions.
    public void AddChips<TChip>(ChipSet chips, Node regions) where TChip : BetRegionChipScript, new()
    {
        // The handler is empty because the TChip added below binds its own click to the button
        // when it is created.
        var buttons = frame.AddChips(chips.Values, _ => { });
        // Pairs by order: the first button must stand for the first value, or a click would choose
        // another amount than the chip shows.
        foreach (var (button, value) in buttons.Zip(chips.Values))
            button.Node.Add<TChip>(chip => chip.ChipValue = value);
        // ChipTray collects the chip scripts in its constructor, so this must follow the loop that
        // adds them. At least one chip is needed, as buttons[0] supplies the parent.
        table.Chips = new(buttons[0].Node.Parent!);
        table.pfChipPlaced = PlacedChip.Template(Node.WithRect("Templates", frame.Stage), 1);
        // BetRegion finds a chip's face by the text of its value and throws if there is none, so
        // each value in the tray needs its sprite here.
        table.SpriteChips = [.. chips.Values.Select(PlacedChip.Paint)];
        // Hidden regions are included, since HasLost below takes the nearest region and would
        // otherwise pick a neighbour of a hidden one.
        var all = regions.GetAllInChildren<BetRegion>(hidden: true);
        var motion = regions.Add<ChipMotion>(motion => (motion.Air, motion.Home) = (frame.Air, table.balanceLabel.Node));
        motion.ChipsSeen = ChipsSeen;
        // Stacks are numbered by the order of betsPlaced, and null marks the end. AmountAt has no
        // such check, so its index must belong to a placed bet.
        motion.StackAt = i => i < table.Bets.betsPlaced.Count ? table.Bets.betsPlaced[i].BetInfo.chipsPlaced : null;
        motion.AmountAt = i => table.Bets.betsPlaced[i].Stake;
        // While the previous bets are offered again, chips stay for 1.1 seconds; at other times,
        // such as after Clear, they don't wait.
        motion.Lingers = () => table.IsRebet ? WinnersStay : 0;
        // A finished round's bets have already left betsPlaced, so the region is found by its
        // distance from the chips. Won and Paid both count as not lost; outside a rebet offer
        // nothing does.
        motion.HasLost = place =>
            table.IsRebet && all.MinBy(region => Vector3.Distance(region.Node.Position, place))!.Highlight == RegionLight.Off;
    }

    public void AddPlayButton()
    {
        Name(frame.AddMainButton("Play", "Play", ByElement), Btn_PlayGame);
        frame.Keys.List(SharedKey.Enter, "Play");
    }

    public TTimer AddTimer<TTimer>() where TTimer : RoundTimer, new()
    {
        var ring = frame.AddCountdown();
        return ring.Node.Add<TTimer>(timer => timer.Ring = ring);
    }

    /// Makes Double blink while it is visible.
    public void AddBlinks() => doubleButton.Add<BlinkEffect>(blink => blink.m_autoBlink = true);

    /// winScreen: visible for a moment after a win.
    public void AddMessages(Node winScreen, float alertX, float alertY)
    {
        table.WinScreen = Name(winScreen, WinScreen);
        table.alert = frame.AddAlert(alertX, alertY);
    }

    public void AddHistory(RowColumn result)
    {
        RowColumn[] columns = [RowColumn.No, RowColumn.Hand, result, RowColumn.Play, RowColumn.Won];
        var rows = frame.AddHistory(table.HideHistory, columns);
        table.History = rows.Window.Add<GameHistory>(history => history.Rows = rows);
    }

    /// lines: a bet, its limits, and what it returns.
    public void AddRules(string text, string winCaption, IReadOnlyList<RowCell[]> lines)
    {
        RowColumn[] columns =
            [new("BET", 190) { Ink = Words.ButtonInk }, new("LIMITS", 90, Anchor.MiddleRight), new(winCaption, 130, Anchor.MiddleRight)];
        var rows = frame.AddRules(table.HideGameRules, text, columns, lines);
        table.GameRules = rows.Window.Add<GameRules>(rules => rules.Rows = rows);
    }

    /// For buttons whose element receives the click.
    static void ByElement()
    {
    }

    /// <summary>
    /// Compares names, not numbers, as the game's enum may give the same element another value.
    /// </summary>
    static bool Has(RegionElement element) => Enum.IsDefined(typeof(TElements), element.ToString());

    /// invitation: shown while the previous bets are offered again.
    void AddLabels(string invitation)
    {
        table.balanceLabel = frame.AddBalance();
        table.totalBetLabel = frame.AddTotalBet();
        table.playerIDLabel = frame.AddPlayer();
        table.HandIdLabel = frame.AddHand();
        table.HandIdLabel.Rich = false;
        table.Sign = frame.AddSign();
        Name(table.balanceLabel.Node, Lbl_Balance);
        Name(table.totalBetLabel.Node, Lbl_BetAmt);
        Name(table.playerIDLabel.Node, Lbl_PlayerName);
        Name(table.HandIdLabel.Node, Lbl_HandId);
        Name(table.Sign.Node, Lbl_WinAmt);
        // Evaluated at each call, so the sign follows the table: null while bets are closed or a
        // round runs, then the rebet invitation if there are previous bets, else the general one.
        table.Sign.Asks = () => !table.canAcceptBet || table.IsGameInProgress ? null : table.IsRebet ? invitation : TableSign.PlaceBets;
    }

    void AddButtons(string rebetWord)
    {
        Name(frame.AddHistoryButton(ByElement).Node, Btn_History);
        Name(frame.AddRulesButton(ByElement).Node, Btn_GameRules);
        Name(frame.AddLeaveButton(ByElement).Node, Btn_LeaveRoom);
        table.RefreshButton = Name(frame.AddTopUp("Refresh", ByElement), Btn_Refresh);
        Name(frame.AddRailButton(0, "Clear", "Clear", ByElement, icon: "close"), Btn_ClearBet);
        doubleButton = Name(frame.AddRailButton(1, "Double", "Double", ByElement, sign: "×2"), Btn_DoubleBet);
        var rebet = frame.AddRailButton(2, "Rebet", rebetWord, ByElement, icon: "replay", isOffer: true);
        Name(rebet, Btn_Rebet);
        frame.Keys.ListClearAndDouble();
        frame.Keys.Bind(SharedKey.Delete, rebetWord, rebet);
        // Btn_Undo decides for both buttons, so a game that lists it needs Btn_Redo too. Buttons
        // for all games must be added above this return.
        if (!Has(Btn_Undo))
            return;
        // Undo and Redo share seat 3 of the rail, half each, after the buttons at 0 to 2.
        Name(frame.AddRailButton(TablePlan.HalfSeat(3, 0), "Undo", "", ByElement, icon: "undo"), Btn_Undo);
        Name(frame.AddRailButton(TablePlan.HalfSeat(3, 1), "Redo", "", ByElement, icon: "redo"), Btn_Redo);
    }
}
