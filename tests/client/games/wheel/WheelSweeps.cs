using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Tests.Games.Wheel;

/// Tests that every wheel must pass, called by the families' tests. place puts a small stake as soon as betting is open.
public static class WheelSweeps
{
    const double Stall = 3;

    public static TheoryData<int> FrameRates => [5, 20, 60, 144];

    static WheelTable Table => Find.ByType<WheelTable>()!;

    /// Plays each result at the table itself: the wheels stop at it, and the round is settled once.
    /// fieldsOf: the fields at the pointers, in the order of the scene's wheels; by default the result's first number.
    public static void EveryField(
        string room, int framesPerSecond, IEnumerable<string> results, Action<Evening> place, Func<string, int[]>? fieldsOf = null)
    {
        using var evening = Evening.At(room, balance: 100_000);
        var table = Table;
        var history = Find.AllByType<RowList>(hidden: true).First(list => list.Window.Name == "HistoryWindow");
        var rounds = 0;
        foreach (var result in results)
        {
            evening.Frame = TimeSpan.FromSeconds(table.IsTimed ? 0.2 : 0.05);
            place(evening);
            evening.House.NextResult(result);
            if (!table.IsTimed)
                evening.Click("Spin");
            evening.Until(() => table.Turning is not null, 120, $"the result {result}");
            evening.Frame = TimeSpan.FromSeconds(1.0 / framesPerSecond);
            var wheels = Find.AllByType<WheelSpin>();
            evening.Until(() => table.Turning is null && !wheels.Exists(wheel => wheel.IsTurning), 20, $"the stop on {result}");
            var fields = fieldsOf?.Invoke(result) ?? [ResultNumbers.Read(result)[0]];
            Assert.Equal(fields, wheels.Select(wheel => wheel.NumberAtPointer));
            Assert.All(wheels.Zip(fields), each => Assert.InRange(each.First.Remaining(each.Second), 0, SpinPlan.Rest));
            Assert.Equal(++rounds, history.Rows.Count);
            Assert.Equal(evening.House.Balance, table.ShownBalance, 2);
        }
        AssertNoError();
    }

    /// A player who sits down at any second can bet once betting opens, and the bet is played; also if the window freezes on arrival.
    public static void SittingDownAtEverySecond(string room, int length, Action<Evening> place)
    {
        using var evening = Evening.InLobby(balance: 100_000);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        foreach (var stalls in (bool[])[false, true])
        {
            for (var second = 0; second < length; second++)
            {
                WaitInLobby(evening, second, length);
                evening.SitDown(room);
                var cycle = Table.Cycle!;
                if (stalls)
                    evening.Stall(Stall);
                var now = evening.House.Seconds % length;
                var due = now >= cycle.RedFrom - 3 ? length - now + 5 : stalls ? 12 : 1;
                evening.Until(() => Table.TakesBets, due, $"betting, from second {second}");
                if (Table.TimerLabel?.SecondsLeft <= cycle.CountdownEnd - cycle.RedFrom + 2)
                    evening.Until(() => !Table.BetAcceptFlag, 5);
                PlayOneBet(evening, place, length, $"from second {second}");
                Find.ByName("Take")?.Get<Button>()!.Press();
                Table.LevelSelect();
                evening.UntilScene("MainMenu");
            }
        }
        AssertNoError();
    }

    /// A bet on the table is played, whichever second the window freezes at.
    public static void StallingAtEverySecond(string room, int length, Action<Evening> place)
    {
        using var evening = Evening.At(room, balance: 100_000);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        for (var second = 0; second < length; second++)
        {
            var at = second + 0.3;
            var hasStalled = false;
            PlayOneBet(evening, place, length, $"with a stall at second {second}", () =>
            {
                var now = evening.House.Seconds % length;
                if (hasStalled || now < at || now > at + 0.5)
                    return hasStalled;
                evening.Stall(Stall);
                return hasStalled = true;
            });
        }
        AssertNoError();
    }

    /// A player who leaves a winning stake behind and comes back around the draw gets the win, at the table and only once.
    public static void ComingBackAroundTheDraw(string room, string result, Action<Evening> place)
    {
        using var evening = Evening.At(room, balance: 100_000);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        var cycle = Table.Cycle!;
        for (var early = 2.1; early > -1; early -= 0.3)
        {
            var before = evening.House.Balance;
            place(evening);
            evening.House.NextResult(result);
            evening.Until(() => Table.isWaitingForResponse, cycle.Length, "the sending");
            Table.LevelSelect();
            evening.UntilScene("MainMenu");
            evening.Until(() => evening.House.Seconds % cycle.Length >= cycle.DrawAt - early, cycle.Length);
            evening.SitDown(room);
            evening.Seconds(14);
            Find.ByName("Take")?.Get<Button>()!.Press();
            Find.ByName("Refresh")?.Get<Button>()!.Press();
            evening.Seconds(1);
            Assert.True(evening.House.Balance > before, $"No win for who came {early:0.0} s before the draw");
            Assert.Equal((evening.House.Balance, true), (Table.ShownBalance, Table.IsAtRest));
        }
        AssertNoError();
    }

    /// After a timed round without a result, no wheel turns, the table shows the house's balance, and the next round is played.
    public static void AFailedRound(string room, Action<Evening> place)
    {
        using var evening = Evening.At(room, balance: 1000, second: 20);
        place(evening);
        evening.House.Drop("MR");
        evening.Until(() => evening.House.Seconds >= Table.Cycle!.DrawAt + 0.5, 30);
        evening.House.Say("MR", WheelWords.Told($"handid=0 comment=closed bonus=0 realchips={evening.House.Balance}"));
        foreach (var seconds in (double[])[0.3, 3.5])
        {
            evening.Seconds(seconds);
            Assert.Equal(("ERROR - Server response: closed", null), (Table.Alerts.Message, Table.Turning));
        }
        Assert.Equal(evening.House.Balance, Table.ShownBalance, 2);
        PlayOneBet(evening, place, Table.Cycle!.Length, "after a failed round");
    }

    static void PlayOneBet(Evening evening, Action<Evening> place, int length, string when, Func<bool>? disturb = null)
    {
        var hands = evening.House.All.HandsOf(Evening.Player);
        place(evening);
        Assert.True(Table is { totalBet: > 0, bIsnewBet: true }, $"No bet was taken {when}");
        evening.Until(
            () => (disturb?.Invoke() ?? true) &
                (evening.House.All.HandsOf(Evening.Player) > hands && Table is { isWaitingForResponse: false, Turning: null }),
            2 * length,
            $"the bet's result {when}");
        Assert.Equal(hands + 1, evening.House.All.HandsOf(Evening.Player));
        Assert.True(Math.Abs(evening.House.Balance - Table.ShownBalance) < 0.005, $"The balance is wrong {when}");
    }

    /// Nothing happens in the lobby, so the house's clock can skip ahead.
    static void WaitInLobby(Evening evening, int second, int length)
    {
        for (var left = (second + length - evening.House.Seconds % length) % length; left > 0; left -= 2)
            evening.Stall(Math.Min(2, left));
    }

    public static void AssertNoError() => Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
}
