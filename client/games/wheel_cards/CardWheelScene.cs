/*
 * Puts together the scene of a card wheel for either kind of table. Build creates the WheelScene,
 * which makes the table, and then adds wheel, spots, cards, strip, buttons, menu and windows to
 * it. The cards need the straight spots from AddSpots, and each card takes over the light of its
 * spot. The helpers below make the text of the rules, the cards and the menu.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelCards;
using SkiaSharp;

namespace Salon.Client.WheelCards;

static class CardWheelScene
{
    const int StripCells = 12;

    static readonly CourtLook look = new();

    public static void Build<TTable>(float freeSeconds) where TTable : JQKGameManager, new()
    {
        var scene = new WheelScene<TTable>(look);
        var (frame, table) = (scene.Frame, scene.Table);
        scene.AddWheel<JQKSpin, JQKCursorDetection, JQKResults>(freeSeconds);
        scene.AddSeal();
        scene.AddSpots<JQKBetRegion>();
        // Must follow AddSpots, which fills betRegions in order of position. The index in this
        // array is the card's number, and the table later uses it to find the winning card.
        table.Cards = [.. table.betRegions.Select((spot, card) => AddCard(scene.OnBoard, card, spot))];
        scene.AddStrip(StripCells);
        scene.AddAppLink<JQKAndroidAppLink>(592, 532);
        scene.AddWinScreens<JQKWinScreen>("CARD");
        frame.AddBetButtons(table);
        frame.Keys.List(["J", "Q", "K"], "Rank");
        frame.Keys.List(["1 – 4"], "Suit");
        frame.Keys.List(["O", "E"], "Odd, even");
        table.AddDoubleEffects<JQKBlinkEffect>();
        AddMenu(frame, table);
        scene.AddSignPictures();
        scene.AddWindows("CARD", Rules(table),
        [
            Line("Card", "1 card", 0), Line("Rank", "4 cards", CardBoard.FirstRank), Line("Suit", "3 cards", CardBoard.FirstSuit),
            Line("Odd", "6 cards", CardBoard.Odd), Line("Even", "6 cards", CardBoard.Even), .. WheelRulesText.BonusLines,
        ]);
        scene.AddSpinOrClock();
    }

    static string Rules(WheelTable table) => WheelRulesText.Of(
        CardBoard.Board,
        "a card, a rank, a suit, ODD or EVEN. ODD covers the gold cards; EVEN the ivory ones and the joker, but not the jack of clubs",
        WheelRulesText.Rounds(table),
        WheelRulesText.Bonus);

    /// <summary>
    /// Takes the first spot at the position, compared as text. A position that the board lacks
    /// throws here, while the scene is being built.
    /// </summary>
    static RuleLine Line(string bet, string covers, int position) =>
        WheelRulesText.Line(bet, covers, CardBoard.Board.Spots.First(spot => spot.Position == $"{position}"), CardBoard.Cards);

    /// Each card is a separate picture, so that it can rise with its light.
    static Node AddCard(Node board, int card, WheelSpot spot)
    {
        var box = CourtBoard.Card(card);
        // Scaling the node enlarges the card about its own middle. Origin undoes the offset, so
        // that DrawCard can use the board's coordinates: card 0 has its middle at (705, 229) and
        // Origin at (-705, -229).
        var middle = board.AddPoint($"Card{card}", new(box.MidX, box.MidY));
        middle.AddPoint("Origin", new(-box.MidX, -box.MidY)).AddDrawing("Face", Drawings.Get(
            $"court card {card}", SKRectI.Ceiling(box.Inset(-10), outwards: true), canvas => CourtBoard.DrawCard(canvas, card)));
        FieldShade.Add(middle, spot, Shade(box.Size));
        // The light keeps its local coordinates, which now count from Origin, and from here on
        // moves with the card.
        spot.Light!.Node.SetParent(middle.Child("Origin"), keepPlace: false);
        return middle;
    }

    static Sprite Shade(SKSize size)
    {
        var box = Figures.Box(0, 0, size.Width, size.Height);
        // The height is enough to name the picture: the twelve court cards are 106 high and the
        // joker 219.
        return Drawings.Get($"court shade {size.Height}", SKRectI.Ceiling(box.Inset(-2), outwards: true), canvas =>
        {
            using var card = Shapes.Cut(box.Inset(-1), 8);
            canvas.Fill(card, look.Shade!.Value);
        });
    }

    static void AddMenu(TableFrame frame, JQKGameManager table)
    {
        // Has to happen before the table starts, because its OnStart creates the tabs from menu.
        table.menu = frame.AddMenu(table.OpenMenu, table.ShowHistory, table.ShowRules, table.LevelSelect);
        table.Historybutton = table.menu.History.State;
        table.Rulesbutton = table.menu.Rules.State;
    }
}
