using System.Numerics;
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Tests.Dice;

namespace Salon.Client.Tests.Games;

/// Helpers for the tests of the dice tables.
static class DiceProbe
{
    public static string Alert => Evening.Table.Alerts.Message;

    /// Returns the colour that a player sees at a position on the upper side of a die, read from mesh and texture. Both coordinates
    /// go from -1 to 1.
    public static (int Red, int Green, int Blue) PaintOnTop(DieRoll die, float across, float down)
    {
        var solid = die.Node.Get<Solid>()!;
        var top = solid.Mesh!.Vertices.Where(vertex => Vector3.Transform(vertex.Normal, die.Node.Rotation).Y > 0.9999f).ToList();
        var middle = top.Aggregate(Vector2.Zero, (sum, vertex) => sum + vertex.Uv) / top.Count;
        var paint = solid.Material.Paint;
        var at = (middle + new Vector2(across / 6, down / 4)) * new Vector2(paint.Width, paint.Height);
        var first = ((int)at.Y * paint.Width + (int)at.X) * 4;
        return (paint.Pixels[first], paint.Pixels[first + 1], paint.Pixels[first + 2]);
    }

    public static int PipsOnTop(DieRoll die) =>
        (from x in (float[])[-0.5f, 0, 0.5f] from y in (float[])[-0.5f, 0, 0.5f] where PaintOnTop(die, x, y).Green < 100 select x).Count();

    /// Returns the regions that are marked as winners, each as "type position".
    public static IEnumerable<string> Lit() => Find.AllByType<BetRegion>()
        .Where(region => region.Highlight != RegionLight.Off).Select(region => $"{region.BetInfo.betType} {region.Position}").Order();

    /// Returns a message from alternating keys and values.
    public static NetObject Message(params object[] pairs)
    {
        var told = new NetObject();
        foreach (var pair in pairs.Chunk(2))
        {
            var key = (string)pair[0];
            Action put = pair[1] switch
            {
                int whole => () => told.PutInt(key, whole),
                double amount => () => told.PutDouble(key, amount),
                double[] amounts => () => told.PutDoubleArray(key, amounts),
                _ => () => told.PutUtfString(key, (string)pair[1]),
            };
            put();
        }
        return told;
    }

    /// The player sits down at every second of a round and bets as soon as possible. Each bet must be played and paid.
    public static void ComesAtAnySecondAndPlays(string room, int length, Enum faceBet)
    {
        using var evening = Evening.InLobby(1000);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        for (var second = 0; second < length; second++)
        {
            // Until then only the house's clock runs.
            evening.Stall((second + 0.3 - evening.House.Seconds % length + length) % length);
            evening.SitDown(room);
            var (hands, came) = (evening.House.All.HandsOf(Evening.Player), Time.Now);
            evening.Frames(2);
            evening.UntilBetsAreTaken();
            Assert.True(Time.Now - came < 22, $"Came at {second} and waited {Time.Now - came} s");
            var table = RegionTable.OfScene()!;
            table.Chips.SelectChip(10);
            RegionEvening.Region(faceBet, 1).OnClick();
            evening.Until(() => table.IsRebet, length + 5, $"the result of a bet after coming at {second}");
            Assert.Equal(
                (second, hands + 1, evening.House.Balance), (second, evening.House.All.HandsOf(Evening.Player), table.ShownBalance));
            table.LeaveRoom();
            evening.UntilScene("MainMenu");
        }
    }

    /// The player leaves after the bets have closed, and comes back around the draw. He sees that round once, and is paid once.
    /// A throw that came before him is only seen in the strip, if the table has one.
    public static void ComesBackAroundTheDraw(string room, RoundCycle cycle, Enum faceBet)
    {
        double[] fromDraw = [-3, -1.2, -1, -0.9, -0.5, -0.1, 0, 0.1, 0.9, 1.1, 3];
        foreach (var (seconds, hasBets) in fromDraw.SelectMany(seconds => ((double, bool)[])[(seconds, false), (seconds, true)]))
        {
            using var evening = Evening.At(room, 1000, second: cycle.RedFrom - 3);
            if (hasBets)
                evening.Place(faceBet, 1, 10);
            evening.House.NextResult("1-1-2");
            evening.Frame = TimeSpan.FromSeconds(0.05);
            evening.Until(() => RegionEvening.Table.IsGameInProgress, 5);
            evening.Frames(2);
            RegionEvening.Table.LeaveRoom();
            evening.UntilScene("MainMenu");
            evening.Seconds(cycle.DrawAt + seconds - evening.House.Seconds);
            evening.SitDown(room);
            evening.Seconds(cycle.DrawAt + 5 - evening.House.Seconds);
            var drawn = evening.Drawn;
            if (seconds < 0)
                Assert.Equal((seconds, "4", hasBets ? 30 : null), (seconds, drawn.Result, drawn.Win));
            if (room == "DiceTwisterTimer")
                Assert.Equal((seconds, "1 1 2 4"), (seconds, Assert.Single(drawn.Strip)));
            evening.UntilBetsAreTaken();
            evening.Seconds(1);
            Assert.Equal((seconds, hasBets, true), (seconds, evening.House.Balance > 1000, RegionEvening.Table.IsAtRest));
            Assert.Equal((seconds, evening.House.Balance), (seconds, evening.Drawn.Balance));
        }
    }

