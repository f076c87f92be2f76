using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using static Salon.Client.Bingo.BingoPlan;
using static Salon.Rules.Bingo.BingoRules;

namespace Salon.Client.Bingo;

static class BingoScene
{
    public static void Build()
    {
        var frame = new TableFrame(Felts.Sapphire, BingoCabinetPainter.Print);
        var table = TableFrame.AddLogic<BingoGameLogic>();
        table.Node.Name = "BingoGameLogic";
        table.balanceLabel = frame.AddBalance();
        table.totalBetLabel = frame.AddTotalBet();
        table.playerIDLabel = frame.AddPlayer();
        table.handidtext = frame.AddHand();
        table.winLabel = frame.AddSign();
        table.winLabel.ClosedWords = "EYES DOWN";
        table.alert = frame.AddAlert(822, 146);
        table.otherScript = frame.AddPictures();
        table.otherScript.Add<CardsAtlas>(atlas => atlas.cardSprites = [.. CardSprites.Faces(DoubleUpCard.Width), DoubleUpCard.Back]);
        table.RefreshButton = frame.AddTopUp("Refresh", table.RefreshChips);

        AddCaller(frame.Stage, table);
        AddTickets(frame.Stage, table);
        AddButtons(frame, table);
        AddWindows(frame, table);
    }

    static void AddCaller(Node stage, BingoGameLogic table)
    {
        var cabinet = stage.AddPainted("Cabinet", Painted.Get("bingo cabinet", BingoCabinetPainter.Paint));
        cabinet.Rect.At(Cabinet);
        table.bingBell = cabinet.Node.Add<AudioSource>(bell => bell.Loop = true);
        table.stars = new JackpotStars(stage);
        table.Card = new DoubleUpCard(stage);

        var pot = stage.AddGoldText("JackpotAmount", new TextStyle(TextStyle.Display, 36, 1));
        pot.Rect.At(Figures.Box(ArchX, ArchY - 25, 136, 52));
        (pot.BestFit, pot.BestFitMin, pot.BestFitMax) = (true, 16, 36);
        table.DoubleLable = pot.Node.Add<RollingNumber>(number => (number.WhileEmpty, number.Form) = ("–", "0.00"));

        var figures = new TextStyle(TextStyle.Extra, 32);
        var strips = Letters.Select((letter, i) => SlotScript.Add(stage, $"{letter}", Drum(i), StopsAfter(i), figures)).ToList();
        var words = new TextStyle(TextStyle.Display, 18, 7);
        var bonus = SlotScript.Add(stage, SlotScript.Normal, Bonus, StopsAfter(Side - 1), words, Words.CaptionInk);
        bonus.bonusHighLText = stage.AddPainted("bonus_HighlightTxt", Painted.Get("bingo bonus", BingoCabinetPainter.PaintBonus));
        bonus.bonusHighLText.Rect.At(Bonus);
        bonus.BonusLanded.Wire(bonus.bonusHighLText.Node.Add<playBonusTextAnim>().onPlay);
        table.otherScript!.Add<ResultPlaneAnimation>(plane => plane.Slot = [.. strips, bonus]);
    }

    static void AddTickets(Node stage, BingoGameLogic table)
    {
        var keys = table.Node.Add<BingoKeys>(keys => keys.table = table);
        Action[] taps =
        [
            table.BetOnTableOne, table.BetOnTableTwo, table.BetOnTableThree,
            table.BetOnTableFour, table.BetOnTableFive, table.BetOnTableSix,
        ];
        table.m_gTicket = new([.. taps.Select((tap, index) => BingoTicket.Add(stage, index, table, keys, tap))]);
    }

    static void AddButtons(TableFrame frame, BingoGameLogic table)
    {
        frame.AddRailPlace("Odds", OddsPlate).AddPainted("Plate", Painted.Get("bingo odds", BingoTicketPainter.PaintOdds)).Rect.Stretch();
        table.clearButton = frame.AddRailButton(TablePlan.RailPlace(-1), "Clear", "Clear", table.ClearAllBets, icon: "close");
        table.choices = new ChoiceButtons(
            frame.AddRailButton(0, "Small", "Small", table.SmallMoney, icon: "south"),
            frame.AddRailButton(1, "Big", "Big", table.BigMoney, icon: "north"),
            frame.AddRailButton(2, "Take", "Take", table.TakeMoney, icon: "check"),
            frame.AddRailButton(3, "Jackpot", "Jackpot", table.TakeJackpot));
        table.startButton = frame.AddMainButton("Start", "Play", table.SendSpinDetails);
    }

    static void AddWindows(TableFrame frame, BingoGameLogic table)
    {
        frame.AddHistoryButton(table.ShowHistory);
        frame.AddRulesButton(table.ShowRules);
        table.leaveButton = frame.AddLeaveButton(table.LevelSelect);
        frame.AddAppLink<BingoAndroidAppLink>(16, 84, table.downloadApp);
        table.history = new BingoHistory(frame.AddHistory(table.HideHistory, BingoHistory.Columns));

        var text = $"Click a ticket to bet {FirstBet}, and again for 1 more; right-click to take 1 off. "
            + "You can also type an amount, with a minus to take it off. "
            + $"You can bet up to {TableMax:N0} in total.\n\nEach letter draws one of its numbers, or none one time in {BlankOneIn}. "
            + "Marks side by side in a row pay on that ticket's bet.\n\nTake a win, or stake it on the next card as often as you dare. "
            + "A 7 always loses. You can't leave while a win is waiting.\n\n"
            + "Your stars and your pot are kept between visits. They appear after the first draw.";
        frame.Keys.List(SharedKey.Enter, "Play");
        frame.Keys.List(SharedKey.C, "Clear");
        frame.Keys.List(["1 – 6"], "Bet");
        frame.Keys.List(["S"], "Small");
        frame.Keys.List(["B"], "Big");
        frame.Keys.List(["Delete"], "Take");
        RowColumn[] columns = [new("WIN", 100) { Ink = Words.ButtonInk }, new("WHEN", 236), new("PAYS", 72, Anchor.MiddleRight)];
        RowCell[][] lines =
        [
            .. Enumerable.Range(3, 3).Select(marks => (RowCell[])[$"{marks} in a row", $"{marks} marks side by side", $"×{Pays(marks)}"]),
            ["Bonus", $"1 draw in {BonusOneIn}; it lights a star", $"wins ×{BonusTimes}"],
            ["Jackpot", $"The {Stars}th star", "your pot"],
            ["Your pot", $"{PotShare * 100:0}% of all you bet here", ""],
            ["Small", "The card is an ace to a 6", "win ×2"],
            ["Big", "The card is an 8 to a king", "win ×2"],
        ];
        table.m_gRulesWindow = frame.AddRules(table.HideRules, text, columns, lines).Window;
        table.m_gRulesWindow.Name = "BingoRules";
    }
}
