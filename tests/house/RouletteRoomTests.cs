/*
 * Plays the roulette rooms as a client sees them, from the bets in an MD message to the chips in
 * the MR answer, and tests the fairness of the draw on RouletteGame itself. The room tests use the
 * full room list, fix the result with NextResult where it matters and send what Move builds.
 * Accepted bets are recognised by the comment "0" in the answer.
 */
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.Tests;

public class RouletteRoomTests
{
    [Fact]
    public void A_spin_on_demand_is_charged_and_paid_at_once()
    {
        using var test = new TestHouse([.. RoomList.All()]);
        var ann = test.Guest("ann", "ERoulette");
        test.House.NextResult("ERoulette", "7");

        // Both bets together cost 110. The straight bet returns 36 times its 10 and the other one
        // loses, so 10,000 - 110 + 360 = 10,250.
        var answer = ann.Ask("MD", "MR", Move((BetType.STRAIGHT, "7", 10), (BetType.OTHER, "2", 100)));

        Assert.Equal("7", answer.GetUtfString("wheelresult"));
        Assert.Equal("360", answer.GetUtfString("winamount"));
        Assert.Equal("10250", answer.GetUtfString("realchips"));
        Assert.Equal("0", answer.GetUtfString("comment"));
    }

    [Theory]
    [InlineData("ERouletteTimer", 61, 69)]
    [InlineData("ERouletteMiniTimer", 41, 49)]
    public void A_timed_round_draws_one_result_for_all_and_the_next_one_follows(string room, int drawAt, int length)
    {
        using var test = new TestHouse([.. RoomList.All()]);
        var ann = test.Guest("ann", room);
        test.House.NextResult(room, "0");
        ann.Say("MD", Move((BetType.ZERO, "9", 40)));

        // Nothing may be told until the very second of the draw. PMR then brings the result alone,
        // and the chips follow in MR a second later.
        test.Wait(drawAt - 0.1);
        Assert.Equal("", ann.Heard());
        test.Wait(0.1);
        Assert.Equal("0", ann.Take("PMR").GetUtfString("result"));
        test.Wait(1);
        // The bet of 40 returns 360, so 10,000 - 40 + 360 = 10,320.
        Assert.Equal("10320", ann.Take("MR").GetUtfString("realchips"));
        // With the second waited above, this ends one second after the round: 61 + 1 + 8 = 70 for
        // a length of 69. The timer therefore tells 1, and the past results hold the one draw.
        test.Wait(length - drawAt);
        Assert.Equal(1, ann.Ask("GET_TIME", "TIME").GetInt("timer"));
        Assert.Equal("0", ann.Join(room).GetUtfString("pastresults"));
    }

    /// <summary>
    /// The same straight bet on 7 is accepted with 10, so in the last two cases only the amount is
    /// at fault. "+7" must fail although a lenient number parser would read it as 7.
    /// </summary>
    [Theory]
    [InlineData(BetType.ZERO, "1", 10)]
    [InlineData(BetType.STRAIGHT, "37", 10)]
    [InlineData(BetType.STRAIGHT, "+7", 10)]
    [InlineData(BetType.STRAIGHT, "seven", 10)]
    [InlineData(BetType.STRAIGHT, "7", 2.5)]
    [InlineData(BetType.STRAIGHT, "7", 5002)]
    public void Bets_that_are_not_on_the_cloth_cost_nothing(BetType kind, string position, double amount)
    {
        using var test = new TestHouse([.. RoomList.All()]);
        var ann = test.Guest("ann", "ERoulette");
        Assert.NotEqual("0", ann.Ask("MD", "MR", Move((kind, position, amount))).GetUtfString("comment"));
        Assert.Equal(10000, ann.Chips());
    }

    [Fact]
    public void All_numbers_are_equally_likely()
    {
        var game = new RouletteGame(RouletteCloth.European);
        var chance = new SecureRandom();
        const int Expected = 2000;
        var counts = Enumerable.Range(0, 37 * Expected).CountBy(_ => game.Draw(chance)).ToDictionary();

        // All 37 numbers must turn up in 74,000 draws, and the game must recognise each as a
        // possible result.
        Assert.Equal(37, counts.Count);
        Assert.All(counts.Keys, result => Assert.True(game.CanCome(result)));
        var deviation = counts.Values.Sum(count => Math.Pow(count - Expected, 2) / Expected);
        // The lower bound matters too: counts that are too even would not come from chance.
        Assert.InRange(deviation, 5, 95);   // chi-squared, 36 degrees: outside once in ten million runs
    }

    static NetObject Move(params (BetType Kind, string Position, double Amount)[] bets)
    {
        var sent = new NetArray();
        foreach (var (kind, position, amount) in bets)
        {
            var bet = new NetObject();
            bet.PutInt("bettype", (int)kind);
            bet.PutUtfString("betpos", position);
            bet.PutDouble("betamount", amount);
            // The client names the highest limit it can, yet a bet of 5002 is refused, so the
            // house does not go by this field.
            bet.PutInt("maxbetlimit", int.MaxValue);
            sent.AddNetObject(bet);
        }
        var move = new NetObject();
        move.PutNetArray("MDOS", sent);
        return move;
    }
}