    /// The table stalls just before the bets close. Two rounds later it must be in step with the house again, and play a bet.
    public static void StallsWithBetsDown(string room, RoundCycle cycle, Enum faceBet)
    {
        for (var stall = 1.3; stall < cycle.Length + 20; stall += stall < 16 ? 1 : 7)
        {
            using var evening = WithAWinningBet(room, cycle, faceBet);
            evening.Stall(stall);
            evening.Seconds(2 * cycle.Length);
            if (Evening.Scene == "MainMenu")
                evening.SitDown(room);
            Assert.Equal((stall, room), (stall, Evening.Scene));
            evening.Until(() => !RegionEvening.Table.canAcceptBet, cycle.Length);
            evening.UntilBetsAreTaken();
            Assert.Equal((stall, evening.House.Balance), (stall, RegionEvening.Table.ShownBalance));
            evening.Place(faceBet, 1, 10);
            evening.Until(() => RegionEvening.Table.IsRebet, cycle.Length, $"a result after a stall of {stall} s");
        }
    }

    /// The table stalls from shortly after a result until just after the next draw, with bets that are never sent.
    public static void StallsOverADraw(string room, RoundCycle cycle, Enum faceBet)
    {
        using var evening = WithAWinningBet(room, cycle, faceBet);
        evening.Until(() => RegionEvening.Table.IsRebet, 20);
        evening.UntilBetsAreTaken();
        evening.Click("Btn_Rebet");
        evening.House.NextResult("2-3-4");
        evening.Stall(cycle.DrawAt + 0.5 - evening.House.IntoRound(room)!.Value.TotalSeconds);
        evening.Until(() => Alert == TableLogic.UnsentAlert, 4);
        evening.Seconds(1);
        Assert.Equal(("9", 1020, 0), (evening.Drawn.Result, evening.Drawn.Balance, evening.Drawn.Chips.Sum()));
    }

    /// The table stalls while the dice are rolling, until just before the next bets close or just after the next draw.
    public static void StallsDuringARoll(string room, RoundCycle cycle, Enum faceBet)
    {
        foreach (var stall in (int[])[cycle.Length - cycle.DrawAt + cycle.RedFrom - 1, cycle.Length + 1])
        {
            using var evening = WithAWinningBet(room, cycle, faceBet);
            evening.Until(() => Find.ByType<DieRoll>()!.Progress is > 0.1f and < 1, 20);
            evening.Stall(stall);
            evening.Seconds(cycle.Length);
            Assert.Equal((stall, 1020, 1020), (stall, RegionEvening.Table.ShownBalance, evening.House.Balance));
        }
    }

    /// The machine sleeps with a bet on the table, on a slow link. It is played only if it was sent before.
    public static void SleepsWithBetsDown(string room, RoundCycle cycle, Enum faceBet)
    {
        foreach (var fromClose in (double[])[-1, -0.2, 0.3, 3])
        {
            foreach (var sleep in (double[])[2.5, 9, 20, 130])
            {
                using var evening = WithAWinningBet(room, cycle, faceBet);
                evening.Until(() => evening.House.Seconds >= cycle.RedFrom + fromClose, 10);
                evening.House.Latency = 3;
                evening.Sleep(sleep);
                evening.Seconds(2 * cycle.Length);
                Assert.Equal((fromClose, sleep, room), (fromClose, sleep, Evening.Scene));
                var balance = fromClose < 0 ? 1000 : 1020;
                Assert.Equal((fromClose, sleep, balance, balance),
                    (fromClose, sleep, evening.House.Balance, RegionEvening.Table.ShownBalance));
            }
        }
    }

    /// At an operator's house, the result may come long after the bets.
    public static void IsPaidAfterALongRound(GameServer.Room room, Enum faceBet)
    {
        using var evening = Evening.InLobby(1000, [room]);
        evening.SitDown(room.Id);
        evening.Seconds(1.1);
        evening.Place(faceBet, 1, 10);
        evening.House.NextResult("1-1-2");
        evening.Until(() => Evening.Scene != room.Id || RegionEvening.Table.IsRebet, 200, "a result");
        evening.Seconds(1);
        Assert.Equal((room.Id, 1020, 1020), (Evening.Scene, evening.Drawn.Balance, evening.House.Balance));
    }

    /// The results correct the count. Without them, it shows whether the table knows how long a round is.
    public static void KeepsTimeWithoutResults(GameServer.Room room, int gametime)
    {
        using var evening = Evening.InLobby(rooms: [room]);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        evening.SitDown(room.Id);
        for (var round = 0; round < 4; round++)
        {
            evening.House.Drop("PMR");
            evening.House.Drop("MR");
            evening.Until(() => IntoRound() is > 5 and < 6, 2 * gametime);
            Assert.InRange(evening.Drawn.Ring + IntoRound() ?? 0, gametime - 1, gametime + 1.5);
            evening.Seconds(2);
        }

        double IntoRound() => evening.House.IntoRound(room.Id)!.Value.TotalSeconds;
    }

    public static RoundCycle Lasting(this RoundCycle cycle, int gametime) =>
        cycle with { CountdownEnd = gametime, DrawAt = gametime, Length = gametime + 10 };

    static Evening WithAWinningBet(string room, RoundCycle cycle, Enum faceBet)
    {
        var evening = Evening.At(room, 1000, second: cycle.RedFrom - 3);
        evening.Place(faceBet, 1, 10);
        evening.House.NextResult("1-1-2");
        evening.Frame = TimeSpan.FromSeconds(0.1);
        return evening;
    }
}
