/*
 * Builds the table's stage and connects its parts. Build makes the game manager first, because the
 * spots, windows and buttons all refer to it. It then adds the things on the stage from the bottom
 * up, as what is added later is drawn over what came before. The manager's events are wired to the
 * dealer, the UI and the clock, so that the manager only has to raise them. The rails and the
 * windows come last and fill the manager's remaining fields.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsAndarBahar;
using SkiaSharp;
using static Salon.Client.CardsAndarBahar.AndarBaharPrint;
using static Salon.Rules.CardsAndarBahar.AndarBaharRules;

namespace Salon.Client.CardsAndarBahar;

public static class AndarBaharScene
{
    static readonly string rules = "Choose a chip, then click the side that you expect to be first to get a card of the house card's rank. "
        + "Bahar and Andar get cards from one deck in turn, Bahar first.\n\n"
        + "When the ring turns red, bets are closed. After a round, Rebet places the same bets again; then you can add to them or clear "
        + "them.\n\n"
        + $"Payouts include the stake. You can bet up to {MaxTotalBet:N0} in total.";

    public static void Build()
    {
        var frame = new TableFrame(Felts.Sapphire, Draw);
        var table = TableFrame.AddLogic<AndharBaharGameManager>();
        table.ui = table.Node.Add<UiManager>(ui => ui.table = table);
        table.ui.Results = AndarBaharResult.AddStrip(frame.Stage);
        // The manager indexes this list with (int)BetPos, so its order must match the enum's
        // values.
        table.ActiveChips = [AddSpot(frame.Stage, table, BetPos.Andhar), AddSpot(frame.Stage, table, BetPos.Bahar)];
        // Added after the spots, so that it lies over them and takes their clicks until OpenBets
        // turns it off. A click on it leads to the reminder about Rebet.
        table.RaycastBlocker = frame.Stage.AddCover("RaycastBlocker", TablePlan.Stage, table.RemindOfRebet);
        table.air = frame.Air;
        // Added before the layer of cards, so that the cards are drawn over the sheen.
        var sheen = AddSheen(frame.Stage);
        table.dealer = frame.Stage.AddLayer("Cards").Add<CardsController>(dealer => dealer.sheen = sheen);
        table.dealer.pack = CardPack.AddManager(CardWidth);
        // The manager holds back the win until this event tells it that the last card has landed.
        table.dealer.DistributionDone += table.DoneDistributing;
        table.cardsDetailsSubScription += table.dealer.OnHouseCardDisplay;
        table.AndarBaharCardsDetailSubScription += table.dealer.DistributeCards;
        table.clearCardDetailsSubScription += table.dealer.ClearDeck;
        table.winningDetailsSubScription += table.ui.GetWinAmount;
        AddUpperRail(frame, table);
        AddLowerRail(frame, table);
        AddWindows(frame, table);
    }

    /// <summary>
    /// Adds one side's arch. The button takes the clicks, the glow follows the pointer, the second
    /// light marks a win, and the pile shows the stake; the region ties them together.
    /// </summary>
    static AndharBaharBetRegion AddSpot(Node stage, CoreGameManager table, BetPos side)
    {
        var x = Of(side).SpotX;
        // The arch is centred on the side's SpotX and stands on FanY, so its top is ArchHeight
        // above that.
        var arch = SKRect.Create(x - ArchWidth / 2, FanY - ArchHeight, ArchWidth, ArchHeight);
        var button = stage.AddSpotButton($"{side}", arch, isRound: false);
        var spot = button.Node.Add<AndharBaharBetRegion>();
        button.Clicked.Wire(spot.OnClick);
        spot.BetPos = side;
        spot.table = table;
        var litArch = Painted.Get("lit arch", PaintLitArch);
        SpotGlow.Add(button, stage.AddThing("Glow", litArch, new(x, FanY)));
        var light = stage.AddThing("Lit", litArch, new(x, FanY));
        // Fades in within 0.08 seconds, then breathes. The cosine starts at 1, where the fade
        // ended, falls to 0.6 halfway and returns to 1, so neither the change of state nor the
        // loop makes a jump.
        light.Node.Add<Animator>(animator => animator.First = "In")
            .State("In", 0.08, share => light.DrawnAlpha = share, then: "Breathe")
            .State("Breathe", 1.8, share => light.DrawnAlpha = 0.8f + 0.2f * MathF.Cos(share * MathF.Tau), loops: true);
        spot.light = light.Node;
        spot.light.Active = false;
        spot.pile = ChipPile.Add(stage, $"{side}Chips", new(x, ChipsY + 3), 23);
        // 0 puts the plate with the amount below the chips.
        spot.pile.Side = 0;
        return spot;
    }

    /// <summary>
    /// Adds a ray that swings around the foot of the fans. It starts hidden, and the dealer gets
    /// its node.
    /// </summary>
    static Node AddSheen(Node stage)
    {
        var ray = stage.AddThing("Sheen", Painted.Get("peacock sheen", PaintSheen), new(MiddleX, FanY));
        ray.Node.Add<Animator>(animator => animator.First = "Cross").State("Cross", 1.1, share =>
        {
            // The ray swings from -80 to 80 degrees. Three times the sine, cut off at 1, gives
            // full strength from about 11% to 89% of the way and fades only at the two ends.
            ray.Node.Degrees = float.Lerp(-80, 80, Ease.InOutSine.At(share));
            ray.DrawnAlpha = Math.Clamp(3 * MathF.Sin(share * MathF.PI), 0, 1);
        });
        ray.Node.Active = false;
        return ray.Node;
    }

    /// <summary>
    /// Fills the labels and buttons that the manager uses in OnStart and later, so it must run
    /// before the manager starts.
    /// </summary>
    static void AddUpperRail(TableFrame frame, AndharBaharGameManager table)
    {
        table.balanceLabel = frame.AddBalance();
        table.playerIDLabel = frame.AddPlayer();
        table.alert = frame.AddAlert(1030, 446);
        table.ui.PlayAmtText = frame.AddTotalBet();
        table.ui.WinAmountText = frame.AddSign();
        table.ui.historyBtn = frame.AddHistoryButton(() => table.TurnHistoyWindowOn(true));
        table.ui.rulesBtn = frame.AddRulesButton(() => table.TurnRulesWindowOn(true));
        table.ui.exitBtn = frame.AddLeaveButton(table.Close);
    }

    static void AddLowerRail(TableFrame frame, AndharBaharGameManager table)
    {
        var row = table.Node.Add<ChipsController>();
        row.onSelectedChip += table.AddChip;
        // Clearing the bets also resets the row of chips.
        table.onClear += row.Reset;
        // The callback reads row.BetChips, which is assigned only when AddChips returns, so it
        // mustn't run before then.
        row.BetChips = frame.AddChips(Chips.Values, value =>
        {
            // The chip is found by its value, so the values must all differ.
            var index = Chips.Values.IndexOf(value);
            row.SetChipIndex(index);
            row.SelectedChip(row.BetChips[index].Node);
        });
        table.ui.clearBtn = frame.AddRailButton(0, "Clear", "Clear", table.ClearAllBets, icon: "close");
        table.ui.rebetBtn = frame.AddRailButton(2, "Rebet", "Rebet", table.Rebet, icon: "replay", isOffer: true);
        frame.Keys.Bind(SharedKey.C, "Clear", table.ui.clearBtn);
        frame.Keys.Bind(SharedKey.Delete, "Rebet", table.ui.rebetBtn);
        // The manager passes this timer to KitRounds in OnStart, so it must be set by then.
        table.timerController = TimerControllerModule.AddTo(frame.Stage);
        var clock = table.Node.Add<TimerController>();
        clock.table = table;
        clock.countTxt = frame.AddCountdown();
        table.timerSubScription += clock.TimerCountUpdate;
    }

    /// <summary>
    /// Both windows are built here, and the manager hides them in OnStart. The limits are the same
    /// for both sides, as the upper one applies to the whole bet.
    /// </summary>
    static void AddWindows(TableFrame frame, AndharBaharGameManager table)
    {
        table.history = frame.AddHistory(() => table.TurnHistoyWindowOn(false),
            RowColumn.No, RowColumn.Hand, RowColumn.Result("RESULT"), RowColumn.Play, RowColumn.Won);
        table.HistoryWindow = table.history.Window;
        var limits = $"{MinBet} – {MaxTotalBet:N0}";
        table.RulesWindow = frame.AddRules(() => table.TurnRulesWindowOn(false), rules,
            new RuleLine("Andar", "Upper row", $"{AndarReturns} ×", limits),
            new RuleLine("Bahar", "Lower row", $"{BaharReturns} ×", limits));
    }
}
