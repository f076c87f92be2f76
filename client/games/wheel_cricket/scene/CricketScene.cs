/*
 * Builds the whole scene of the cricket wheel, in a plain and a timed form. Both entries call
 * Build, which differs only in the table and selector types, the free seconds and a phrase in the
 * rules. Build adds wheel, ball, scoreboard, spots, strip, buttons, windows, teams and win
 * screens, and stores on the table the parts that it drives. Later steps read what earlier ones
 * set up, so the order matters. The list of multipliers feeds the scoreboard, the seals, the rules
 * and the bonus screen.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelCricket;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

static class CricketScene
{
    const int StripCells = 8;

    /// <summary>
    /// The one source of the multipliers, in the order of the pay table. The scoreboard takes a
    /// copy, because its own order gets shuffled.
    /// </summary>
    static readonly int[] multipliers = [.. CricketBoard.Pays.Bonus.Values];

    /// <summary>
    /// The phrase completes the sentence "You can change the team …" in the rules, so it has to
    /// agree with what KCTeamSelector allows. The same goes for the timed form.
    /// </summary>
    public static void BuildPlain() => Build<KCLogic, KCTeamSelector>(freeSeconds: 3, "while there are no bets on the table");

    public static void BuildTimed() => Build<KCTimerLogic, KCTeamSelectorTimer>(freeSeconds: 1.5f, "once you have placed a chip");

    /// <summary>
    /// The type parameters need a public constructor without arguments, since the scene creates the
    /// components itself.
    /// </summary>
    static void Build<TTable, TSelector>(float freeSeconds, string whenTeamsChange)
        where TTable : KCGameManager, new() where TSelector : TeamSelector, new()
    {
        // The wheel starts in Velmora's look, the same team that TeamView takes as home.
        var scene = new WheelScene<TTable>(new CricketLook(Teams.Velmora));
        var (frame, table) = (scene.Frame, scene.Table);
        scene.AddWheel<KCSpin, KCCursorDetection, KCResults>(freeSeconds);
        table.centreBallAnimator = AddBall(scene.Stand.Hub);
        table.multipliers = AddScoreboard(frame.Stage);
        scene.AddSpots<KCBetRegion>();
        scene.AddStrip(StripCells, CricketTablets.Cell.Height);
        frame.AddBetButtons(table);
        frame.Keys.List(["0 – 9"], "Player");
        frame.Keys.List(["T"], "Ten");
        frame.Keys.List(["O", "E"], "Odd, even");
        scene.AddAppLink<KCAndroidAppLink>();
        frame.AddCornerButtons(table);
        frame.AddLeaveButton(table.LevelSelect);
        // The face of a seal reads like 3X, but its sprite is named by the bare number, 3.
        table.otherScript!.Get<BingoAtlas>()!.Textures.AddRange(multipliers.Select(value =>
            BonusSeal.SpriteOf($"{value}X", WinPanelPainter.SealRadius).Named($"{value}")));
        AddWindows(scene, whenTeamsChange);
        // TeamView reads the table's betRegions, otherScript and history and the wheel's stand
        // while it is built, so it comes after the steps that add the wheel, the spots and the
        // strip.
        TeamView.Add<TSelector>(frame.Stage, scene.OnBoard, scene.Stand, table);
        AddWinScreens(scene);
        scene.AddSpinOrClock();
    }

    /// <summary>
    /// Both screens have the same type, but only the bonus screen gets a state for each multiplier.
    /// </summary>
    static void AddWinScreens<TTable>(WheelScene<TTable> scene) where TTable : KCGameManager, new()
    {
        scene.Table.winScreen = scene.AddWinScreen<KCWinScreen>("winScreen", "PLAYER");
        var bonusScreen = scene.AddWinScreen<KCWinScreen>("bonusScreen", "PLAYER");
        bonusScreen.AddStates(multipliers);
        scene.Table.bonusWinScreen = bonusScreen;
    }

    static void AddWindows<TTable>(WheelScene<TTable> scene, string whenTeamsChange) where TTable : KCGameManager, new()
    {
        var text = WheelRulesText.Of(CricketBoard.Board, "a player, ODD or EVEN. EVEN doesn't cover player 0",
            WheelRulesText.Rounds(scene.Table),
            $"The scoreboard multiplies every win. You can change the team {whenTeamsChange}; this clears the history.");
        // The rows for player, odd and even take their pay from the board's spots; spot 0 stands
        // for all single players. The rows for multipliers turn a chance into a percentage without
        // decimals, so 0.25 reads "25% of spins".
        scene.AddWindows("PLAYER", text,
        [
            Line("Player", "1 player", 0),
            Line("Odd", "1, 3, 5, 7, 9", CricketBoard.Odd),
            Line("Even", "2, 4, 6, 8, 10", CricketBoard.Even),
            .. multipliers.Select(value =>
                new RuleLine($"Score {value}X", $"{100 * CricketBoard.Pays.Bonus.ChanceOf(value):0}% of spins", $"{value} ×", "")),
        ]);

        static RuleLine Line(string bet, string covers, int position) =>
            WheelRulesText.Line(bet, covers, CricketBoard.Board.Spots[position], CricketBoard.Players, plain: 1);
    }

    /// The seam turns twice a second against the wheel; the light doesn't move.
    static Animator AddBall(Node hub)
    {
        // The seam's angle in degrees when the ball is still.
        const float AtRest = 32;
        var box = Shapes.Around(0, 0, CricketBall.Radius + 2);
        // Three layers, of which only the middle one turns: leather below, seam, then light on
        // top. One box for all three keeps them on the same centre.
        hub.AddDrawing("Leather", Drawings.Get("cricket leather", box, CricketBall.DrawLeather));
        var seam = hub.AddDrawing("Seam", Drawings.Get("cricket seam", box, canvas => CricketBall.DrawSeam(canvas, stitched: true))).Node;
        hub.AddDrawing("Light", Drawings.Get("cricket ball light", box, CricketBall.DrawLight));
        // Holds the last angle of the spin, so that Idle can start from where the seam is and not
        // jump.
        var turned = AtRest;
        seam.TurnClockwise(turned);
        // The spin goes from 32 down to -328, which looks the same as 32, so the loop has no seam
        // of its own. Idle eases from the last angle on to -328: stopped at -148, it turns 180
        // degrees further the same way. Idle doesn't write to turned, as its formula needs a fixed
        // start.
        return seam.Add<Animator>(ball => ball
            .State("CentreBallAnimation", 0.5, share => seam.TurnClockwise(turned = AtRest - 360 * share), loops: true)
            .State("Idle", 0.6, share => seam.TurnClockwise(turned + (AtRest - 360 - turned) * Ease.OutCubic.At(share))));
    }

    static MultiplierSlots AddScoreboard(Node stage)
    {
        var board = stage.AddPoint("Scoreboard");
        board.AddDrawing("Board", Drawings.Get("scoreboard", Scoreboard.Box.Inset(-24), Scoreboard.Draw));
        return board.Add<MultiplierSlots>(slots =>
        {
            // A copy, so that shuffling the plates leaves the shared list in order for the rules
            // and the other scene.
            slots.m_UsedMultipliers = [.. multipliers];
            // Index 0 is the plain plate and 1 the marked one. Inks follows the same order.
            slots.m_SelectionSprite = [Plate(marked: false), Plate(marked: true)];
            slots.Inks = [Words.ValueInk, Words.GoldInk];
            // One plate for each multiplier. The plates are 56 apart from x 155, so the fifth ends
            // at 404, just before the dividing line at 414; a sixth would cross it.
            slots.m_Multipliers = [.. multipliers.Select((_, index) => AddSlot(index))];
            slots.multiplierText = board.AddGoldText("Multiplier", new TextStyle(TextStyle.Extra, 26));
            slots.multiplierText.Rect.At(Scoreboard.Value.X - 48, Scoreboard.Value.Y - 18, 96, 36);
        });

        Node AddSlot(int index)
        {
            var plate = board.AddPoint($"SlotPlace{index}", Scoreboard.Slot(index)).AddDrawing($"Slot{index}", Plate(marked: false)).Node;
            plate.AddWords("Value", new TextStyle(TextStyle.Extra, 27), Words.ValueInk).Rect.Stretch(top: 2);
            return plate;
        }

        // The box leaves 20 free on every side of the 50 by 44 plate, room for the glow of a
        // marked one.
        static Sprite Plate(bool marked) =>
            Drawings.Get($"scoreboard plate {marked}", new SKRect(-45, -42, 45, 42), canvas => Scoreboard.DrawSlot(canvas, marked));
    }
}
