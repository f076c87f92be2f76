using System.Globalization;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Roulette;

/// Lays out a roulette table: cloth, wheel, and the furniture that all roulettes have. What its own way of playing adds,
/// a scene of the family adds after.
public sealed class RouletteScene<TTable> where TTable : RouletteTable, new()
{
    RouletteScene(string title, SKColor felt)
    {
        Plan = new ClothPlan(title);
        Frame = new TableFrame(felt, canvas => ClothPrint.Draw(canvas, Plan));
        Table = TableFrame.AddLogic<TTable>();
    }

    public ClothPlan Plan { get; }

    public TableFrame Frame { get; }

    public TTable Table { get; }

    /// secondsOnRim: how long the ball runs before it may fall. chipScale: the table's logic enlarges the chips that it lays.
    public static RouletteScene<TTable> Lay<TSpot, TWheel, TBall, TPocket, TCamera, TResults>(
        string title, SKColor felt, float secondsOnRim, float chipScale = 1)
        where TSpot : RouletteSpot, new()
        where TWheel : WheelTurner, new()
        where TBall : RouletteBall, new()
        where TPocket : RoulettePocket, new()
        where TCamera : RouletteCamera, new()
        where TResults : RouletteResults, new()
    {
        var scene = new RouletteScene<TTable>(title, felt);
        var wheel = WheelStage.Build<TWheel, TBall, TPocket>(scene.Frame.Stage, secondsOnRim);
        scene.AddWheel(wheel, scene.Table.Node.Add<TCamera>());
        scene.AddNumbers();
        scene.AddCloth<TSpot, TResults>(chipScale);
        scene.AddFurniture();
        return scene;
    }

    void AddWheel(WheelStage wheel, RouletteCamera camera)
    {
        Table.wheelPanel = wheel.Panel;
        Table.ballPosition = wheel.Rig.Carrier._ball;
        Table.innerWheel = Table.baseWheel = wheel.Rig.Turner;
        (camera.camPosition, camera.targetPos) = (wheel.CloseEye, wheel.NearPockets);
        (camera.view, camera.screen) = (wheel.CloseView, wheel.CloseScreen);
    }

    void AddCloth<TSpot, TResults>(float chipScale) where TSpot : RouletteSpot, new() where TResults : RouletteResults, new()
    {
        var lights = LitNumbers.Add(Frame.Stage, Plan, Table);
        var cloth = Node.WithRect("BetRegion", Frame.Stage);
        cloth.Tag = "BetRegion";
        cloth.Rect!.Stretch();
        new ClothSpots(Plan, RouletteCloth.European).Build<TSpot>(cloth);

        var templates = Node.WithRect("Templates", Frame.Stage);
        Table.pfChipPlaced = LyingChip.Template(templates, chipScale);
        Table.SpriteChips = [.. ChipSet.Roulette.Values.Select(LyingChip.Paint)];
        var results = Node.WithRect("Results", Frame.Stage);
        results.Add<AudioSource>();
        lights.Results = results.Add<TResults>(results => (results.numParent, results.resultsAnim) = (cloth, FallingPawn.Template(templates)));
        var chips = cloth.Add<ChipMotion>(motion => (motion.Air, motion.Home) = (Frame.Air, Table.balanceLabel.Node));
        chips.StackAt = i => i < Table.allBetsInfo.Count ? Table.allBetsInfo[i].chipsPlaced : null;
        chips.HasLost = cloth.Add<SettledBets>(bets => (bets.Table, bets.Results) = (Table, lights.Results)).HaveLost;
    }

    void AddNumbers()
    {
        Table.balanceLabel = Frame.AddBalance();
        Table.totalBetLabel = Frame.AddTotalBet();
        Table.playerIDLabel = Frame.AddPlayer();
        Table.hid = Frame.AddHand();
    }

    void AddFurniture()
    {
        Table.parentCanvas = Frame.Canvas;
        Table.m_CUICamera = Frame.Camera.Node;
        Table.previousResultsLabel = Frame.AddLastResults();
        Table.otherScript = Frame.AddPictures();
        Table.RefreshButton = Frame.AddTopUp("Refresh", Table.RefreshChips);
        var sign = Frame.AddSign();
        Table.winLabel = sign.Win;
        Frame.Stage.GetInChildren<RouletteResults>(hidden: true)!.resultsLabel = sign.Result;
        sign.TakesBets = () => Table.TakesBets;

        Table.betChips = Frame.AddChips(
            (2, Table.AddChip2), (5, Table.AddChip5), (10, Table.AddChip10), (50, Table.AddChip50),
            (100, Table.AddChip100), (500, Table.AddChip500), (1000, Table.AddChip1k), (3000, Table.AddChip3k));
        Table.clearButton = Frame.AddRailButton(0, "Clear", "Clear", Table.ClearAllBet, icon: "close");
        Table.doubleButton = Frame.AddRailButton(1, "Double", "Double", Table.DoubleBet, sign: "×2");
        Table.rebetButton = Frame.AddRailButton(2, "Rebet", Table is TimedRoulette ? "Replay" : "Rebet", Table.Rebet, icon: "replay", isOffer: true);

        AddWindows();
        Table.alert = Frame.AddAlert();
        Table.tooltip = Frame.AddTip();
    }

    void AddWindows()
    {
        var history = Frame.AddHistory(Table.HideHistory);
        history.KindOf = KindOf;
        (Table.m_lNoLabel, Table.m_lHandIDLabel, Table.m_lBallPosLabel, Table.m_lPlayLabel, Table.m_lWonLabel) =
            (history.No, history.Hand, history.Result, history.Staked, history.Won);
        Table.m_gRulesWindow = Frame.AddRules(Table.HideRules, RouletteRules.Text(RouletteCloth.European, Table is TimedRoulette), RouletteRules.Lines(RouletteCloth.European));
    }

    static ResultKind KindOf(string result) => !int.TryParse(result, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? ResultKind.Green
        : RouletteLayout.IsRed(number) ? ResultKind.Red
        : RouletteLayout.IsBlack(number) ? ResultKind.Black
        : ResultKind.Green;
}
