/*
 * Drives a dice table through its client and compares what the table shows with what the test
 * house holds. A test class passes in its room and, where a trial needs one, a bet of its own
 * board. Each trial opens its own evening and disposes of it at the end, so no state passes
 * between them. Table, Find and Selection are static ways to the running client, and they are used
 * here only once the evening is open.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using static Salon.Tests.Dice.RegionEvening;

namespace Salon.Client.Tests.Games;

/// Tests that both sic bo and dice twister must pass.
static class RegionTrials
{
    public static void AgreesAfterAnyActions(string room)
    {
        using var evening = Evening.At(room, 700);
        // The fixed seed makes a failing run repeat with the same actions. The regions are looked
        // up once and used for all 1500 steps.
        var (random, regions) = (new Random(7), Find.AllByType<BetRegion>());
        // Repeated entries weight the draw: of 13 entries, three click a region and two each undo
        // and redo. The lambdas draw their chip or region when they run, so the same entry hits
        // another target each time. On an empty table the right click does nothing.
        Action[] actions =
        [
            Table.ClearBet, Table.DoubleBet, Table.Rebet, Table.UndoBet, Table.UndoBet, Table.RedoBet, Table.RedoBet, Table.PlayGame,
            () => Table.Chips.SelectChip(Table.Chips.GetChips()[random.Next(5)].ChipValue),
            () => regions[random.Next(regions.Count)].OnClick(), () => regions[random.Next(regions.Count)].OnClick(),
            () => regions[random.Next(regions.Count)].OnClick(), () => Table.Bets.betsPlaced.LastOrDefault()?.OnRightClick(),
        ];
        for (var i = 0; i < 1500; i++)
        {
            actions[random.Next(actions.Length)]();
            evening.Step();
            // A round may have been started by the action, and the sums below are compared only
            // once it is over.
            evening.Until(() => !Table.IsGameInProgress, 5);
            Assert.Equal(regions.Sum(region => region.Stake), Table.totalBetPlaced);
            // Chips on the table are off the shown balance but still in the house's: with 30
            // placed out of 700, 670 + 30 must equal 700.
            Assert.Equal(evening.House.Balance, Table.ShownBalance + Table.totalBetPlaced, 0.001);
            Assert.True(Table.ShownBalance >= 0);
        }
        // Proves that the random walk really played rounds; otherwise the checks above could pass
        // on bets alone.
        Assert.True(evening.House.All.HandsOf(Evening.Player) > 10);
    }

    /// rounds: throws, and what the sign says about each.
    public static void TellsWhatToPress(string room, string rebet, Action<Evening> place, params (string Dice, string Told)[] rounds)
    {
        using var evening = Evening.At(room);
        place(evening);
        foreach (var (dice, told) in rounds)
        {
            // The sign is read twice after each throw: first the outcome alone, then the same
            // outcome with the button to press.
            evening.Throw(dice);
            evening.Seconds(2.5);
            Assert.EndsWith(told, evening.Drawn.Sign);
            evening.Seconds(2);
            Assert.EndsWith($"{told} PRESS {rebet}", evening.Drawn.Sign);
        }
        evening.House.TopUp(100);
        evening.Seconds(1);
        Assert.EndsWith("TAKE YOUR TOP-UP", evening.Drawn.Sign);
        evening.Click("Btn_Refresh");
        evening.Click("Btn_Rebet");
        evening.Seconds(1);
        // Compared whole, unlike the checks above, so no rest of the last outcome may stay on the
        // sign.
        Assert.Equal("PLACE YOUR BETS", evening.Drawn.Sign);
    }

    public static void EnterPlaysAfterAChip(string room, Enum faceBet)
    {
        using var evening = Evening.At(room);
        evening.Place(faceBet, 1, 10);
        // Tabs on until the chip of 50 has the focus. The bound of 60 turns an unreachable chip
        // into a failure instead of an endless loop.
        for (var tabs = 0; Selection.Current?.Name != "50-Chip"; tabs++)
        {
            Assert.True(tabs < 60);
            evening.Press(Key.Tab);
        }
        // The first Enter only takes the focused chip, changing the amount from 10 to 50; the
        // second starts the round.
        evening.Press(Key.Enter);
        Assert.Equal((50, false), (Table.Chips.BetAmount, Table.IsGameInProgress));
        evening.Press(Key.Enter);
        Assert.True(Table.IsGameInProgress);
    }

    /// balance: 20, which covers the bet of 10 twice, or a cent less.
    public static void RepeatsAndDoublesWhatTheBalanceCovers(string timedRoom, Enum faceBet, double balance)
    {
        var isCovered = balance == 20;
        using var evening = Evening.At(timedRoom, balance);
        evening.Place(faceBet, 1, 10);
        evening.Press(Key.D);
        Assert.Equal((isCovered ? 20 : 10, isCovered ? "" : "Insufficient Balance!"), (Table.totalBetPlaced, DiceProbe.Alert));
        // Clears the table so that both cases go into the throw with a single bet of 10, whether
        // or not the doubling worked.
        evening.Press(Key.C);
        evening.Place(faceBet, 1, 10);
        evening.Throw("2-3-4");
        evening.UntilBetsAreTaken();
        Assert.Equal(isCovered, TestHost.Sees("Btn_Rebet"));
        if (!isCovered)
            return;
        // The first 10 is lost, so 20 leaves exactly 10 for the repeat and a shown balance of 0,
        // while 19.99 leaves 9.99 and no offer.
        evening.Click("Btn_Rebet");
        Assert.Equal((10.0, 0.0), (Table.totalBetPlaced, Table.ShownBalance));
    }

    /// Checks a stack of six chips on every region.
    public static void StacksHideNoOdds(string room)
    {
        using var evening = Evening.At(room);
        foreach (var region in Table.Regions.All)
            Table.Bets.Add(region, 1669);
        evening.Seconds(1);
        var stage = Find.ByName("BetRegion")!;
        var chips = Find.AllByType<PlacedChip>().Select(chip => InStage(chip.SeenAt) + new Vector2(0, ChipPainter.Rise)).ToList();
        // Guards the loop below, which would prove little if the stacks were drawn with fewer
        // chips.
        Assert.True(chips.Count >= 6 * Table.Regions.All.Count());
        foreach (var odds in Find.AllByName("Pays"))
        {
            var label = odds.Get<Label>()!;
            var middle = InStage(odds.ToWorld(new(label.Rect.Area.Center, 0)));
            var half = new Vector2(label.PreferredWidth / 2, 0.35f * label.Size);
            // Measures from a chip's centre to the edge of the text, with 0 for a centre inside
            // it. Dividing by 0.87 makes vertical gaps count for more: with a half size of (20,
            // 7), a chip at (26, 15.7) from the middle leaves (6, 8.7), which becomes (6, 10),
            // about 11.7.
            var nearest = chips.Min(chip => (Vector2.Max(Vector2.Abs(chip - middle) - half, default) / new Vector2(1, 0.87f)).Length());
            Assert.True(nearest >= ChipPainter.OnFelt, $"A chip lies {nearest} from {label.Text}");
        }

        // Brings chips and labels into one coordinate system, without depth, so that their
        // distances can be compared.
        Vector2 InStage(Vector3 place) => stage.ToLocal(place).AsVector2();
    }
}
