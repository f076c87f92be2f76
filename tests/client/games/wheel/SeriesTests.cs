/*
 * Tests automatic play over four untimed tables: the count runs down, Stop ends the series, and a
 * series goes on or ends with the player's chips. Each test begins in InSeries, which bets, raises
 * the count and presses Spin, then steps the simulated evening until the table or the house
 * reaches the wanted state. The house's count of hands shows how many rounds were really played,
 * while the static Table shows what the player sees.
 */
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.Wheel;

/// Automatic rounds at the tables with one wheel.
public class SeriesTests
{
    const string Orvanta = "SingleChance", Zodiac = "DorarWheel", Cards = "RavoZedaviro", Cricket = "KivoCricket";

    /// raises: how many times the count is raised.
    static Evening InSeries(string room, int raises, double balance = 1000)
    {
        var evening = Evening.At(room, balance);
        evening.PlaceOn(50, 7);
        for (var i = 0; i < raises; i++)
        {
            evening.Click("More");
            evening.House.NextResult("1-1");
        }
        evening.Click("Spin");
        return evening;
    }

    static long Hands(Evening evening) => evening.House.All.HandsOf(Evening.Player);

    [Theory]
    [InlineData(Orvanta)]
    [InlineData(Zodiac)]
    [InlineData(Cards)]
    [InlineData(Cricket)]
    public void A_count_of_three_plays_three_rounds_and_counts_down(string room)
    {
        using var evening = InSeries(room, raises: 1);
        var counts = new List<string>();
        for (var round = 1; round <= 3; round++)
        {
            evening.Until(() => Hands(evening) == round, 15);
            evening.Step();
            counts.Add($"{evening.Text("txtAutoSpinAmount")} {TestHost.Sees("Stop")}");
        }
        evening.Seconds(30);
        // The count includes the running round, so the last one shows 1, and Stop is already gone
        // because nothing is left to stop.
        Assert.Equal(["3 True", "2 True", "1 False"], counts);
        Assert.Equal((3, true, evening.House.Balance), (Hands(evening), WheelPlay.CanPress("Rebet"), Table.ShownBalance));
    }

    [Theory]
    [InlineData(Orvanta)]
    [InlineData(Zodiac)]
    [InlineData(Cards)]
    [InlineData(Cricket)]
    public void After_stop_no_further_round_is_sent(string room)
    {
        foreach (var when in (string[])["turn", "win", "pause"])
        {
            using var evening = InSeries(room, raises: 2);
            evening.Seconds(0.5);
            evening.Until(() =>
                when switch { "turn" => Table.Turning is not null, "win" => Table.Shown is not null, _ => Table.Auto.IsPausing }, 15);
            evening.Click("Stop");
            evening.Step();
            // Stopped while the wheel turns, the series stays on until that round is over; in the
            // win or the pause it ends at once. Stop disappears in all three cases.
            Assert.Equal((when == "turn", false), (Table.isAutoSpinOn, TestHost.Sees("Stop")));
            evening.Seconds(20);
            Assert.Equal((when, 1, "1", true), (when, Hands(evening), evening.Text("txtAutoSpinAmount"), WheelPlay.CanPress("Rebet")));
        }
    }

    [Theory]
    [InlineData(Orvanta, "Not Enough Balance To Repeat!")]
    [InlineData(Zodiac, "Not Enough Balance!")]
    [InlineData(Cards, "Not Enough Balance!")]
    [InlineData(Cricket, "Not Enough Balance!")]
    public void A_series_waits_for_a_top_up_in_its_pause_and_ends_when_the_chips_do(string room, string why)
    {
        using var evening = InSeries(room, raises: 3, balance: 120);
        evening.Until(() => Table.Auto.IsPausing, 15);
        evening.House.TopUp(40);
        evening.Seconds(1.5);
        Assert.Equal(("Alert ! Please Accept Refresh Amount", "TAKE YOUR TOP-UP"), (evening.Drawn.Alert, evening.Drawn.Sign));
        evening.Seconds(5);
        Assert.Equal((1, "TAKE YOUR TOP-UP"), (Hands(evening), evening.Drawn.Sign));

        evening.Click("Refresh");
        evening.Until(() => !Table.isAutoSpinOn, 40);
        // 120 - 50 - 50 + 40 - 50 = 10, so the top-up pays for the third round and the fourth
        // cannot be paid.
        Assert.Equal((3, why, "", 10), (Hands(evening), Alert, Bets, Table.ShownBalance));
    }
}
