/*
 * Builds the triple wheel's table, either with rounds that the player starts or with timed ones.
 * Build and BuildTimed both go through Lay, which makes the frame and the table logic and then
 * hangs wheel, past results, coins, bet spots and windows on them. BuildTimed adds the clock, the
 * leave button and the win screen to what Lay returns. Most steps store their part in a field of
 * the table, so the table has to exist first.
 */
using Salon.Client.Art;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.Digits;
using Salon.Rules.WheelTriple;
using SkiaSharp;

namespace Salon.Client.WheelTriple;

static class TripleScene
{
    /// <summary>
    /// The ring names, the rings of TripleWheelPainter and the three spin components in Lay follow
    /// one order, from the outermost ring inwards. Change them together, or a ring turns with
    /// another ring's part.
    /// </summary>
    static readonly RingsLook rings = new("triple", TripleWheelPainter.PaintFrame, TripleWheelPainter.Rings, Enamel.Gold)
    {
        PointerTip = TripleWheelPainter.PointerTip,
        PointerLength = 36,
        FiguresSize = 38,
        Pulses = true,
        RingNames = ["baseWheel1", "baseWheel2", "baseWheel3"],
    };

    /// <summary>
    /// Alerts and the timed table's win messages both appear at the middle of the past results.
    /// </summary>
    static readonly SKPoint messages = new(TriplePlan.Results.MidX, TriplePlan.Results.MidY);

    public static void Build() => Lay<TripleWheelGameLogic>();

    public static void BuildTimed()
    {
        var (frame, table, leave) = Lay<TripleWheelTimerLogic>();
        table.timerController = TimerControllerModule.AddTo(frame.Stage);
        table.LeaveTable = leave;
        table.WinScreen = MessagePlate.Add(frame.Air, messages, messages);
    }

    static (TableFrame Frame, TTable Table, Button Leave) Lay<TTable>() where TTable : TWGameManager, new()
    {
        var frame = new TableFrame(Felts.Onyx, TripleBoards.Print);
        var table = TableFrame.AddLogic<TTable>();
        // The rails come before the coins, whose pocket is the node of the table's balance label.
        var leave = frame.AddRails(table, alert: messages);
        frame.Stage.AddDrawing("Boards", Drawings.Get("triple boards", TriplePlan.Boards, TripleBoards.Draw));
        table.wheelPanel = DigitRings.Add(
            frame.Stage, TriplePlan.Wheel, rings, table,
            ring => ring.Add<TripleWheelOuterSpin>(), ring => ring.Add<TripleWheelInner1Spin>(), ring => ring.Add<TripleWheelInner0Spin>());
        table.PastResults = new(LastResults.Add(frame.Stage).Show);
        table.ResultColor = Enamel.Ruby.Bright;
        table.coins = frame.Air.AddPoint("coinInstantiationPos", TriplePlan.Wheel).Add<CoinFlight>();
        table.coins.Pocket = table.balanceLabel.Node;
        new TripleSpots(frame, table).Lay();
        frame.AddAppLink<TWAndroidAppLink>(442, 104, table.downloadApp);
        AddWindows(frame, table);
        frame.Keys.List(["0 – 9"], "Single");
        // A timed table drops the C and Delete keys from the list of keys.
        if (table.IsTimed)
            frame.Keys.Omit(SharedKey.C, SharedKey.Delete);
        return (frame, table, leave);
    }

    static void AddWindows(TableFrame frame, TWGameManager table) => frame.AddWindows(
        table,
        "The rings show 000 to 999, read from the outside in. Bets on the hidden hundreds count too, " +
        $"on up to {DigitSpots.MaxSpotsStaked:#,0} spots. A random pick replaces the bets on its board.",
        TripleRules.Multiplier,
        table.Board.Line(TripleRules.SingleType, "Single", "the last digit"),
        table.Board.Line(TripleRules.DoubleType, "Double", "the last two"),
        table.Board.Line(TripleRules.TripleType, "Triple", "all three"));
}
