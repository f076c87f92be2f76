/*
 * Builds the blackjack table and connects it to its logic. Build creates the frame and the
 * BlackjackGameLogic first, because the later steps hang their nodes on the one and store them in
 * the other's fields. The stage gets the dealer's tools, the betting spots and the hands; the
 * rails get labels and buttons; the windows come last. Clicks run from the buttons into the
 * logic's public methods. Positions come from BlackjackPlan, while hand numbers, chips and payouts
 * come from BlackjackRules.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsBlackjack;
using SkiaSharp;
using static Salon.Client.CardsBlackjack.BlackjackPlan;

namespace Salon.Client.CardsBlackjack;

public static class BlackjackScene
{
    const float ChipRadius = 23, InsuranceChipRadius = 18;

    /// <summary>
    /// Plain text for the rules window. It repeats what is decided elsewhere, so a changed rule has
    /// to be changed here as well.
    /// </summary>
    const string Rules = "Get closer to 21 than the dealer without going over. Face cards count 10, an ace 1 or 11. "
        + "Six decks; the dealer stands on every 17. Split aces get one card each; a split hand is never a blackjack.\n\n"
        + "Choose a spot, then click chips. Right-click a spot to take one back. Deal starts the round.\n\n"
        + "After a round, Rebet places the same bets again; then you can change or clear them. Payouts include the stake.\n\n"
        + "You can't leave during a round. If the connection is lost or you close the game, your hands stand, without insurance.";

    /// <summary>
    /// OnStart already uses the deal and rebet buttons, the choices and the sign, so these fields
    /// must be filled before it runs.
    /// </summary>
    public static void Build()
    {
        var frame = new TableFrame(Felts.Emerald, BlackjackPrint.Draw);
        var table = TableFrame.AddLogic<BlackjackGameLogic>();
        AddDealerTools(frame.Stage, table);
        Placards.Add(frame.Stage, table);
        AddSpots(frame.Stage, table);
        AddHands(frame.Stage, table);
        table.air = frame.Stage.AddLayer("Leaving");
        table.DealerAnimator = DealerFigure.Add(frame.Stage);
        table.highlight = AddArrow(frame.Stage);
        InsuranceWindow.Add(frame.Stage, table);
        AddUpperRail(frame, table);
        AddLowerRail(frame, table);
        AddWindows(frame, table);
    }

    static void AddDealerTools(Node stage, BJGameLogic table)
    {
        stage.AddThing("Rack", Painted.Get("chip rack", DealerToolsPainter.PaintRack), new(Rack.MidX, Rack.MidY));
        stage.AddThing("Discards", Painted.Get("discard box", DealerToolsPainter.PaintDiscardBox), Discards, 16);
        stage.AddThing("Discarded", CardSprites.Back(76), Discards, 104);
        stage.AddThing("Discarded", CardSprites.Back(76), Discards, 108);
        stage.AddThing("NextCard", CardSprites.Back(76), Shoe + new SKPoint(-78, 22), 74);
        stage.AddThing("Shoe", Painted.Get("shoe", DealerToolsPainter.PaintShoe), Shoe, -16);
        // These places are the ends of the card and chip movements. They are derived from the
        // shoe, the discards and the rack and shift with them; the player's chips have a fixed
        // point.
        table.dealPos = stage.AddPlace("DealPos", Shoe + new SKPoint(-128, 46));
        table.cardFinalPos = stage.AddPlace("CardFinalPos", Discards);
        table.dealerChipsPos = stage.AddPlace("DealerChipsPos", new(Rack.MidX, Rack.MidY));
        table.playerChipsPos = stage.AddPlace("PlayerChipsPos", new(180, 666));
    }

    static void AddSpots(Node stage, BJGameLogic table)
    {
        var spots = stage.AddLayer("BetRegion");
        spots.Tag = "BetRegion";
        // Zip stops at the shorter list, so a new spot needs an x in SpotsX too, or it gets no
        // button.
        foreach (var (position, x) in BlackjackRules.Spots.Zip(SpotsX))
        {
            // The button reaches 6 beyond the painted ring, so a click just outside it still
            // counts.
            var button = spots.AddSpotButton($"Spot{position}", Shapes.Around(x, ChipsY, SpotRadius + 6));
            var spot = button.Node.Add<BlackjackBetRegion>();
            // The same number as the spot's first hand, which is how Deal finds the bet through
            // HandAt.
            spot.BetPos = position;
            spot.gameLogic = table;
            // Two rings of one size lie here: this one marks the chosen spot and starts hidden,
            // while the other belongs to the button's glow.
            spot.highlight = spots.AddThing("Chosen", SpotGlow.Ring(SpotRadius), new(x, ChipsY)).Node;
            spot.highlight.Active = false;
            SpotGlow.Add(button, spots.AddThing("Glow", SpotGlow.Ring(SpotRadius), new(x, ChipsY)));
            button.Clicked.Wire(spot.OnClicked);
            button.Clicked.Add(SalonButton.Click);
        }
    }

    static void AddHands(Node stage, BJGameLogic table)
    {
        var dealer = AddHand(stage, table, BlackjackRules.Dealer, DealerCards);
        // Fixed beside the dealer's cards, which don't split. A player's marks hang on the cards'
        // own node instead and move with them.
        dealer.marks = new HandMarks(dealer.Node, DealerCards + new SKPoint(-92, 36), staysCentred: false);
        for (var spot = 0; spot < SpotsX.Length; spot++)
        {
            // Both halves are made in advance, and the second stays empty until a split. Its
            // position is the first one plus 1, the number that OnSplitResponse and SplitDeck
            // expect.
            for (var half = 0; half < 2; half++)
            {
                var x = SpotsX[spot];
                // The halves part evenly: with a spot at 400 and a shift of 50, the cards go to
                // 350 and 450.
                var splitX = x + (half == 0 ? -SplitShift : SplitShift);
                // Both halves start at the middle of the spot, so that a split can move them apart
                // from there.
                var hand = AddHand(stage, table, BlackjackRules.Spots[spot] + half, new(x, CardsY));
                hand.cardsSplitPos = new(splitX, CardsY);
                // Relative to the cards' node, hence the difference of the two heights and not
                // TotalY itself.
                hand.marks = new HandMarks(hand.cardsPlacement, new(0, TotalY - CardsY), staysCentred: true);
                hand.chipsInitPos = new(x, ChipsY + 4);
                hand.chipsSplitPos = new(splitX, ChipsY + 4);
                hand.chipsPlacement = ChipPile.Add(hand.Node, "Stake", hand.chipsInitPos, ChipRadius);
                hand.chipsPlacement.Node.Add<MoveAnimationScript>();
                // Insurance is settled before play starts, so there can be no second half yet, and
                // its insurancePlacement stays unset.
                if (half == 0)
                    hand.insurancePlacement = ChipPile.Add(hand.Node, "Insured", Insurance(spot), InsuranceChipRadius);
            }
        }
    }

    static BJDeckRegion AddHand(Node stage, BJGameLogic table, int position, Vector2 place)
    {
        var hand = stage.AddLayer($"{position}").Add<BJDeckRegion>();
        hand.gameLogic = table;
        // The starting place is kept beside the node, because the node itself moves in a split.
        hand.cardsInitPos = place;
        hand.cardsPlacement = hand.Node.AddPlace("Cards", place);
        hand.cardsPlacement.Add<MoveAnimationScript>();
        return hand;
    }

    static Node AddArrow(Node stage)
    {
        // Two nodes, so that the movements don't clash: ShowArrow places the outer one, and the
        // animation moves the inner one around it.
        var place = stage.AddPlace("Arrow", default);
        var arrow = place.AddThing("Point", Painted.Get("hand arrow", HandMarkPainter.PaintArrow), default).Node;
        // Half a sine wave: the offset is 0 at the start, -4 at the middle and 0 at the end, so
        // the loop repeats without a jump.
        arrow.Add<Animator>(bob => bob.First = "Bob")
            .State("Bob", 0.9, share => arrow.Place = new(0, -4 * MathF.Sin(share * MathF.PI)), loops: true);
        return place;
    }

    static void AddUpperRail(TableFrame frame, BlackjackGameLogic table)
    {
        table.balanceLabel = frame.AddBalance();
        table.playAmtLabel = frame.AddTotalBet();
        table.playerIDLabel = frame.AddPlayer();
        table.txtHandId = frame.AddHand();
        table.txtHandId.Rich = false;
        table.winAmtLabel = frame.AddSign();
        table.RefreshButton = frame.AddTopUp("Refresh", table.RefreshChips);
        table.alert = frame.AddAlert(640, 310);
        DimWhileTopUpWaits(table, frame.AddHistoryButton(table.ShowHistory).Node);
        frame.AddRulesButton(table.ShowGameRules);
        // The button is greyed out during a round, and LeaveTable checks for a round again itself.
        table.BtnLeave = frame.AddLeaveButton(table.LeaveTable);
    }

    static void AddLowerRail(TableFrame frame, BlackjackGameLogic table)
    {
        var values = BlackjackRules.Chips.Values;
        // The buttons start with an empty click action, as the real one belongs to the
        // BJChipScript that is added to each below. The chips end at 320, where the Clear button
        // begins.
        var buttons = frame.AddChips(values, _ => { }, right: 320);
        // Takes the parent from the first button, so there must be at least one chip value.
        var tray = buttons[0].Node.Parent!.AddLayer("Chips");
        tray.Tag = "Chips";
        // Pairs by order: the buttons come from the same list of values.
        foreach (var (button, value) in buttons.Zip(values))
        {
            button.Node.SetParent(tray, keepPlace: false);
            var chip = button.Node.Add<BJChipScript>();
            chip.ChipValue = value;
            chip.gameLogic = table;
            button.Clicked.Wire(chip.OnClicked);
        }
        table.BtnClear = frame.AddRailButton(SKRect.Create(320, 640, 106, 56), "Clear", "Clear", table.ClearBets);
        // Clear spans 320 to 426, so this starts at 431 and leaves a gap of 5. A change of one
        // width has to move the other.
        table.BtnRebet = frame.AddRailButton(SKRect.Create(431, 640, 106, 56), "Rebet", "Rebet", table.Rebet, isOffer: true);
        table.BtnHit = frame.AddRailButton(0, "Hit", "Hit", Does(BJAction.HIT), icon: "add");
        table.BtnStand = frame.AddRailButton(1, "Stand", "Stand", Does(BJAction.STAND), icon: "front_hand");
        table.BtnDouble = frame.AddRailButton(2, "Double", "Double", Does(BJAction.DOUBLEDOWN), sign: "×2");
        table.BtnSplit = frame.AddRailButton(3, "Split", "Split", Does(BJAction.SPLIT), icon: "call_split");
        // A function, not a fixed value, because the balance and the turn change during the round.
        // It affects the look; OnClickedAction does the refusing.
        ButtonFace.Of(table.BtnDouble).IsDimmed = ButtonFace.Of(table.BtnSplit).IsDimmed = () => !table.CanStakeAgain;
        table.BtnDeal = frame.AddMainButton("Deal", "Deal", Does(BJAction.DEAL));
        // Deal and Rebet still react while dimmed, with an alert that asks the player to take the
        // top-up first.
        DimWhileTopUpWaits(table, table.BtnClear, table.BtnRebet, table.BtnDeal);
        frame.Keys.Bind(SharedKey.Enter, "Deal", table.BtnDeal);
        frame.Keys.Bind(SharedKey.C, "Clear", table.BtnClear);
        frame.Keys.Bind(SharedKey.D, "Double", table.BtnDouble);
        frame.Keys.Bind(SharedKey.Delete, "Rebet", table.BtnRebet);

        // Ties a button to its move. OnClickedAction takes a plain number, hence the cast.
        Action Does(BJAction action) => () => table.OnClickedAction((int)action);
    }

    static void DimWhileTopUpWaits(BJGameLogic table, params ReadOnlySpan<Node> buttons)
    {
        foreach (var button in buttons)
            ButtonFace.Of(button).IsDimmed = () => table.IsRefreshChips;
    }

    static void AddWindows(TableFrame frame, BJGameLogic table)
    {
        var history = table.historyPanel = table.Node.Add<BJHistory>(history => history.gameLogic = table);
        // Six columns for the six values that BJHistory.UpdateHistory adds to a row, in the same
        // order: round, hand id, player's cards, dealer's cards, stake and win. Change both
        // together.
        history.rows = frame.AddHistory(history.CloseHistory,
            RowColumn.No, RowColumn.Hand with { Width = 100 }, RowColumn.Result("PLAYER", 210), RowColumn.Result("DEALER", 190),
            RowColumn.Play, RowColumn.Won);
        var rules = table.rulesPanel = table.Node.Add<BJGameRules>(rules => rules.gameLogic = table);
        var limits = $"{BlackjackRules.MinBet} – {BlackjackRules.MaxBet:N0}";
        // The multiples include the stake, so a push returns 1 ×. Most come from BlackjackRules
        // and follow a change there; the push and the words are fixed here.
        RuleLine[] lines =
        [
            new("Blackjack", "Ace and a ten", $"{BlackjackRules.BlackjackReturns} ×", limits),
            new("Win", "A better hand", $"{BlackjackRules.WinReturns} ×", limits),
            new("Push", "Equal totals", "1 ×", limits),
            new("Double", "Any two cards", $"{BlackjackRules.WinReturns} ×", "Same as bet"),
            new("Split", "A pair, once", $"{BlackjackRules.WinReturns} ×", "Same as bet"),
            new("Insurance", "Dealer's blackjack", $"{BlackjackRules.InsuranceReturns} ×", "Half the bet"),
        ];
        // Copied into a new array, so that widening the second column leaves the shared
        // RuleLine.Columns as it is.
        RowColumn[] columns = [.. RuleLine.Columns];
        columns[1] = columns[1] with { Width = 136 };
        rules.window = frame.AddRules(rules.CloseGameRules, Rules, columns, [.. lines.Select(line => line.Cells)]).Window;
    }
}
