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
        chips.AmountAt = Table.StakeAt;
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
        Table.previousResultsLabel = Frame.AddUnseenLabel("Strip");
        Table.Strip = Frame.AddStrip(new StripPlan(RouletteTable.ResultsInStrip) { HasLanes = true });
        Table.otherScript = Frame.AddPictures();
        Table.RefreshButton = Frame.AddTopUp("Refresh", Table.RefreshChips);
        Table.winLabel = Frame.AddUnseenLabel("Win");
        Table.Sign = Frame.AddSign();
        Table.Sign.TakesBets = () => Table.TakesBets;
        var results = Frame.Stage.GetInChildren<RouletteResults>(hidden: true)!;
        results.resultsLabel = Frame.AddUnseenLabel("Result");
        results.Sign = Table.Sign;

        Table.betChips = Frame.AddChips(
            (2, Table.AddChip2), (5, Table.AddChip5), (10, Table.AddChip10), (50, Table.AddChip50),
            (100, Table.AddChip100), (500, Table.AddChip500), (1000, Table.AddChip1k), (3000, Table.AddChip3k));
        Table.clearButton = Frame.AddRailButton(0, "Clear", "Clear", Table.ClearAllBet, icon: "close");
        Table.doubleButton = Frame.AddRailButton(1, "Double", "Double", Table.DoubleBet, sign: "×2");
        Table.rebetButton = Frame.AddRailButton(2, "Rebet", Table is TimedRoulette ? "Replay" : "Rebet", Table.Rebet, icon: "replay", isOffer: true);

        AddWindows();
        Table.alert = Frame.AddAlert();
        Table.tooltip = Frame.AddTip();
        Table.tooltip.Get<PointerTip>()!.MayShow = () => Table.TakesBets;
    }

    void AddWindows()
    {
        Table.HistoryRows = Frame.AddHistory(
            Table.HideHistory, RowColumn.No, RowColumn.Hand, RowColumn.Result("NUMBER"), RowColumn.Play, RowColumn.Won);
        Table.m_lNoLabel = Frame.AddUnseenLabel("NoColumn");
        Table.m_lHandIDLabel = Frame.AddUnseenLabel("HandColumn");
        Table.m_lBallPosLabel = Frame.AddUnseenLabel("BallColumn");
        Table.m_lPlayLabel = Frame.AddUnseenLabel("PlayColumn");
        Table.m_lWonLabel = Frame.AddUnseenLabel("WonColumn");
        Table.m_gRulesWindow = Frame.AddRules(Table.HideRules, RouletteRules.Text(RouletteCloth.European, Table is TimedRoulette), RouletteRules.Lines(RouletteCloth.European));
    }
}
