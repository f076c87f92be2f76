/*
 * Puts a player on either side of the draw at six timed roulettes and checks that the number, the
 * payout and the balance come out right once. Draws gives the room and the second of its draw, and
 * fromDraw gives offsets around that second. The first two tests open a new evening for each
 * offset, move the house clock there and sit down; the others freeze the table or drop its
 * messages. The table's tot serves as the second of the round in all the waits.
 */
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.Roulette;

/// At every timed roulette: a player who sits down or freezes around the draw, or whose result never arrives.
public class AroundTheDrawTests
{
    /// The second of the draw in each room.
    public static TheoryData<string, int> Draws => new()
    {
        { "ERouletteTimer", 61 }, { "ERouletteMiniTimer", 41 }, { "RouletteNeighboursTimer", 52 }, { "RouletteNeighboursMiniTimer", 37 },
        { "SpecialAmRouletteTimer", 50 }, { "JoloRouletteTimer", 50 },
    };

    /// The house sends nothing to a table in its first second.
    static readonly double[] fromDraw = [-1.2, -1, -0.9, -0.5, -0.1, 0, 0.1, 0.9, 1.1];

    static TimedRoulette Table => Find.ByType<TimedRoulette>()!;

    [Theory]
    [MemberData(nameof(Draws))]
    public void The_strip_lacks_no_round(string room, int drawAt)
    {
        foreach (var seconds in fromDraw)
        {
            using var evening = Evening.InLobby();
            evening.House.All.NextResult(room, "17");
            // Seconds takes a span, so the time already run is taken off. In a room that draws at
            // 41, the offset -1.2 leads to second 39.8.
            evening.Seconds(drawAt + seconds - evening.House.Seconds);
            evening.SitDown(room);
            evening.Until(() => Table.tot == 5, 80);
            // The check falls in the next round, after its bets have closed and before its own
            // number is shown. The strip must hold 17 once, neither missing nor doubled.
            evening.Until(() => !Table.TakesBets, 80);
            evening.Seconds(3.5);
            // The offset stands on both sides so that a failure names the arrival that caused it.
            Assert.Equal((seconds, room, "17"), (seconds, Evening.Scene, string.Join(' ', evening.Drawn.Strip)));
        }
    }

    [Theory]
    [MemberData(nameof(Draws))]
    public void Who_comes_back_to_his_bets_is_paid_once(string room, int drawAt)
    {
        foreach (var seconds in fromDraw)
        {
            using var evening = Evening.At(room, balance: 1000);
            evening.Place(10, STRAIGHT, 2);
            // Leaving before the bets are sent would test something else, as the house would then
            // have nothing to pay.
            evening.UntilSent();
            evening.Session.LeaveRoom();
            evening.UntilScene("MainMenu");
            evening.Seconds(drawAt + seconds - evening.House.Seconds);
            evening.SitDown(room);
            evening.Until(() => Table.tot == 5, 80);
            // The win may be waiting for a click or may already be in the balance, depending on
            // the room and the arrival.
            if (TestHost.Sees("TakeWin"))
                evening.TakeWin();
            evening.Seconds(1);
            // One payout gives 1000 - 10 + 360 = 1350. A second, or a stake taken twice, would
            // change the sum.
            Assert.Equal((seconds, room, 1350, 1350), (seconds, Evening.Scene, evening.Drawn.Balance, evening.House.Balance));
            Assert.Equal((seconds, true), (seconds, Table.IsAtRest));
            // For arrivals before the draw, exactly one line of the bet must be there.
            if (seconds < 0)
                Assert.Single(Table.Lines());
        }
    }

    [Theory]
    [MemberData(nameof(Draws))]
    public void Who_freezes_over_the_draw_without_a_stake_sees_only_the_number(string room, int drawAt)
    {
        using var evening = Evening.At(room, balance: 1000);
        // A first round with a stake leaves an old win and an old number behind, which must not
        // show up again after the freeze.
        evening.Place(10, STRAIGHT, 32);
        evening.PlayTo(32);
        if (TestHost.Sees("TakeWin"))
            evening.TakeWin();
        evening.Until(() => Table.TakesBets && Table.tot >= 15, 70);
        evening.House.NextResult(6);
        // Freezes the table until 2 seconds after the draw: with the draw at 61 and tot at 15,
        // that is 48 seconds.
        evening.Stall(drawAt + 2 - Table.tot);
        evening.Seconds(1);
        Assert.Equal((true, "NO MORE BETS"), (Table.isWheelRotating, evening.Drawn.Sign));
        evening.Until(() => !Table.isWheelRotating, 21);
        evening.Seconds(1);
        // The bare number means that the sign speaks of neither a win nor a loss.
        Assert.Equal("6", evening.Drawn.Sign);
    }

    [Theory]
    [MemberData(nameof(Draws))]
    public void A_top_up_is_not_lost_with_the_result(string room, int drawAt)
    {
        using var evening = Evening.At(room, balance: 1000);
        // Stops 2 seconds before the draw, so the messages dropped below are those of the coming
        // result.
        evening.Seconds(drawAt - 2 - evening.House.IntoRound(room)!.Value.TotalSeconds);
        evening.House.Drop("PMR");
        evening.House.Drop("MR");
        evening.House.TopUp(100);
        evening.Until(() => Table.tot == 1, 70);
        if (TestHost.Sees("Refresh"))
            evening.Click("Refresh");
        evening.Seconds(1);
        // No bet was placed, so the top-up alone makes the difference, and it must be shown
        // although the result never came.
        Assert.Equal(1100, evening.Drawn.Balance);
    }
}
