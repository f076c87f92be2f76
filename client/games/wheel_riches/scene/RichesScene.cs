/*
 * Puts the whole table together in one pass: wheel, lights, spots, result strip, payouts, signs,
 * buttons, rules windows, and the two scenes for free spins and the bonus. Build creates the scene
 * and passes its table along, and each step stores the nodes it makes in that table's fields.
 * Later steps read what earlier ones stored, so the order of the calls matters.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

static class RichesScene
{
    const int StripCells = 15;

    public static void Build()
    {
        var scene = new WheelScene<WheelOfRichesLogic>(new RichesLook());
        var (frame, table) = (scene.Frame, scene.Table);
        var wheel = scene.AddWheel<WheelOfRichesSpin, WheelofRichesCursorDetection, WheelOfRichesResults>(freeSeconds: 4);
        RichesLights.Add(scene.Stand, table, scene.OnBoard);
        scene.AddSpots<WheelOfRichesBetRegion>();
        // The shades read the table's outside bet regions as soon as they are added, so this comes
        // after AddSpots.
        UncoveredShades.Add(scene.OnBoard, table);
        table.m_prevResults = frame.AddStrip(new StripPlan(StripCells) { NewestOnTop = true });
        // AddResults casts the results object that the table already holds, so AddWheel has to run
        // first with WheelOfRichesResults as its type.
        wheel.results = AddResults(scene);
        AddPayouts(frame.Stage, table);
        scene.AddAppLink<WoRAndroidAppLink>();
        Marquees.Add(frame.Stage, table);
        frame.AddBetButtons(table);
        table.spinButton = frame.AddMainButton("Spin", "Spin", table.SendBetInfo);
        frame.Keys.List(SharedKey.Enter, "Spin");
        frame.AddCornerButtons(table);
        frame.AddLeaveButton(table.LevelSelect);
        table.Node.Add<GlobalToolTip>(tip => tip._canvas = frame.Canvas);
        AddWindows(scene);
        table.FreeSpinsLogic = FreeSpinsScene.Add(frame.Air, table);
        table.BonusLogic = BonusScene.Add(frame.Air, table);
    }

    /// The pawn is behind the chip, so that the chip's amount stays visible.
    static WheelOfRichesResults AddResults(WheelScene<WheelOfRichesLogic> scene)
    {
        // Y grows downwards, so subtracting 17 moves a pawn up the screen: a chip seat at y 200
        // gets its pawn at y 183.
        const float back = 17;
        var results = (WheelOfRichesResults)scene.Table.results!;
        var pawns = scene.OnBoard.AddPoint("Pawns");
        results.resultsAnim = FallingPawn.Template(pawns);
        // The index in this array is the number itself, from 0 up to Numbers - 1, so the order
        // must stay as it is.
        results.allNumbers = [.. Enumerable.Range(0, RichesBoard.Numbers)
            .Select(number => pawns.AddPoint($"Pawn{number}", RichesPlan.ChipSeat(number) - new SKPoint(0, back)))];
        return results;
    }

    static void AddPayouts(Node stage, WheelOfRichesLogic table)
    {
        var style = new TextStyle(TextStyle.Display, 20, 1);
        table.payoutLabels = [.. Enumerable.Range(0, 4).Select(i => stage.AddGoldText($"Payout{i}", style))];
        // Each label is 140 wide and starts 70 left of its payout point, which centres it there.
        // Its top is 6 above the point.
        foreach (var (i, label) in table.payoutLabels.Index())
            label.Rect.At(RichesPlan.Payout(i).X - 70, RichesPlan.Payout(i).Y - 6, 140, 28);
    }

    /// The payouts are those of our own house until the room sends its own.
    static void AddWindows(WheelScene<WheelOfRichesLogic> scene)
    {
        // The ranges in the rules come from the same board data as the game, so a change of the
        // reel or of the spin counts shows up here by itself.
        var (board, reel, counts, table) = (RichesBoard.Board, RichesBoard.BonusTimes.Values, RichesBoard.FreeSpinCounts, scene.Table);
        var text = $"Choose a chip, then click a field. {RulesText.TakingBack}\n\n"
            + "Spin plays your bets. If 0 comes up, only bets on 0 win. " + RulesText.Repeating("Rebet") + "\n\n"
            + "The bonus reel pays a multiple of your total stake, usually a low one. "
            + "Free spins play your bets again, even if you leave.\n\n"
            + "Payouts include the stake.";
        table.ruleLines =
        [
            Line("Number", "1 number", RichesBoard.Straight, 1), Line("Color", "9 numbers", RichesBoard.Outside, 1),
            Line("Even, odd", "18 numbers", RichesBoard.Outside, 5), Line("Half", "18 numbers", RichesBoard.Outside, 7),
            new("Bonus", "all bets", $"{reel.Min()} – {reel.Max()} ×", ""),
            new("Free spins", $"{counts.Min()} – {counts.Max()} spins", "", ""),
            new("Table", "all bets", "", WheelRulesText.Limits(board.TableMin, board.TableMax)),
        ];
        table.ruleRows = scene.AddWindows("RESULT", text, table.ruleLines);
        // Four wins for the four payout labels: number, color, and HalfWins twice, because even or
        // odd and the halves are separate groups with the same win.
        decimal[] wins = [RichesBoard.NumberWins, RichesBoard.ColorWins, RichesBoard.HalfWins, RichesBoard.HalfWins];
        table.UpdatePayoutWithLabels(wins.Select(win => (double)win));

        // One spot stands for its whole group, and its position is looked up as text: the line
        // "Half" uses the outside spot at position "7". The pair must exist on the board, since
        // the result of Find is taken as not null.
        RuleLine Line(string bet, string covers, int type, int position) =>
            WheelRulesText.Line(bet, covers, board.Find(type, $"{position}")!, RichesBoard.Numbers);
    }
}
