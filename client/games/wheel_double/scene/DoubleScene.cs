/*
 * Assembles the two double tables: Build the one that the player spins, BuildTimed the one that
 * runs by the clock. Both go through Lay, whose type arguments choose the logic and the spin of
 * each ring, and then add their own extra, a test spinner or a win plate. Lay connects the logic
 * to the slot, chart and rings before AddSpots creates the cells and the betting spots over them.
 * Cells are looked up in table.Board by type and name, so both must match the rules.
 */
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
        RingNames = ["baseWheel", "baseInnerWheel"],
    };

    /// <summary>
    /// Static fields are set in the order written, so andar has to stay ahead of bahar, which
    /// copies it.
    /// </summary>
    static readonly CellLook
        number = new(new(TextStyle.Display, 21), Enamel.Night, Enamel.Gold, StakedSize: 16, HasPlaques: false) { BlinkSeconds = 0.5 },
        andar = new(new(TextStyle.DisplayBlack, 27), Enamel.Pearl, Enamel.Flame, StakedSize: 21, HasPlaques: false),
        bahar = andar with { Ground = Enamel.Amber };

    static readonly SKPoint messages = new(DoublePlan.Slot.X, 146);

    public static void Build()
    {
        var (frame, _) = Lay<DCGameLogic, DCWheelSpin, DCInnerWheelSpin>();
        // The list must not be empty, because the spinner divides 360 by its count: ten prizes
        // give steps of 36 degrees.
        frame.Stage.AddPoint("SpinWheel").Add<SpinWheel>(spinner => spinner.prize = [.. Enumerable.Range(0, 10)]);
    }

    public static void BuildTimed()
    {
        var (frame, table) = Lay<DCTimerGameLogic, DCTimerWheelSpin, DCTimerInnerWheelSpin>();
        // Limits appear at (280, 146), in the same place as alerts, and wins at (280, 558), below
        // the wheel.
        table.WinScreen = MessagePlate.Add(frame.Air, limits: messages, win: DoublePlan.Slot + new SKPoint(0, 212));
    }

    static (TableFrame Frame, TTable Table) Lay<TTable, TOuter, TInner>()
        where TTable : DCGameManager, new() where TOuter : DigitSpin, new() where TInner : DigitSpin, new()
    {
        var frame = new TableFrame(Felts.Sapphire, DoubleBoard.Print);
        var table = TableFrame.AddLogic<TTable>();
        frame.AddRails(table, alert: messages);
        // The slot has to exist first, since the chart and the rings are both placed inside it.
        table.panel = WheelSlot.Add(frame.Stage);
        table.PastResults = new(ResultChart.Add(table.panel.FolloChartPanel).Show);
        // The outer ring comes first here, as in the look's rings and names and in the digits that
        // ReadDigits returns. A different order in one of them would mix up tens and units.
        table.wheelPanel = DigitRings.Add(
            table.panel.WheelCarrier, default, rings, table, ring => ring.Add<TOuter>(), ring => ring.Add<TInner>());
        table.ResultColor = Enamel.Sapphire.Bright;
        frame.Stage.AddDrawing("Board", Drawings.Get("double board", DoublePlan.Board, DoubleBoard.Draw));
        AddSpots(new CellLayers(frame.Stage), table);
        frame.AddAppLink<DCAndroidAppLink>(16, 84, table.downloadApp);
        AddWindows(frame, table);
        frame.Keys.List(["0 – 9"], "Andar");
        frame.Keys.List(["Keypad 0 – 9"], "Bahar");
        return (frame, table);
    }

    static void AddSpots(CellLayers layers, DCGameManager table)
    {
        // Number 5 is "5" in the rules, but "05" on its cell and "Straight05" as its light. The
        // array index is the number itself.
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
            // Adding i relies on Key listing the ten digits in a row, for the main keys and for
            // the keypad.
            AddDigit(BetType.SPLIT, i, DoublePlan.Andar(i), andar, "InnerResult", $"Inner{i}").KeyToDetect = Key.Digit0 + i;
            AddDigit(BetType.LINE, i, DoublePlan.Bahar(i), bahar, "OuterResult", $"{i}").KeyToDetect = Key.Pad0 + i;
        }
        // Waits until the loop is done, when the layers hold the andar and bahar cells as well as
        // the numbers.
        table.Numbers = new DigitBoard(layers.Cells);
        table.chipAmounts = layers.Amounts;

        DCAllBets AddDigit(BetType kind, int digit, SKRect place, CellLook look, string tag, string light)
        {
            place = place.Inset(1);
            // The enum's value serves as the rules' spot type, 2 for SPLIT and 5 for LINE, so
            // reordering BetType would break this lookup.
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

    static void AddWindows(TableFrame frame, DCGameManager table) => frame.AddWindows(
        table,
        "The outer ring shows the tens (bahar), the inner one the units (andar).",
        DoubleRules.Multiplier,
        table.Board.Line(DoubleRules.BaharType, "Bahar", "the outer digit"),
        table.Board.Line(DoubleRules.AndarType, "Andar", "the inner digit"),
        table.Board.Line(DoubleRules.NumberType, "Number", "both digits"));
}
