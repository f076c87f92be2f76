/*
 * Assembles a playable roulette table in a single call to Lay. The constructor makes the table
 * logic and the frame, and the private steps then build the wheel, labels, cloth and buttons,
 * storing each piece in the fields through which the table logic drives it. The steps share Frame,
 * Table and Lights, and later ones use what earlier ones have set. Button presses go the other
 * way, through table methods that are handed to the frame as handlers.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Lays out a roulette table: the cloth, the wheel, and the furniture that all roulettes share. The scenes of each family
/// then add what their own way of playing needs.
public sealed class RouletteScene<TTable> where TTable : RouletteTable, new()
{
    /// <summary>
    /// Kept for the later steps, which read the pawn's rise, the alert's place, the tip and the
    /// rules from it.
    /// </summary>
    readonly RouletteLook look;

    RouletteScene(RouletteLook look)
    {
        this.look = look;
        // The table comes first because the frame needs the drawing of its kind's print.
        Table = TableFrame.AddLogic<TTable>();
        Frame = new TableFrame(look.Felt, Table.Kind.Print.Draw);
    }

    public TableFrame Frame { get; }

    public TTable Table { get; }

    public WheelStage Wheel { get; private set; } = null!;

    public LitNumbers Lights { get; private set; } = null!;

    /// Holds the spots and the chips on them.
    public Node Cloth { get; private set; } = null!;

    /// <summary>
    /// Can be read only after AddCloth, which sets both Lights and its Results.
    /// </summary>
    public RouletteResults Results => Lights.Results;

    /// <summary>
    /// The order of the steps matters. AddNumbers has to precede AddCloth, which takes the balance
    /// label as the chips' destination, and AddCloth has to precede AddFurniture, which gives the
    /// results their sign. The type parameters choose the components for each family of tables.
    /// </summary>
    public static RouletteScene<TTable> Lay<TSpot, TWheel, TBall, TPocket, TCamera, TResults>(RouletteLook look)
        where TSpot : RouletteSpot, new()
        where TWheel : WheelTurner, new()
        where TBall : RouletteBall, new()
        where TPocket : RoulettePocket, new()
        where TCamera : RouletteCamera, new()
        where TResults : RouletteResults, new()
    {
        var scene = new RouletteScene<TTable>(look);
        scene.Wheel = WheelStage.Build<TWheel, TBall, TPocket>(scene.Frame.Stage, scene.Table.Kind, look.WheelShift);
        scene.AddWheel(scene.Wheel, scene.Table.Node.Add<TCamera>());
        scene.AddNumbers();
        scene.AddCloth<TSpot, TResults>();
        scene.AddFurniture();
        return scene;
    }

    void AddWheel(WheelStage wheel, RouletteCamera camera)
    {
        Table.wheelPanel = wheel.Panel;
        // This is the physical ball below the carrier, not the ivory one that the player sees.
        Table.ballPosition = wheel.Rig.Carrier._ball;
        // One turner serves as both wheels of the table, so whatever the table does to either acts
        // on the same component.
        Table.innerWheel = Table.baseWheel = wheel.Rig.Turner;
        (camera.camPosition, camera.targetPos) = (wheel.CloseEye, wheel.NearPockets);
        (camera.view, camera.screen) = (wheel.CloseView, wheel.CloseScreen);
    }

    void AddCloth<TSpot, TResults>() where TSpot : RouletteSpot, new() where TResults : RouletteResults, new()
    {
        Lights = LitNumbers.Add(Frame.Stage, Table);
        Cloth = Node.WithRect("BetRegion", Frame.Stage);
        Cloth.Tag = "BetRegion";
        Cloth.Rect!.Stretch();
        var numbers = ClothSpots.Build<TSpot>(Cloth, Table.Kind);
        // The regions keep the order in which the spots were built. Each child is expected to
        // carry a RouletteSpot.
        Table.betRegions = [.. numbers.Children.Select(number => number.Get<RouletteSpot>())];

        var templates = Node.WithRect("Templates", Frame.Stage);
        Table.pfChipPlaced = PlacedChip.Template(templates, Table.Kind.PlacedChipScale);
        Table.SpriteChips = [.. ChipSet.Roulette.Values.Select(PlacedChip.Paint)];
        Table.clipSound = Resources.Load<AudioClip>("Table/chip");
        Table.SpinSounds = Resources.Load<AudioClip>("Table/roll");
        var display = Node.WithRect("Results", Frame.Stage);
        display.Add<AudioSource>();
        // Lights reads Results in every late frame, so it has to be set while the scene is being
        // built.
        Lights.Results = display.Add<TResults>(results =>
        {
            results.numParent = numbers;
            results.resultsAnim = AddMarker(templates);
            results.Wheel = Table.Kind.Wheel;
        });
        var chips = Cloth.Add<ChipMotion>(motion => (motion.Air, motion.Home) = (Frame.Air, Table.balanceLabel.Node));
        // Answers null past the last bet, so a caller may ask for an index that no longer exists.
        // The list is read anew at each call.
        chips.StackAt = i => i < Table.allBetsInfo.Count ? Table.allBetsInfo[i].chipsPlaced : null;
        chips.AmountAt = Table.StakeAt;
        chips.HasLost = Cloth.Add<SettledBets>(bets => bets.Table = Table).HaveLost;
    }

    /// <summary>
    /// Builds the marker for the winning number. Only the outer node is switched off, while the
    /// pawn inside stays on, so activating the marker is enough to show the pawn and its plate. The
    /// rise is applied to the pawn, which leaves the marker's own position free for the place on
    /// the cloth.
    /// </summary>
    Node AddMarker(Node templates)
    {
        var marker = Node.WithRect("Marker", templates);
        var pawn = FallingPawn.Template(marker);
        pawn.Rect!.AnchoredPosition = new(0, look.PawnRise);
        pawn.Add<PawnPlate>(plate => plate.Table = Table);
        pawn.Active = true;
        marker.Active = false;
        return marker;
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
        Table.previousResultsLabel = Frame.AddStrip(StripOf(Table.Kind.ResultsInStrip));
        Table.RefreshButton = Frame.AddTopUp("Refresh", Table.RefreshChips);
        // The table and the results share one sign, so either can write to it.
        Table.winLabel = Results.winLabel = Frame.AddSign();
        // A function rather than a value, so the sign gets the invitation that holds when it asks.
        Table.winLabel.Asks = () => Table.Invitation;

        // Each value is paired with its own handler, so a new chip needs both an entry here and a
        // method in the table.
        Table.betChips = Frame.AddChips(
            (2, Table.AddChip2), (5, Table.AddChip5), (10, Table.AddChip10), (50, Table.AddChip50),
            (100, Table.AddChip100), (500, Table.AddChip500), (1000, Table.AddChip1k), (3000, Table.AddChip3k));
        Table.clearButton = Frame.AddRailButton(0, "Clear", "Clear", Table.ClearAllBet, icon: "close");
        Table.doubleButton = Frame.AddRailButton(1, "Double", "Double", Table.DoubleBet, sign: "×2");
        Table.rebetButton = Frame.AddRailButton(2, "Rebet", Table.Texts.RebetWord, Table.Rebet, icon: "replay", isOffer: true);
        // Evaluated whenever the button asks, so it follows the table as betting opens and closes.
        ButtonFace.Of(Table.rebetButton).IsDimmed = () => !Table.TakesBets;
        Frame.Keys.ListClearAndDouble();
        Frame.Keys.Bind(SharedKey.Delete, Table.Texts.RebetWord, Table.rebetButton);

        AddWindows();
        Table.alert = Frame.AddAlert(look.Alert.X, look.Alert.Y, look.AlertWidth);
        // Null for a look without a tip. The next line then assigns nothing, and other users of
        // the field have to allow for null too.
        Table.tooltip = look.HasTip ? Frame.AddTip() : null;
        Table.tooltip?.MayShow = () => Table.TakesBets;
    }

    /// The strip is shorter if it shows fewer results.
    static StripPlan StripOf(int results)
    {
        const float pitch = 31.5f, longest = 15;
        var place = Art.TablePlan.LastResults;
        // Moves only the top edge, by 31.5 for each result fewer than 15, rounded down to a whole
        // number. For 10 results that is 157.5, so 157; for 15 it is 0. More than 15 would move
        // the edge the other way.
        return new(results) { HasLanes = true, Place = place with { Top = place.Top + MathF.Floor((longest - results) * pitch) } };
    }

    void AddWindows()
    {
        Table.history = Frame.AddHistory(
            Table.HideHistory, RowColumn.No, RowColumn.Hand, RowColumn.Result("NUMBER"), RowColumn.Play, RowColumn.Won);
        var (rules, cloth) = (look.Rules, Table.Kind.Cloth);
        // Columns and Lines both give four cells in the same order, so a column added to one needs
        // a cell in the other. Text and lines use the table's own cloth, so the limits shown are
        // those of its spots.
        Table.RulesRows = Frame.AddRules(Table.HideRules, rules.Text(cloth, Table.Texts), rules.Columns, rules.Lines(cloth));
        Table.m_gRulesWindow = Table.RulesRows.Window;
    }
}
