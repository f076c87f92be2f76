/*
 * Builds the three neighbour roulette scenes: on demand, mini timer and timer. Each method lays a
 * RouletteScene with its own set of component types, adds the racetrack to it and then the
 * controls of its way of playing. The timer scene also gets plaques on the track, the flat wheel
 * and a glow for the result. Look gives all three the same help text and alert position.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.RouletteNeighbours;

static class NeighbourScenes
{
    const string Track = "On the track, click a number to bet on it and on two neighbours on each side, or a name to bet on every " +
        "number in its part of the wheel. These are bets on single numbers; take them back on the cloth.";

    /// <summary>
    /// Starts with a space because Look appends it directly to Track.
    /// </summary>
    const string Holding = " Hold the button to place more chips.";

    static readonly SKColor slate = Palette.Hex(0x35495C);

    public static void BuildOnDemand()
    {
        var scene = RouletteScene<NERGameLogic>.Lay<
            NERAllBets, NERBaseRotation, NERBallSpeedManager, NERBallCollisionForce,
            NERCloseCam, NERShowResults>(Look(slate, RouletteRules.Autoplay));
        var (frame, table) = (scene.Frame, scene.Table);
        Racetrack.Add<NERAllBets>(scene.Lights, scene.Cloth);
        scene.AddSpinning();
        scene.AddAutoplay();
        scene.AddDoubleEffects();
        ReplayBeckon.Add(table.rebetButton);
        // The buttons are found by their place and name in the autoplay group, so this has to
        // follow AddAutoplay, and renaming "Fewer" or "More" there breaks it.
        var autoplay = table.m_Toggle!.Node.Parent!;
        table.autoSpinMinusBtn = autoplay.Child("Fewer")!.Get<Button>()!;
        table.autoSpinPlusBtn = autoplay.Child("More")!.Get<Button>()!;
        table.StopButton = frame.AddMainButton("Stop", "Stop", table.stopautoplay);
        // Stop is placed on top of Spin, whose dark face stays visible.
        autoplay.Parent!.Child("StopDark")!.Active = false;
        frame.AddAppLink<NERAndroidAppLink>(table);
    }

    public static void BuildMiniTimer()
    {
        var scene = RouletteScene<NERGameLogicMiniTimer>.Lay<
            NERAllBetsMiniTimer, NERBaseRotationMiniTimer, NERBallSpeedManagerMiniTimer, NERBallCollisionForceMiniTimer,
            NERCloseCamMiniTimer, NERShowResultsMiniTimer>(Look(NeighbourPosters.Plum, RouletteRules.Timed));
        var table = scene.Table;
        Racetrack.Add<NERAllBetsMiniTimer>(scene.Lights, scene.Cloth);
        scene.AddClock(hasMenu: false);
        // Both buttons share one test, which reads TakesBets whenever it is called and not just
        // once here.
        ButtonFace.Of(table.clearButton).IsDimmed = ButtonFace.Of(table.doubleButton).IsDimmed = () => !table.TakesBets;
        scene.Frame.AddAppLink<NERMiniTimerAndroid>(table);
    }

    public static void BuildTimer()
    {
        // FlatWheelStage casts this scene's ball carrier to NERBallSpeedManagerTimer, so that type
        // can't be swapped here alone.
        var scene = RouletteScene<NERGameLogicTimer>.Lay<
            NERAllBetsTimer, NERBaseRotationTimer, NERBallSpeedManagerTimer, NERBallCollisionForceTimer,
            NERCloseCamTimer, NERShowResultsTimer>(Look(Felts.Ruby, RouletteRules.Timed with { Besides = Holding }));
        var (frame, table) = (scene.Frame, scene.Table);
        var cells = Racetrack.Add<NERAllBetsTimer>(scene.Lights, scene.Cloth);
        // The parent of a cell is the track's node, which therefore carries the region.
        table.NeighbourbetTable = cells[0].Node.Parent!.Add<NeighboursTableBetRegion>();
        // The cells come in order from 0, so a plaque's index is its number: plaque 17 belongs to
        // number 17. The other two scenes add no plaques, and their figures stay in place.
        table.NeighbourbetTable.betRegions.Add(new BetClass(BetType.STRAIGHT, "Straight", cells.ConvertAll(cell => cell.AddPlaque())));
        FlatWheelStage.Add(scene);
        table.ResultLabelField = frame.Air.AddPainted("ResultLabelField", Painted.Get("result glow", NeighboursCloth.PaintGlow));
        var glow = NeighboursCloth.GlowBox;
        // Uses the same box as the painting, 340 wide and 12 high, so that the picture isn't
        // stretched.
        table.ResultLabelField.Rect.At(glow.Left, glow.Top, glow.Width, glow.Height);
        scene.AddClock(hasMenu: true);
        frame.AddAppLink<NERTimerAndroid>(table);
    }

    /// The alert doesn't cover the track.
    static RouletteLook Look(SKColor felt, RouletteRules rules) =>
        new(felt, rules with { Besides = Track + rules.Besides }) { Alert = new(311, 146) };
}
