/*
 * Builds the scenes of four roulette tables. Each build method chooses a look, meaning cloth,
 * payouts and measures, and has RouletteScene lay the table with that game's own logic types. The
 * extras come afterwards, because they hang on the scene's stage, lights and table. BuildTakeWin
 * adds the most: it hands the logic the nodes and buttons that it shows, hides or asks, and wires
 * their clicks back to the logic. The private helpers build the parts around the timed tables:
 * rules video, pointer blockers and result panel.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Client.Video;
using Salon.Engine;

namespace Salon.Client.RouletteSpecial;

static class SpecialScenes
{
    const string Taking = "A win waits until you take it, even if you leave. Bet OK confirms your bets early.";

    public static void BuildAmerican()
    {
        var look = new RouletteLook(DoubleZeroCloth.Fir, PayoutPanel.Of(RouletteRules.Autoplay)) { AlertWidth = 560 };
        var scene = RouletteScene<CRGameLogic>
            .Lay<CRAllBets, CRBaseRotation, CRBallSpeedManager, CRBallCollisionForce, CRCloseCam, CRShowResults>(look);
        // The returned diamond is dropped here, as it stays at rest on this table; BuildTakeWin
        // passes it on to TurningDiamond.
        DoubleZeroStage.Add(scene.Lights.Node, scene.Table.Kind);
        scene.AddSpinning();
        scene.AddAutoplay();
        scene.Frame.AddAppLink<CRAndroidAppLink>(scene.Table);
    }

    public static void BuildTwelve()
    {
        var look = new RouletteLook(TwelveCloth.Felt, PayoutPanel.Of(RouletteRules.OnDemand))
        {
            WheelShift = 14,
            PawnRise = 14,
            HasTip = false,
        };
        var scene = RouletteScene<Roulette12GameLogic>.Lay<
            Roulette12AllBets, Roulette12BaseRotation, Roulette12BallSpeedManager, Roulette12BallCollisionForce,
            Roulette12CloseCam, Roulette12ShowResults>(look);
        TwinklingStars.Add(scene.Frame.Stage);
        scene.AddSpinning();
    }

    public static void BuildTimer()
    {
        var look = new RouletteLook(DoubleZeroCloth.Indigo, PayoutPanel.Of(RouletteRules.Timed)) { AlertWidth = 560, HasTip = false };
        var scene = RouletteScene<SpAmGameLogicTimer>.Lay<
            SpAmAllBetsTimer, SpAmBaseRotationTimer, SpAmBallSpeedManagerTimer, SpAmBallCollisionForceTimer,
            SpAmCloseCamTimer, SpAmShowResultsTimer>(look);
        DoubleZeroStage.Add(scene.Lights.Node, scene.Table.Kind);
        scene.Table.closeCamManager = AddResultPanel(scene.Frame.Stage);
        scene.AddClock(hasMenu: false);
        AddRulesVideo(scene.Table);
    }

    public static void BuildTakeWin()
    {
        // The with expression makes a changed copy, so RouletteRules.Timed stays as BuildTimer
        // needs it.
        var rules = PayoutPanel.Of(RouletteRules.Timed with { Besides = Taking });
        var look = new RouletteLook(DoubleZeroCloth.Petrol, rules) { Alert = new(1002, 146), AlertWidth = 492, HasTip = false };
        var scene = RouletteScene<SpAmGameLogicTimer2>.Lay<
            SpAmAllBetsTimer2, SpAmBaseRotationTimer2, SpAmBallSpeedManagerTimer2, SpAmBallCollisionForceTimer2,
            SpAmCloseCamTimer2, SpAmShowResultsTimer2>(look);
        var (frame, table) = (scene.Frame, scene.Table);
        table.DiamondAnim = TurningDiamond.Add(DoubleZeroStage.Add(scene.Lights.Node, table.Kind));
        table.RaycastBlockerWhenWheelRotating = AddBlocker(frame.Stage, "RaycastBlockerWhenWheelRotating");
        table.RaycastBlocker = AddBlocker(frame.Stage, "RaycastBlocker");
        // This blocker is also an invisible button: a click on the blocked cloth reaches
        // MayChangeBets. The blocker for the turning wheel has no button and just keeps the
        // pointer off.
        var reminder = table.RaycastBlocker.Add<Button>(button => button.Transition = Transition.None);
        reminder.Navigation.Automatic = false;
        reminder.Clicked.Wire(() => table.MayChangeBets());
        // isDimmed is a function, not a value, because the wheel's state changes long after the
        // scene is built. The same goes for the double button below.
        table.takeWinButton = TakeWinPlate.Add(frame, table.OnWinTaken, table.balanceLabel.Node, isDimmed: () => table.isWheelRotating);
        ButtonFace.Of(table.doubleButton).IsDimmed = () => !table.TakesBets;
        table.betOkButton = frame.AddRailButton(3, "BetOk", "Bet OK", table.OnClickBet, icon: "check");
        frame.Canvas.Node.Add<GlobalToolTip>(tip => tip._canvas = frame.Canvas);
        scene.AddClock(hasMenu: false);
        AddRulesVideo(table);
    }

    static void AddRulesVideo(TimedAmericanRoulette table)
    {
        // Without a video screen the rules simply get no video button, and the table's
        // GlobalRawImage isn't set here.
        if (VideoScreen.Add() is not { } player)
            return;
        player.spmLogic = table;
        table.GlobalRawImage = player.videoRenderScreen.Node;
        // The button goes on the window around the payout rows, so the rules must already exist:
        // call this after the scene is laid.
        var rules = table.RulesRows!.Window.Parent!.Get<TableWindow>()!;
        VideoScreen.AddButton(rules.Panel, 24, 30).Clicked.Wire(player.startRuleVideo);
    }

    /// Adds an area that keeps the pointer off the cloth.
    static Node AddBlocker(Node stage, string name)
    {
        var blocker = Node.WithRect(name, stage);
        blocker.Rect!.At(ClothPlan.Left, ClothPlan.Top, ClothPlan.Right - ClothPlan.Left, ClothPlan.Bottom - ClothPlan.Top);
        blocker.Add<HitArea>();
        return blocker;
    }

    static CloseCamera AddResultPanel(Node stage)
    {
        var (picture, isOn) = CloseUp.Add(stage, "ResultPanel", glass => glass.AddPainted("currentImage", PocketOf(0)), secondsOut: 0.2);
        var figure = picture.Node.AddWords("ResultText", new TextStyle("Oswald-SemiBold", 36), Color.White);
        figure.Wraps = false;
        // The box is 60 wide and starts 30 left of the radius, so the figure is centred across the
        // pocket's picture.
        figure.Rect.At(PocketPainter.Radius - 30, 16, 60, 56);
        // The panel sits on the parent, not on the node that it switches. Hiding the picture
        // therefore doesn't disable the panel, which listens for the result's colour only while
        // enabled.
        return isOn.Parent!.Add<CloseCamera>(panel =>
        {
            panel.wheelImage = isOn;
            panel.currentImage = picture;
            panel.imageTochange = PocketOf;
            panel.resultText = figure;
        });

        // The name includes the number, so that different pockets don't share one picture.
        static Sprite PocketOf(int number) =>
            Painted.Get($"pocket {number}", density => PocketPainter.Paint(DoubleZeroCloth.Wheel, number, density));
    }
}
