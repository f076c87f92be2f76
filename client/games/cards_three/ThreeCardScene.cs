/*
 * Builds the three-card table and connects it to ZuzuZerizGameLogic. Build creates the logic
 * first, then fills its fields with the labels, pictures, felt and controls made here. AddRails
 * holds what the list of tables needs too, and AddPot adds the dealer's pack and the pot. The
 * seats are found later by their tags, through SeatRing.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.CardsThree;
using SkiaSharp;
using static Salon.Client.CardsThree.ThreeCardsPrint;
using static Salon.Rules.CardsThree.ThreeCardAction;

namespace Salon.Client.CardsThree;

public static class ThreeCardScene
{
    /// <summary>
    /// Takes the seconds from ThreeCardRules, as does the fuse in SeatDeck.ShowTurn, so the text
    /// and the burning line agree.
    /// </summary>
    static readonly string rulesText =
        "A practice table: no chips are won or lost, and every card that is turned over is the ten of clubs.\n\n"
        + "With two or more players, each pays the boot and gets three cards. Then they take turns until one is left, or until "
        + $"one of the last two asks for a show.\n\nAfter {ThreeCardRules.TurnSeconds} seconds without a move, your hand is packed.";

    public static void Build()
    {
        var frame = new TableFrame(Felts.Bronze, Draw);
        var table = TableFrame.AddLogic<ZuzuZerizGameLogic>();
        var sign = AddRails(frame, table);
        AddPot(frame.Stage, table);
        table.otherScript = new Node("Pictures");
        // One face is enough, as every card that is turned over is the ten of clubs. Face and back
        // are made at the width of the widest seat's cards.
        table.otherScript.Add<BingoAtlas>(atlas => atlas.Textures =
            [CardSprites.Of(PlayingCard.Parse(SeatDeck.Face), SeatDeck.WidestCard), CardSprites.Back(SeatDeck.WidestCard, SeatDeck.Back)]);
        table.felt = frame.Stage.AddLayer("Table");
        // SeatRing uses a deck's index in its tag search as the seat number, so the seats are
        // added in order and ahead of the dealer's deck.
        for (var seat = 0; seat < Seats.Length; seat++)
            SeatDeck.Add(frame.Stage, $"Deck{seat}", default).PlaceAt(seat);
        // Occupies the red shell until the house has assigned a seat.
        var own = SeatDeck.Add(frame.Stage, "Own", Seats[OwnShell].Foot);
        // Replaces the tag set by SeatDeck.Add. This keeps the deck out of the numbered seats and
        // lets SeatRing find it and hide it in TurnTo.
        own.Node.Tag = "CardPlayer";
        own.ShowName("You");
        SeatDeck.Add(frame.Stage, SeatDeck.DealersName, DealerDeck);
        // The captions and the handlers' names differ: Pack calls sendFoldRequest, Blind
        // sendPlayRequest, Side show sendDoubleRequest, Show sendClearRequest and Call
        // sendDealRequest. TurnControls gets the buttons by action, so the keys must match the
        // captions.
        var buttons = new Dictionary<ThreeCardAction, Node>
        {
            [PACK] = frame.AddRailButton(0, "Pack", "Pack", table.sendFoldRequest, icon: "close"),
            [BLIND] = frame.AddRailButton(1, "Blind", "Blind", table.sendPlayRequest, icon: "visibility_off"),
            [SLIDESHOW] = frame.AddRailButton(2, "SideShow", "Side show", table.sendDoubleRequest),
            [SHOW] = frame.AddRailButton(3, "Show", "Show", table.sendClearRequest, icon: "visibility"),
            [CALL] = frame.AddMainButton("Call", "Call", table.sendDealRequest),
        };
        table.controls = new TurnControls(sign, buttons);
        frame.Keys.Bind(SharedKey.Enter, "Call", buttons[CALL]);
    }

    /// Adds what the table and the list have in common. Returns the sign.
    internal static TableSign AddRails(TableFrame frame, CardTable table)
    {
        // These fields belong to CardTable, which is why the game and the lobby can both be passed
        // in.
        table.balanceLabel = frame.AddBalance();
        table.playerIDLabel = frame.AddPlayer();
        table.alert = frame.AddAlert(overBoard: false);
        // Declared before the window exists, because the rules button is added first. The lambdas
        // capture the variable and read it when clicked, by which time it is set.
        Node? rules = null;
        frame.AddRulesButton(() => rules!.Active = true);
        frame.AddLeaveButton(table.LevelSelect);
        rules = frame.AddRules(() => rules!.Active = false, rulesText, [new("ACTION", 110) { Ink = Words.ButtonInk }, new("MEANS", 240)],
        [
            ["Blind", "Stay in for the lowest bet"], ["Call", "Stay in for the full bet"], ["Pack", "Give up your hand"],
            ["Side show", "Pass the turn on"], ["Show", "End the hand"],
        ]).Window;
        // The window starts hidden and the rules button shows it.
        rules.Active = false;

        var name = frame.AddRailPlace("TableName", TablePlan.ChipTray);
        name.AddGoldText("Title", new TextStyle(TextStyle.Display, 24, 7), "THREE CARDS").Rect.At(0, 8, TablePlan.ChipTray.Width, 36);
        name.AddWords("Note", Words.Caption, Words.QuietInk, "PRACTICE TABLE · NO CHIPS ARE WON OR LOST")
            .Rect.At(0, 44, TablePlan.ChipTray.Width, 18);
        return frame.AddSign();
    }

    static void AddPot(Node stage, ZuzuZerizGameLogic table)
    {
        // The three backs lie at -1, 0 and 1 steps from the dealer's centre, the same places that
        // SeatDeck.PlaceOf gives for the dealer's cards.
        for (var i = -1; i <= 1; i++)
            stage.AddThing("Pack of cards", CardSprites.Back(DealerCardWidth), DealerDeck + new SKPoint(i * DealerCardStep, 0));
        stage.AddWords("PotCaption", Words.Caption with { Tracking = 3 }, Words.IconInk, "POT").Rect.At(Pot.X - 50, Pot.Y - 44, 100, 20);
        // RollingNumber sits on the text's own node, so the rectangle set below through it is that
        // of the text.
        table.betText = stage.AddGoldText("BetText", new TextStyle(TextStyle.Display, 36, 1)).Node.Add<RollingNumber>();
        table.betText.WhileEmpty = "0";
        table.betText.Rect.At(Pot.X - 70, Pot.Y - 32, 140, 44);
    }
}
