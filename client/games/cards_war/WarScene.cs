/*
 * Builds the table's scene and connects its parts. Build puts the application, model, controller
 * and view on one node, then the Add methods create the controls, store them in the fields of the
 * view, model and application, and wire clicks to the controller or the view. The stage is filled
 * in a fixed order: spots and piles, emblem, cards, then the rail over them. The places come from
 * WarPrint, so that the controls lie on the printed felt.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;
using static Salon.Client.CardsWar.WarPrint;
using static Salon.Rules.CardsWar.WarRules;

namespace Salon.Client.CardsWar;

public static class WarScene
{
    /// <summary>
    /// Shared by the chip sprites and the piles, so that the pictures fit the stacks.
    /// </summary>
    const float ChipRadius = 25;

    /// <summary>
    /// The number of decks and the terms of war are written out here, while the figures in
    /// AddWindows come from WarRules. A change of the rules has to be carried into this text by
    /// hand.
    /// </summary>
    const string Rules = "Choose a chip, then click Play. You and the dealer get one card each, from six decks; the higher one "
        + "wins. Aces are high.\n\n"
        + "On a tie, fold or go to war: you bet the same again, and both get a new card. Leaving at a tie folds. "
        + "Payouts include the stakes; those of war and fold are multiples of your play.\n\n"
        + "After a round, Rebet places the same bets again.";

    public static void Build()
    {
        var frame = new TableFrame(Felts.Ruby, Draw);
        // The logic comes before the controls, because the Add methods hand the controller's and
        // the view's methods to the buttons.
        var app = TableFrame.AddLogic<CasinoWarApplication>();
        app.playerModel = app.Node.Add<CasinoWarPlayerModel>();
        app.controller = app.Node.Add<CasinoWarController>();
        app.view = app.Node.Add<CasinoWarView>();
        app.view.pack = CardPack.AddManager(CardWidth, Chips.Values.Select(value => ChipPile.SpriteOf(value, ChipRadius)));
        AddSpots(frame.Stage, app);
        app.view.WarAnim = WarEmblem.Add(frame.Stage);
        app.view.cardsParent = frame.Stage.AddLayer("Cards");
        frame.Stage.AddRailOver();
        app.view.chipsParent = frame.Air;
        AddUpperRail(frame, app);
        AddLowerRail(frame, app.controller, app.view);
        AddWindows(frame, app.view);
    }

    static void AddSpots(Node stage, CasinoWarApplication app)
    {
        var view = app.view;
        SKRect play = Shapes.Around(Play.X, Play.Y, PlayRadius), tie = Shapes.Around(Tie.X, Tie.Y, SideRadius);
        view.BetRegionBtn = stage.AddSpotButton("PlaySpot", play);
        view.BetRegionBtn.Clicked.Wire(app.controller.PlaceChips);
        view.TieRegionBtn = stage.AddSpotButton("TieSpot", tie);
        view.TieRegionBtn.Clicked.Wire(app.controller.PlaceTieBet);
        SpotGlow.Add(view.BetRegionBtn, stage.AddThing("Glow", SpotGlow.Ring(PlayRadius), Play));
        SpotGlow.Add(view.TieRegionBtn, stage.AddThing("Glow", SpotGlow.Ring(SideRadius), Tie));
        // The covers have the same bounds as the buttons and are added after them. While active,
        // they take the clicks on the spots and answer with the rebet notice.
        view.BetRaycaster = stage.AddCover("BetRaycaster", play, view.BetRayCastClicked);
        view.TieRaycaster = stage.AddCover("TieRaycaster", tie, view.BetRayCastClicked);
        app.playerModel.BetRegion = AddPile("PlayChips", Play);
        app.playerModel.TieRegion = AddPile("TieChips", Tie);
        // The war spot has no button: its chips appear when the view shows the war bet.
        app.playerModel.WarRegion = AddPile("WarChips", War);

        ChipPile AddPile(string name, SKPoint spot)
        {
            // The pile stands 16 below the middle of its spot, where WarPrint.DrawSpot prints the
            // chip seat. Both offsets must change together.
            var pile = ChipPile.Add(stage, name, spot + new SKPoint(0, 16), ChipRadius);
            // Sprites are looked up by the chip's value as text, so a value of 100 asks for "100".
            pile.SpriteChips = value => SpriteManager.Instance!.GetSpriteOfName($"{value}")!;
            pile.Side = 0;
            pile.TallestStack = 3;
            return pile;
        }
    }

    static void AddUpperRail(TableFrame frame, CasinoWarApplication app)
    {
        var view = app.view;
        app.balanceLabel = frame.AddBalance();
        app.playerIDLabel = frame.AddPlayer();
        app.alert = frame.AddAlert(1072, 492);
        view.playLabel = frame.AddTotalBet();
        view.winLabel = frame.AddSign();
        view.handLabel = frame.AddHand();
        view.handLabel.Rich = false;
        view.historyBtn = frame.AddHistoryButton(view.DisplayHistoryPanel);
        view.rulesBtn = frame.AddRulesButton(view.DisplayRulesPanel);
        view.closeBtn = frame.AddLeaveButton(app.controller.Close);
        view.menu = frame.AddMenu(app.controller.OpenMenu, view.DisplayHistoryPanel, view.DisplayRulesPanel, app.controller.Close);
        // The tabs stay hidden until OpenButtonTabsInMenu activates them. This must follow
        // AddMenu, as historyButton is read from the menu.
        view.historyButton.Parent!.Active = false;
    }

    static void AddLowerRail(TableFrame frame, CasinoWarController controller, CasinoWarView view)
    {
        var chips = frame.AddChips(Chips.Values, controller.SelectChips);
        // Added in a second pass, since marking one chip needs the complete row.
        foreach (var chosen in chips)
            chosen.Clicked.Add(() => ChipRow.Mark(chips, chosen));
        view.clearButton = frame.AddRailButton(0, "Clear", "Clear", controller.ClearPressed, icon: "close");
        view.doubleButton = frame.AddRailButton(1, "Double", "Double", controller.DoubleBtnPressed, sign: "×2");
        // A function and not a value, so that dimming follows CanDouble as the bets change.
        ButtonFace.Of(view.doubleButton).IsDimmed = () => !controller.CanDouble;
        view.rebetButton = frame.AddRailButton(2, "Rebet", "Rebet", controller.Rebet, icon: "replay", isOffer: true);
        view.foldButton = frame.AddRailButton(3, "Fold", "Fold", controller.FoldPressed, icon: "flag");
        view.dealButton = frame.AddMainButton("Deal", "Deal", controller.DealPressed);
        view.warButton = frame.AddMainButton("War", "War", controller.WarPressed);
        // Deal and War share a position. While neither can be pressed, it shows DEAL.
        view.warButton.Parent!.Parent!.Child("WarDark")!.Active = false;
        // One key can serve both buttons, because ProcessAfteDealSequence hides Deal before a tie
        // can offer War.
        frame.Keys.Bind(SharedKey.Enter, "Deal, or war", view.dealButton, view.warButton);
        frame.Keys.Bind(SharedKey.C, "Clear", view.clearButton);
        frame.Keys.Bind(SharedKey.D, "Double", view.doubleButton);
        frame.Keys.Bind(SharedKey.Delete, "Rebet", view.rebetButton);
    }

    static void AddWindows(TableFrame frame, CasinoWarView view)
    {
        var rows = frame.AddHistory(view.CloseHistoryPanel, SetContent.Columns);
        // The history component gets the rows it will fill, and their window becomes the panel
        // that the view opens and closes.
        view.Node.Add<SetHistoryContent>(history => history.contentParent = rows);
        view.historyPanel = rows.Window;
        var limits = $"{MinBet} – {MaxBet:N0}";
        // The factors include the stake, while the felt prints them less 1: a return of 2 reads "2
        // ×" here and "PAYS 1 TO 1" there.
        view.rulesPanel = frame.AddRules(view.CloseRulesPanel, Rules,
            new RuleLine("Play", "Higher card", $"{WinReturns} ×", limits),
            new RuleLine("Tie", "Equal cards", $"{TieBetReturns} ×", $"{MinBet} – {MaxTieBet:N0}"),
            new RuleLine("War", "Higher card", $"{WonWarReturns} ×", "Same as play"),
            new RuleLine("War", "Equal again", $"{TiedWarReturns} ×", "Same as play"),
            new RuleLine("Fold", "On a tie", $"{FoldReturns} ×", ""));
    }
}
