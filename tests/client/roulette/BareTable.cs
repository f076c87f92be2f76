/*
 * Registers the three roulette scenes in a reduced form, with the logic components on plain nodes,
 * labels and buttons. Each scene's builder calls Build with its own family of seven component
 * types, then adds what only that kind of table has, through Furnish for the two timed ones. Build
 * must come first because it sets the static canvas on which Thing, and through it Key, Hidden and
 * Words, hang their nodes. Tests find nodes by the names given here, so renaming one breaks
 * lookups such as Find.ByName("Balance").
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Rules;

namespace Salon.Client.Tests.Roulette;

/// The tables with all that their logic needs, and nothing to look at.
static class BareTable
{
    /// <summary>
    /// Replaced by each Build, so it points to the canvas of the scene built last. Before the first
    /// Build it is null.
    /// </summary>
    static Node canvas = null!;

    public static void Register()
    {
        // Whatever name is asked for in these folders, a tiny clip is made on the spot, so no
        // sound file has to exist.
        foreach (var folder in new[] { "Table", "AudioClips", "ModernUI/Audio" })
            Resources.RegisterFolder(folder, name => new AudioClip(name, () => [new AudioTake([0], [0])]));
        Scenes.Register("ERoulette", () =>
        {
            var table = Build<ERGameLogic, ERAllBets, ERBaseRotation, ERBallSpeedManager, ERBallCollisionForce, ERCloseCam, ERShowResults>();
            // The handlers belong to the finished table, so these buttons can only be made once
            // Build has returned it.
            table.spinButton = Key("Spin", table.sendBetsInfo).Node;
            Key("Leave", table.LevelSelect);
            Key("More", table.autoSpinPlus);
            table.autospinvalue = Words("AutospinValue");
            table.paidAmt = Words("Paid");
            Thing("Toggle").Add<Toggle>();
        });
        // Build runs as the argument, so canvas is set before Furnish adds to it.
        Scenes.Register("ERouletteTimer", () => Furnish(
            Build<ERGameLogicTimer, ERAllBetsTimer, ERBaseRotationTimer, ERBallSpeedManagerTimer, ERBallCollisionForceTimer, ERCloseCamTimer, ERShowResultsTimer>()));
        Scenes.Register("ERouletteMiniTimer", () => Furnish(
            Build<ERGameLogicMiniTimer, ERAllBetsMiniTimer, ERBaseRotationMiniTimer, ERBallSpeedManagerMiniTimer, ERBallCollisionForceMiniTimer, ERCloseCamMiniTimer, ERShowResultsMiniTimer>()));
    }

    /// <summary>
    /// Works on the shared base TimedRoulette, so both timed families are fitted out alike.
    /// </summary>
    static void Furnish(TimedRoulette table)
    {
        table.TimerLabel = Words("Timer");
        table.ButtonLeave = Key("Leave", table.LevelSelect);
        table.ButtonMenu = Key("Menu", table.OpenMenu);
        table.historybtn = Key("HistoryTab", table.ShowHistory).Node;
        table.rulesbtn = Key("RulesTab", table.ShowRules).Node;
        table.closebtn = Key("CloseTab", table.LevelSelect).Node;
        table.raycastMenu = Thing("ClickBlocker");
        Thing("pink_circle").Add<Picture>();
    }

    static TTable Build<TTable, TSpot, TWheel, TBall, TPocket, TCamera, TResults>()
        where TTable : RouletteTable, new()
        where TSpot : RouletteSpot, new()
        where TWheel : WheelTurner, new()
        where TBall : RouletteBall, new()
        where TPocket : RoulettePocket, new()
        where TCamera : RouletteCamera, new()
        where TResults : RouletteResults, new()
    {
        canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        var stage = canvas.Add<Canvas>();
        var cloth = Node.WithRect("BetRegion", canvas);
        cloth.Tag = "BetRegion";
        cloth.Rect!.Stretch();
        // The spots go under the cloth, the same node that the results component receives below as
        // numParent.
        new ClothSpots(new ClothPlan("KIVO 36"), RouletteCloth.European).Build<TSpot>(cloth);
        var wheel = BuildWheel<TWheel, TBall, TPocket>();

        var logic = new Node("GameLogic") { Tag = "GameController" };
        logic.Add<TCamera>(camera =>
        {
            camera.camPosition = new Node("CloseCamera") { Position = new(0, 1, 1) };
            camera.targetPos = wheel.Turner.Node;
        });
        logic.Add<AudioSource>();
        Thing("Results").Add<TResults>(results =>
        {
            results.numParent = cloth;
            results.resultsAnim = Hidden("Marker");
            results.resultsLabel = Words("Result");
        });
        // The table isn't there yet when this button is made, so the handler looks it up at the
        // click.
        Key("HistoryWindow", () => Find.ByType<TTable>()!.closeWindows());
        Thing("AlertBox");
        Words("AlertMsg");
        // The table comes last because its set-up uses the wheel rig and the canvas made above.
        // Its handlers can be wired directly, as the new table is handed in.
        return logic.Add<TTable>(table =>
        {
            table.ballPosition = wheel.Carrier._ball;
            // Both fields hold the same turner, so whatever turns one turns the other.
            table.innerWheel = table.baseWheel = wheel.Turner;
            table.parentCanvas = stage;
            table.balanceLabel = Words("Balance");
            table.totalBetLabel = Words("Total");
            table.winLabel = Words("Win");
            table.hid = Words("Hand");
            table.playerIDLabel = Words("Player");
            table.previousResultsLabel = Words("Strip");
            table.alert = Words("AlertTitle");
            table.m_lBallPosLabel = Words("BallColumn");
            table.m_lPlayLabel = Words("PlayColumn");
            table.m_lWonLabel = Words("WonColumn");
            table.m_lNoLabel = Words("NoColumn");
            table.m_lHandIDLabel = Words("HandColumn");
            table.clearButton = Key("Clear", table.ClearAllBet).Node;
            table.doubleButton = Key("Double", table.DoubleBet).Node;
            table.rebetButton = Key("Rebet", table.Rebet).Node;
            table.RefreshButton = Key("Refresh", table.RefreshChips).Node;
            table.ButtonHistory = Key("History", table.ShowHistory);
            table.ButtonRules = Key("Rules", table.ShowRules);
            // The window is itself a button: pressing it closes the windows, as with HistoryWindow
            // above.
            table.m_gRulesWindow = Key("RulesWindow", table.closeWindows).Node;
            table.tooltip = Words("Tooltip").Node;
            table.pfChipPlaced = Hidden("Chip");
            Action[] choices =
            [
                table.AddChip2, table.AddChip5, table.AddChip10, table.AddChip50,
                table.AddChip100, table.AddChip500, table.AddChip1k, table.AddChip3k,
            ];
            // The handlers run parallel to ChipSet.Roulette.Values: handler i is named after value
            // i, so both must keep the same order. Values needs at least eight entries, or the
            // index fails.
            table.betChips = [.. choices.Select((choose, i) => Key($"{ChipSet.Roulette.Values[i]}-Chip", choose))];
            table.SpriteChips = [.. ChipSet.Roulette.Values.Select(value => new Sprite(Texture.White, name: $"{value}"))];
        });
    }

    /// <summary>
    /// Needs no canvas, so a wheel can be built without a table. Rotor and ball hang under one
    /// root, and the returned rig gives Build the Turner and Carrier it passes on.
    /// </summary>
    public static WheelRig BuildWheel<TWheel, TBall, TPocket>()
        where TWheel : WheelTurner, new()
        where TBall : RouletteBall, new()
        where TPocket : RoulettePocket, new()
    {
        var root = new Node("Wheel");
        _ = new Node("Object004", root);
        return WheelRig.Build<TWheel, TBall, TPocket>(
            WheelPlan.European, root, new Node("Rotor", root), new Node("Ball", root), secondsOnRim: 1.5f);
    }

    static Node Thing(string name) => Node.WithRect(name, canvas);

    static Button Key(string name, Action action)
    {
        var button = Thing(name).Add<Button>();
        button.Clicked.Wire(action);
        return button;
    }

    /// <summary>
    /// The node starts inactive; showing it, or a copy of it, is left to the component that
    /// receives it.
    /// </summary>
    static Node Hidden(string name)
    {
        var node = Thing(name);
        node.Add<Picture>();
        node.Active = false;
        return node;
    }

    static Label Words(string name) => Thing(name).Add<Label>();
}
