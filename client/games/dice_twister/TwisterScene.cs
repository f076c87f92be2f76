/*
 * Builds the two dice twister tables: felt, dish, regions, chips, limits, messages and rules.
 * BuildPlain and BuildTimed each add their own game logic and pass it to the constructor, which
 * creates the board and connects it with the logic and the scene. Afterwards the plain table gets
 * a play button, and the timed one a timer. The positions of the bets come from TwisterPlan and
 * their pictures from TwisterPrint.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.DiceTwister;

sealed class TwisterScene
{
    static readonly DishPlan dishPlan = new(TwisterPlan.EyeX, TwisterPlan.EyeY - 4, TwisterPlan.DishRadius, DieEdge: 45);

    readonly TableFrame frame = new(Felts.Emerald, TwisterPrint.Draw);
    readonly RegionTable table;
    readonly RegionScene<DiceTwisterElements, UiElement> scene;

    TwisterScene(BetRegionGameLogic table, string howToPlay)
    {
        this.table = table;
        table.Node.Add<UiView>();
        var board = table.Node.Add<TwisterBoard>(board => board.Table = table);
        // The game logic casts Board to TwisterBoard, so it must be this one.
        table.Board = board;
        scene = new(frame, table, "Replay");

        var glow = DiceDish.AddGlow(frame.Stage, dishPlan);
        var dish = AddDish();
        board.Dice = dish.AddDice<DiceRollScript>(4, 2, 6);
        // AddRegions returns the layer that holds the regions, on which the chips are then set up.
        scene.AddChips<BetRegionChipScript>(TwisterRules.Chips, AddRegions(dish));
        board.PreviousResultsLabel =
            frame.AddStrip(new StripPlan(TwisterBoard.ThrowsKept) { Place = TwisterPlan.Results, Caption = "LAST EIGHT" });
        AddLimits(board);
        frame.AddAppLink<DiceTwisterAndroidAppLink>(950, 550, table.downloadApp);
        scene.AddMessages(glow, alertX: TwisterPlan.EyeX, alertY: 146);
        scene.AddHistory(RowColumn.Result("DICE", 110));
        // These lines show the rules' default payouts until the house sends limits or payouts,
        // when the board refills them.
        scene.AddRules(Rules(howToPlay), $"{GameRules.Stake} PAYS", board.RuleLines());
        table.parentCanvas = frame.Canvas;
        table.tooltip = frame.AddTip();
    }

    public static void BuildPlain()
    {
        var table = TableFrame.AddLogic<DiceTwisterGameLogic>();
        table.TimerValue = 0;
        var scene = new TwisterScene(table, DiceRulesText.Play).scene;
        scene.AddPlayButton();
        scene.AddBlinks();
    }

    public static void BuildTimed()
    {
        var table = TableFrame.AddLogic<DiceTwisterTimerGameLogic>();
        table.timer = new TwisterScene(table, DiceRulesText.Clock).scene.AddTimer<TimerScript>();
    }

    static string Rules(string howToPlay) =>
        "Choose a chip, then click a face, a total of the three dice, its range, or even and odd.\n\n" +
        $"{howToPlay}\n\n{RulesText.Repeating("Replay")} {RulesText.TakingBack}\n\n" +
        $"The list shows what a bet of {GameRules.Stake} pays, including the bet itself.";

    DiceDish AddDish()
    {
        var dish = DiceDish.Add(frame.Stage, dishPlan, Painted.Get("twister dish", TwisterPrint.PaintDish));
        var slanted = dish.Bowl.AddLayer("Slanted");
        // The flattening sits on the parent and the turning on the rim, so the rim turns within
        // the slanted plane. With both on one node, the ellipse itself would spin.
        slanted.LocalScale = new(1, DishPainter.Squash, 1);
        var rim = slanted.AddPainted("Rim", Painted.Get("twister rim", TwisterPrint.PaintRim));
        rim.Rect.Stretch();
        rim.Node.Add<TurningRim>(turning => turning.Dish = dish);
        return dish;
    }

    /// <summary>
    /// Creates for each spot a region, its light and its payout label, in separate layers.
    /// </summary>
    Node AddRegions(DiceDish dish)
    {
        var (lights, odds, regions) = (frame.Stage.AddLayer("Lights"), frame.Stage.AddLayer("Odds"), frame.Stage.AddLayer("BetRegion"));
        regions.Tag = "straightbets";
        foreach (var spot in TwisterPlan.All())
        {
            var bounds = TwisterPrint.BoundsOf(spot);
            // The node's name is the spot's position, which the region passes on as its bet's
            // name. Positions repeat between kinds of bet, so betType is needed to tell face 1
            // from the mid range.
            var region = regions.AddSpot($"{spot.Position}", bounds, spot.Seat, TwisterPrint.Shape(spot))
                .Add<DiceTwisterBetRegion>(region => region.betType = (DiceTwisterBetRegion.BetType)spot.Bet);
            // Kind and position together keep the names of the lit pictures distinct.
            var lit = Painted.Get($"twister lit {spot.Bet} {spot.Position}", density => TwisterPrint.PaintLit(spot, density));
            var light = lights.AddLight(region, table, bounds, lit);
            var isTotal = spot.Bet == TwisterBet.Total;
            // Only totals get the chase: two laps through their positions, driven by the progress
            // of the dice.
            if (isTotal)
                light.Passing = () => SpotLight.Chase(dish.Progress, laps: 2, spot.Position, TwisterRules.Payouts.Totals.Length);
            region.LblPayout = odds.AddWords("Pays", new TextStyle(TextStyle.Strong, isTotal ? 12 : 13), Palette.Gold50.ToColor());
            region.LblPayout.Wraps = false;
            // Centres a box of 80 by 18 on the pay point, hence the offsets of 40 and 9.
            region.LblPayout.Rect.At(spot.Pay.X - 40, spot.Pay.Y - 9, 80, 18);
        }
        return regions;
    }

    /// <summary>
    /// Needs scene to exist already, because each value is registered there under its element name.
    /// </summary>
    void AddLimits(TwisterBoard board)
    {
        var place = frame.AddRailPlace("Limits", TablePlan.RailPlace(3));
        AddLimit(DiceTwisterElements.Lbl_MinBet, "MIN PLAY", top: 7, () => table.MinBetLimit);
        AddLimit(DiceTwisterElements.Lbl_MaxBet, "MAX PLAY", top: 29, () => table.MaxBetLimit);

        void AddLimit(DiceTwisterElements element, string caption, float top, Func<double> limit)
        {
            place.AddWords("Caption", new TextStyle(TextStyle.Strong, 12, 1), Words.CaptionInk, caption, Anchor.MiddleLeft)
                .Rect.At(4, top, 80, 20);
            var value = place.AddWords("Limit", Words.Value, Words.ValueInk, "", Anchor.MiddleRight);
            (value.Wraps, value.BestFit, value.BestFitMin, value.BestFitMax) = (false, true, 12, value.Size);
            value.Rect.At(78, top, 52, 20);
            scene.Name(value.Node, element);
            // The text stays empty until the first signal. limit is a function, so each signal
            // shows the table's current value and not the one from when the scene was built.
            board.LimitsTold.Add(() => value.Text = NumberText.Of(limit()));
        }
    }

    /// Turns the rim twice while the dice roll.
    sealed class TurningRim : Component
    {
        public DiceDish Dish = null!;

        /// <summary>
        /// Starts at 1, the progress of dice at rest, so that a table without a roll needs no turn.
        /// </summary>
        float shown = 1;

        protected override void OnLateFrame()
        {
            // The value is a copy of Progress, so exact comparison is enough to skip unchanged
            // frames.
            if (shown == Dish.Progress)
                return;
            shown = Dish.Progress;
            // 720 degrees are two whole turns, so the rim ends as it began. The easing makes it
            // slow down: at progress 0.5 it has already turned by 0.875 of the way, or 630
            // degrees.
            Node.LocalRotation = Maths.Turn(-720 * Ease.OutCubic.At(shown), Vector3.UnitZ);
        }
    }
}
