/*
 * Builds the scene of the single wheel whose ball shows a multiplier. Build creates the wheel
 * first and then hangs the ball on its hub and the glow on its pointer, storing both on the table,
 * where the spin finds them when it settles. The boards, windows, buttons and clock follow, wired
 * to the table's own methods. The helpers below make the ball's frames and the lights that stay
 * dark until they blink.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

static class TargetScene
{
    const string HowItRuns =
        "Bet confirms your bets at once; otherwise they are sent when the ring turns red. A win waits until you press Take Win.";
    const float BallRadius = 55;
    /// <summary>
    /// These steps make up half a turn, each 1/32 of a full one: frame 7 is rolled by 7/32, frame 8
    /// jumps to -8/32, and frame 15 ends at -1/32, one step before frame 0.
    /// </summary>
    const int BallFrames = 16;

    static readonly TargetLook look = new();
    static readonly SKRect betPlace = SKRect.Create(821, 520, 188, 56);

    public static void Build()
    {
        var scene = new WheelScene<SingleChanceTimerLogic2>(look);
        var (frame, table) = (scene.Frame, scene.Table);
        var spin = scene.AddWheel<SingleChanceSpin2, SingleChanceCursorDetection2, SingleChanceResults2>(freeSeconds: 1.5f);
        // The spin picks from these by m_indexBonusResult, so the order counts: 0 is the plain
        // ball, 1 is 2X and 2 is 3X.
        spin.bonusImgs = [Ball("", 0), Ball("2X", 0), Ball("3X", 0)];
        table.ballRollingAnimation = AddBall(scene.Stand.Hub);
        table.cursor = AddArrowGlow(scene.Stand.Pointer);
        table.txtBonus = BonusSeal.Add(frame.Stage.AddPoint("Multiplier", new(504, 176)), table, 30);
        table.txtBonus.HidesAtRest = true;
        scene.AddSpots<SingleChanceBetRegion2>();
        scene.AddStrip(10);
        var rules = NumberRules.Text(table.Board, $"{HowItRuns} {RulesText.Repeating("Prev")}");
        scene.AddWindows("NUMBER", rules, NumberRules.Lines(table.Board));
        table.betButton = AddBetButton(frame.Stage, table.OnClickBet);
        table.RaycastBlocker = scene.AddBlocker("RaycastBlocker", () => table.ShowTakeWinAlert(SingleChanceTimerLogic2.TakeWinHint));
        frame.AddBetButtons(table, "Prev");
        frame.Keys.ListNumbers();
        table.takeWinButton = frame.AddRailButton(3, "Take", "Take Win", table.OnWinTaken, isOffer: true);
        // This is a function, so the button's look follows the wheel's state at the time it is
        // asked.
        ButtonFace.Of(table.takeWinButton).IsDimmed = () => table.bIsWheelRotating;
        frame.AddCornerButtons(table);
        table.leaveTable = frame.AddLeaveButton(table.LevelSelect);
        AddClock(frame, table);
        new Node("GlobalToolTip").Add<GlobalToolTip>(tip => tip._canvas = frame.Canvas);
    }

    /// <summary>
    /// The name carries both the multiplier and the frame, so that no two different balls go by the
    /// same name.
    /// </summary>
    static Sprite Ball(string multiplier, int frame) => Drawings.Get(
        $"target ball {multiplier} {frame}",
        Shapes.Around(0, 0, BallRadius + 18),
        canvas => TargetBall.Draw(canvas, BallRadius, multiplier, RolledAt(frame)));

    /// The ball has a face on either side, so half a turn brings it back: from the centre down, then in from above.
    static float RolledAt(int frame) => (frame < BallFrames / 2 ? frame : frame - BallFrames) / (2f * BallFrames);

    static Animator AddBall(Node hub)
    {
        var frames = Enumerable.Range(0, BallFrames).Select(frame => Ball("", frame)).ToArray();
        Array.ForEach(frames, frame => frame.Texture.PaintLater());
        var ball = hub.AddDrawing("Ball", frames[0]);
        // The remainder keeps the index in range: a share of 0.5 gives frame 8, and a share of
        // exactly 1 gives 16, which wraps to frame 0.
        return ball.Node.Add<Animator>(animator => animator.State(
            SingleChanceGameManager2.BallRolling, 0.5, share => ball.Sprite = frames[(int)(share * BallFrames) % BallFrames], loops: true));
    }

    static BlinkEffect AddArrowGlow(Node hinge)
    {
        // The drawing's origin is the hinge, so this difference is the height at which the arrow
        // ends; the glow starts one arrow length above it.
        var point = look.PointerHinge - TargetLook.ArrowPoint;
        var glow = AddBlinking(hinge, "arrow glow", new SKRect(-44, -56, 44, 90), canvas =>
            canvas.StrokeLine(0, point - TargetLook.ArrowLength, 0, point, ((Ink)Inlay.Glow).Blurred(9), 24));
        // Placed behind the hinge's other drawings, the light shines out around the arrow instead
        // of covering it.
        glow.Node.ToBack();
        return glow;
    }

    static void AddClock(TableFrame frame, SingleChanceTimerLogic2 table)
    {
        table.TimerLabel = frame.AddCountdown();
        table.TimerLabel.ShowsMinutes = true;
        var middle = table.TimerLabel.Node.AddPoint("TimerBg", new(57, 57));
        middle.ToBack();
        // The box reaches 22 beyond the circle's radius of 62, which leaves room for the blurred
        // edge.
        table.timerBg = AddBlinking(middle, "clock glow", Shapes.Around(0, 0, 84), canvas =>
            canvas.FillCircle(0, 0, 62, ((Ink)Palette.Warn.Faded(0.8f)).Blurred(7)));
    }

    /// A light that is off until it blinks.
    static BlinkEffect AddBlinking(Node point, string name, SKRect box, Action<SKCanvas> draw) =>
        point.AddDrawing("Glow", Drawings.Get(name + " off", box, _ => { })).Node
            .Add<BlinkEffect>(blink => blink.m_highlightSprite = Drawings.Get(name, box, draw));

    static Node AddBetButton(Node stage, Action clicked)
    {
        // The place is added before the button and has the same rectangle, so it lies underneath.
        // Its box is 6 larger on each side than that rectangle.
        stage.AddDrawing("BetPlace", Drawings.Get("bet place", betPlace.Inset(-6), new RailPlace(betPlace, "BET", "check", null).Draw));
        var button = SalonButton.Add(stage, "Bet", "Bet", "check", ButtonStyle.Gold);
        button.Rect.At(betPlace.Left, betPlace.Top, betPlace.Width, betPlace.Height);
        button.Clicked.Wire(clicked);
        button.Node.GetInChildren<Label>()!.Size = 22;
        return button.Node;
    }
}
