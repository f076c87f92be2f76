using Salon.Client.Art;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelDouble;
using SkiaSharp;
using static Salon.Client.WheelDouble.DCAllBets;

namespace Salon.Client.WheelDouble;

static class DoubleScene
{
    static readonly RingsLook rings = new(
        "double", DoubleWheelPainter.PaintFrame, [DoubleWheelPainter.Outer, DoubleWheelPainter.Inner], Enamel.Flame)
    {
        PointerTip = DoubleWheelPainter.PointerTip,
        PointerLength = 44,
        FiguresSize = 54,
    };

    static readonly CellLook
        number = new(new(TextStyle.Display, 21), Enamel.Night, Enamel.Gold, StakedSize: 16, HasPlaques: false),
        andar = new(new(TextStyle.DisplayBlack, 27), Enamel.Pearl, Enamel.Flame, StakedSize: 21, HasPlaques: false),
        bahar = andar with { Ground = Enamel.Amber };

    public static void Build()
    {
        var (frame, _) = Lay<DCGameLogic, DCWheelSpin, DCInnerWheelSpin>();
        frame.Stage.AddPoint("SpinWheel").Add<SpinWheel>(spinner => spinner.prize = [.. Enumerable.Range(0, 10)]);
    }

    public static void BuildTimed()
    {
        var (frame, table) = Lay<DCTimerGameLogic, DCTimerWheelSpin, DCTimerInnerWheelSpin>();
        table.TimerLabel = frame.AddUnseenLabel("Timer");
        AddWinScreen(frame.Stage, table);
    }

    static (TableFrame Frame, TTable Table) Lay<TTable, TOuter, TInner>()
        where TTable : DCGameManager, new() where TOuter : DigitSpin, new() where TInner : DigitSpin, new()
    {
        var frame = new TableFrame(Felts.Sapphire, DoubleBoard.Print);
        var table = TableFrame.AddLogic<TTable>();
        frame.AddRails(table, alert: new(DoublePlan.Slot.X, 146));
        table.panel = WheelSlot.Add(frame.Stage);
        table.ShowLastResults = ResultChart.Add(table.panel.FolloChartPanel).Show;
        table.wheelPanel = DigitRings.Add(
            table.panel.WheelCarrier, default, rings, table, ring => ring.Add<TOuter>(), ring => ring.Add<TInner>());
        table.ResultColor = Enamel.Sapphire.Bright;
        frame.Stage.AddDrawing("Board", Drawings.Get("double board", DoublePlan.Board, DoubleBoard.Draw));
        AddSpots(new CellLayers(frame.Stage), table);
        AddWindows(frame, table);
        return (frame, table);
    }

    static void AddSpots(CellLayers layers, DCGameManager table)
    {
        DigitCell[] numbers =
        [
            .. Enumerable.Range(0, 100).Select(i => layers.AddCell(
                table.Board.Find(DoubleRules.NumberType, $"{i}")!, $"{i:00}", DoublePlan.Numbers.Cell(i), number,
                "StraightResult", $"Straight{i:00}")),
        ];
        layers.AddGridSpots<DCAllBets>(
            DoublePlan.Numbers, numbers, table,
            spot => spot.betType = BetType.STRAIGHT, spot => AsGroup(spot, BetType.STREET), spot => AsGroup(spot, BetType.CORNER));
        for (var i = 0; i < 10; i++)
        {
            AddDigit(BetType.SPLIT, i, DoublePlan.Andar(i), andar, "InnerResult", $"Inner{i}").KeyToDetect = Key.Digit0 + i;
            AddDigit(BetType.LINE, i, DoublePlan.Bahar(i), bahar, "OuterResult", $"{i}").KeyToDetect = Key.Pad0 + i;
        }
        table.Cells = [.. layers.Cells];

        DCAllBets AddDigit(BetType kind, int digit, SKRect place, CellLook look, string tag, string light)
        {
            place = place.Inset(1);
            var cell = layers.AddCell(table.Board.Find((int)kind, $"{digit}")!, $"{digit}", place, look, tag, light);
            var spot = layers.AddSpot<DCAllBets>($"{digit}", place, place, table, [cell]);
            spot.betType = kind;
            return spot;
        }

        static void AsGroup(DCAllBets spot, BetType kind)
        {
            spot.betType = kind;
            spot.isHoverDisable = true;
        }
    }

    /// A plate at the wheel's foot.
    static void AddWinScreen(Node stage, DCTimerGameLogic table)
    {
        var box = Figures.Box(0, 0, 240, 76);
        var plate = stage.AddPoint("WinPlate", DoublePlan.Slot + new SKPoint(0, 212));
        plate.AddDrawing("Plate", Drawings.Get("double win plate", box.Inset(-24), canvas =>
        {
            new Panel(14, 8) { Edge = 1, EdgeWidth = 2, Glow = 0.6f, Gloss = 0.5f }.Draw(canvas, box);
            canvas.Text("YOU WON", 0, -22, Words.Caption with { Tracking = 3 }, Palette.Gold300);
        }));
        table.LblWinScreen = plate.AddGoldText("LblWinScreen", new TextStyle(TextStyle.Display, 38, 1));
        table.LblWinScreen.Rect.At(box.Left, -12, box.Width, 44);
        table.WinScreen = stage.AddFading("WinScreen", plate);
    }

    static void AddWindows(TableFrame frame, DCGameManager table) => frame.AddWindows(
        table,
        "The outer ring brings the tens (bahar), the inner one the units (andar). " +
        "The keys 0 to 9 bet on andar, those of the keypad on bahar." + (table.IsTimed ? " C clears, Delete bets again." : ""),
        DoubleRules.Multiplier,
        table.Board.Line(DoubleRules.BaharType, "Bahar", "the outer digit"),
        table.Board.Line(DoubleRules.AndarType, "Andar", "the inner digit"),
        table.Board.Line(DoubleRules.NumberType, "Number", "both digits"));
}
