/*
 * Follows the words on a table's sign as a result, its outcome and a prompt come and go. Open
 * builds a frame with a sign and a top-up button and stores both in fields for the test. The tests
 * set Asks, show a result and sample the drawn text at chosen times, so the pauses are part of
 * what is checked.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public class TableSignTests
{
    static readonly Tablet seven = new("7", Felts.Ruby);

    Node topUp = null!;
    TableSign sign = null!;

    TestHost Open()
    {
        Scenes.Register("Sign", () =>
        {
            var frame = new TableFrame(Felts.Ruby, _ => { });
            sign = frame.AddSign();
            topUp = frame.AddTopUp("Refresh", () => { });
            // The top-up starts inactive because an active one puts its own prompt on the sign.
            topUp.Active = false;
        });
        var host = new TestHost("Sign");
        host.Seconds(0.5);
        return host;
    }

    static string Says => new Drawn().Sign;

    /// <summary>
    /// A payout equal to the stake, 10 for 10, counts as returned. With no known stake (null), a
    /// payout of 5 is a win, and with nothing staked or won the outcome adds no words.
    /// </summary>
    [Theory]
    [InlineData(350, 10.0, "7 YOU WON 350")]
    [InlineData(140.5, 300.0, "7 RETURNED 140.50")]
    [InlineData(10, 10.0, "7 RETURNED 10")]
    [InlineData(0, 10.0, "7 NO LUCK")]
    [InlineData(0, 0.0, "7")]
    [InlineData(5, null, "7 YOU WON 5")]
    public void Only_a_payout_above_the_stake_is_a_win(double won, double? staked, string told)
    {
        using var host = Open();
        sign.Asks = () => null;
        sign.ShowResult(seven);
        sign.ShowOutcome(won, staked, "NO LUCK");
        host.Seconds(2);
        Assert.Equal(told, Says);
    }

    [Fact]
    public void A_few_seconds_after_a_result_the_sign_also_says_what_to_press()
    {
        using var host = Open();
        string? wish = "PRESS REBET";
        sign.Asks = () => wish;
        sign.ShowResult(seven);
        sign.ShowOutcome(350, 10);
        // At 2.5 s the outcome stands alone; by 3.5 s the prompt has joined it.
        host.Seconds(2.5);
        Assert.Equal("7 YOU WON 350", Says);
        host.Seconds(1);
        Assert.Equal("7 YOU WON 350 PRESS REBET", Says);
        // The top-up takes precedence over the wish, which is still set.
        topUp.Active = true;
        host.Seconds(0.5);
        Assert.Equal("7 YOU WON 350 TAKE YOUR TOP-UP", Says);

        (topUp.Active, wish) = (false, null);
        host.Seconds(0.5);
        Assert.Equal("7 YOU WON 350", Says);
        sign.Clear();
        host.Seconds(0.5);
        Assert.Equal("NO MORE BETS", Says);
    }

    [Fact]
    public void A_result_without_words_disappears_once_bets_are_open_but_stays_for_some_seconds()
    {
        using var host = Open();
        string? wish = null;
        sign.Asks = () => wish;
        host.Step();
        sign.ShowResult(seven);
        host.Seconds(2);
        wish = TableSign.PlaceBets;
        // The wish arrives 2 s after the result. At 2.8 s the number still stands, and by 3.8 s
        // the prompt has replaced it.
        host.Seconds(0.8);
        Assert.Equal("7", Says);
        host.Seconds(1);
        Assert.Equal("PLACE YOUR BETS", Says);
    }
}
