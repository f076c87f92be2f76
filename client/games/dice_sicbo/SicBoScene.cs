/*
 * Builds the sic bo table on screen, plain or timed. The constructor joins the logic to a new
 * board, then adds the dish, the score, the betting regions, the messages, the history and the
 * rules. Places come from SicBoPlan and paintings from SicBoPrint. After that the scene mostly
 * follows the board: labels listen to its signals, and the lights watch the state of their
 * regions.
 */
using Salon.Client.Art;
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.DiceSicBo;

sealed class SicBoScene
{
    /// Winners light up from top to bottom: RowDelay is the time between two rows, in seconds.
    const float RowDelay = 0.06f, RowHeight = 110;

    static readonly DishPlan dishPlan = new(SicBoPlan.DishX, SicBoPlan.DishY, SicBoPlan.DishRadius, DieEdge: 50);

    readonly TableFrame frame = new(Felts.Ruby, SicBoPrint.Draw);
    readonly RegionTable table;
    readonly SicBoBoard board;
    readonly RegionScene<SicBoElements, SicboUiElement> scene;

    SicBoScene(RegionTable table, string howToPlay)
    {
        this.table = table;
        table.Node.Add<SicboUiView>();
        // The board gets its table while it is being added, and the table its board, since each
        // calls the other. Both links are needed before the regions, odds and rules below are
        // built.
        table.Board = board = table.Node.Add<SicBoBoard>(board => board.Table = table);
        scene = new(frame, table, "Rebet");

        var glow = DiceDish.AddGlow(frame.Stage, dishPlan);
        board.Dice =
            DiceDish.Add(frame.Stage, dishPlan, Painted.Get("sic bo dish", SicBoPrint.PaintDish)).AddDice<SicboDiceRollScript>(4, 5, 6);
        AddScore();
        scene.AddChips<SicboBetRegionChipScript>(SicBoRules.Chips, AddRegions());
        frame.AddAppLink<SicBoAndroidAppLink>(16, 570, table.downloadApp);
        scene.AddMessages(glow, alertX: SicBoPlan.Board.MidX, alertY: 146);
        scene.AddHistory(RowColumn.Result("DICE", 110));
        // No payouts have come from the house yet, so the list starts with the rules' own; the
        // board refills it later.
        scene.AddRules(Rules(howToPlay), $"{GameRules.Stake} WINS", board.RuleLines());
    }

    public static void BuildPlain() =>
        new SicBoScene(TableFrame.AddLogic<SicBoGameLogic>(), DiceRulesText.Play).scene.AddPlayButton();

    public static void BuildTimed()
    {
        var table = TableFrame.AddLogic<SicBoGameLogicTimer>();
        // The clock can be made only after the scene, but has to be assigned before the table's
        // OnStart, which uses it.
        table.timer = new SicBoScene(table, DiceRulesText.Clock).scene.AddTimer<SicboTimer>();
    }

    static string Rules(string howToPlay) =>
        "Choose a chip, then click what you expect three dice to show. Small is 4 to 10 and big 11 to 17, but a triple is neither.\n\n" +
        $"{howToPlay}\n\n{RulesText.Repeating("Rebet")} {RulesText.TakingBack} The arrow buttons undo and redo.\n\n" +
        $"The list shows what a bet of {GameRules.Stake} wins; you also get the bet back.";

    /// <summary>
    /// Adds a region for each spot, with two lights and, where the spot shows its own odds, a
    /// label. Returns the layer of regions, which the chips need.
    /// </summary>
    Node AddRegions()
    {
        var (lights, odds, regions) = (frame.Stage.AddLayer("Lights"), frame.Stage.AddLayer("Odds"), frame.Stage.AddLayer("BetRegion"));
        foreach (var spot in SicBoPlan.All())
        {
            // The node is named by its position, and the kind is cast by number, so SicBoBet and
            // BetType must agree. The board finds winners by this pair of kind and position.
            var region = regions.AddSpot($"{spot.Position}", spot.Cell, spot.Seat)
                .Add<SicBoBetRegion>(region => region.betType = (SicBoBetRegion.BetType)spot.Bet);
            // The key contains the bet and position because the lit painting includes the spot's
            // own signs. The paid edge below is alike for all spots and is stretched, so one key
            // will do.
            var lit = Painted.Get($"sic bo lit {spot.Bet} {spot.Position}", density => SicBoPrint.PaintLit(spot, density));
            // Counts rows of 110 units from the board's top: the totals start at 160, so 160 / 110
            // gives row 1 and 0.06 seconds; the single dice start at 422, row 3, and wait 0.18
            // seconds.
            var delay = RowDelay * MathF.Floor((spot.Cell.Top - SicBoPlan.Board.Top) / RowHeight);
            lights.AddLight(region, table, spot.Cell, lit).Delay = delay;
            var paid = SpotLight.Add(odds, "Paid", spot.Cell, Painted.Get("sic bo paid", SicBoPrint.PaintPaid));
            paid.HasWon = () => region.Highlight == RegionLight.Paid;
            paid.Delay = delay;
            if (SicBoPlan.OddsIn(spot) is { } own)
                AddOdds(odds, own, new TextStyle(TextStyle.Strong, 13, 0.5f));
        }
        foreach (var band in SicBoPlan.Bands)
            AddOdds(odds, band, Spots.Caption);
        return regions;
    }

    void AddOdds(Node layer, SicBoOdds odds, TextStyle style)
    {
        var label = layer.AddWords("Pays", style, Palette.Gold50.ToColor(), odds.Words(board.Payouts));
        label.Wraps = false;
        label.Rect.At(odds.Place.Left, odds.Place.Top, odds.Place.Width, odds.Place.Height);
        // The words are worked out again from the board's new payouts, so a label never keeps the
        // old odds.
        board.PayoutsTold.Add(() => label.Text = odds.Words(board.Payouts));
    }

    void AddScore()
    {
        var tablet = Painted.Get("sic bo score", density => TabletPainter.PaintGilded(new(132, 48), Palette.Hex(0x1B1A1F), density));
        var plate = frame.Stage.AddPainted("Score", tablet);
        // Half of 132 by 48 is taken off, which centres the plate on the dish's x and on ScoreY.
        plate.Rect.At(SicBoPlan.DishX - 66, SicBoPlan.ScoreY - 24, 132, 48);
        plate.Node.AddWords("Caption", Spots.Caption, Words.IconInk, "TOTAL").Rect.At(10, 14, 60, 20);
        var score = plate.Node.AddGoldText("Total", new TextStyle(TextStyle.Display, 34));
        scene.Name(score.Node, SicBoElements.Lbl_Score);
        score.Rect.At(72, 2, 52, 44);
        var none = plate.Node.AddWords("NoTotal", new TextStyle(TextStyle.Display, 28), Words.CaptionInk, "–");
        none.Rect.At(72, 2, 52, 44);
        // The number and the dash share one place. A null total gives an empty text and enables
        // the dash; a number hides the dash again.
        board.ScoreChanged.Add(() => (score.Text, none.Enabled) = ($"{board.TotalScore}", board.TotalScore is null));
    }
}
