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

    public static void BuildPlain()
    {
        var scene = Build<JQKLogic>(freeSeconds: 3, WheelRulesText.Spinning);
        scene.Frame.AddSpinning(scene.Table);
    }

    public static void BuildTimed()
    {
        var scene = Build<JQKTimerLogic>(freeSeconds: 0.7f, WheelRulesText.Clock);
        scene.Table.ring = scene.Frame.AddCountdown();
        scene.Table.timerController = TimerControllerModule.AddTo(scene.Frame.Stage);
    }

    static WheelScene<TTable> Build<TTable>(float freeSeconds, string howRoundsGo) where TTable : JQKGameManager, new()
    {
        var scene = new WheelScene<TTable>(look);
        var (frame, table) = (scene.Frame, scene.Table);
        scene.AddWheel<JQKSpin, JQKCursorDetection, JQKResults>(freeSeconds);
        scene.AddSeal();
        scene.AddSpots<JQKBetRegion>();
        table.Cards = [.. table.betRegions.Select((spot, card) => AddCard(scene.OnBoard, card, spot.Light!))];
        scene.AddStrip<JQKHistoryResult>(StripCells);
        scene.AddAppLink<JQKAndroidAppLink>(592, 532);
        scene.AddWinScreens<JQKWinScreen>();
        frame.AddBetButtons(table);
        table.AddDoubleEffects<JQKBlinkEffect>();
        AddMenu(frame, table);
        scene.AddSignPictures();
        var text = WheelRulesText.Of(CardBoard.Board, "a card, a rank, a suit, ODD or EVEN",
            $"{howRoundsGo} {WheelRulesText.Repeating("Rebet")} {WheelRulesText.ButtonKeys}", WheelRulesText.Bonus,
            "ODD covers the gold cards; EVEN the ivory ones and the joker, but not the jack of clubs.");
        scene.AddWindows("CARD", text,
            Line("Card", "1 card", 0), Line("Rank", "4 cards", CardBoard.FirstRank), Line("Suit", "3 cards", CardBoard.FirstSuit),
            Line("Odd", "6 cards", CardBoard.Odd), Line("Even", "6 cards", CardBoard.Even));
        return scene;
    }

    static RuleLine Line(string bet, string covers, int position) =>
        WheelRulesText.Line(bet, covers, CardBoard.Board.Spots.First(spot => spot.Position == $"{position}"), CardBoard.Cards);

    /// Each card is a picture of its own, so that it can rise with its light.
    static Node AddCard(Node board, int card, SpotLight light)
    {
        var box = CourtBoard.Card(card);
        var middle = board.AddPoint($"Card{card}", new(box.MidX, box.MidY));
        middle.AddPoint("Origin", new(-box.MidX, -box.MidY)).AddDrawing("Face", Drawings.Get(
            $"court card {card}", SKRectI.Ceiling(box.Inset(-10), outwards: true), canvas => CourtBoard.DrawCard(canvas, card)));
        light.Node.SetParent(middle.Child("Origin"), keepPlace: false);
        return middle;
    }

    static void AddMenu(TableFrame frame, JQKGameManager table)
    {
        table.menu = frame.AddMenu(table.OpenMenu, table.ShowHistory, table.ShowRules, table.LevelSelect);
        table.Historybutton = table.menu.History.State;
        table.Rulesbutton = table.menu.Rules.State;
    }
}
