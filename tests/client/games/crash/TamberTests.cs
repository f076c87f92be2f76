using Salon.Client.Crash;
using Salon.Engine;
using Salon.Engine.Pages;
using static Salon.Client.Tests.Games.Crash.TamberVisit;

namespace Salon.Client.Tests.Games.Crash;

public class TamberTests
{
    /// <summary>
    /// Limits are in hundredths of the stake, which is 10. After 5.6 s a limit of 300 is not
    /// reached yet, and cashing out pays about 20.3; a limit of 150 is passed within 4 s, and 99
    /// loses almost at once. A balance of 9 cannot pay the stake. The last case pays 10,000, which
    /// is 1000 times the stake, though its limit is higher.
    /// </summary>
    [Theory]
    [InlineData(100, 300, 5.6, 110.3)]
    [InlineData(100, 150, 4, 90)]
    [InlineData(100, 99, 0.65, 90)]
    [InlineData(9, 300, 5.6, 9)]
    [InlineData(100, 500_000, 51, 10_090)]
    public void A_flight_pays_once_and_only_in_time_and_sends_nothing_to_the_house(double balance, int limit, double seconds, double after)
    {
        using var evening = Open(balance, limit);
        evening.Press(Key.Enter);
        evening.Seconds(seconds);
        evening.Press(Key.Space);
        // The second press must not pay again.
        evening.Press(Key.Space);
        evening.Seconds(0.2);
        Assert.Equal(after, evening.Session.dRealChips, 0.21);
        Assert.Equal(evening.Session.dRealChips.ToString("F2"), Ask(evening, "game.balance.toFixed(2)"));
        Assert.Equal(balance, evening.House.Balance);
    }

    [Fact]
    public void Every_way_of_playing_returns_97_percent()
    {
        using var evening = Open(100);
        // Bisection finds the lowest word whose limit is below the target, which requires that
        // limits do not rise with the word. That word divided by 2 ** 32 is the chance of reaching
        // the target, and multiplied by the target it gives the return in percent: 0.485 * 200 =
        // 97.
        const string returns = """
            [100, 101, 200, 1000, 100000].map(target => {
              let low = 0, high = 2 ** 32;
              while (low < high) {
                const middle = Math.floor((low + high) / 2);
                if (limitFor(middle) >= target) low = middle + 1; else high = middle;
              }
              return (low / 2 ** 32 * target).toFixed(2);
            }).join(' ')
            """;
        Assert.Equal("97.00 97.00 97.00 97.00 97.00", Ask(evening, returns));
    }

    [Fact]
    public void With_real_randomness_about_half_of_all_flights_reach_double_the_stake()
    {
        using var evening = Evening.InLobby();
        Controller.World = new() { Paints = false };
        TamberInAppController.Open();
        evening.Frames(4);
        var doubled = Ask(evening, "crypto.getRandomValues(new Uint32Array(10000)).filter(word => limitFor(word) >= 200).length");
        // The chance is 0.485, so about 4850 are expected. The standard deviation is about 50, so
        // bad luck hardly ever breaks these bounds.
        Assert.InRange(int.Parse(doubled), 4500, 5200);
    }

    [Fact]
    public void Only_the_page_on_show_can_give_commands()
    {
        using var evening = Open(30);
        var stranger = Node.WithRect("Stranger").Add<PageView>();
        new AndroidWebViewClientProxy(Controller).shouldOverrideUrlLoading(stranger, "qel://cashout?win=5");
        Assert.Equal(30, evening.Session.dRealChips);
    }

    /// <summary>
    /// A bet above the balance ends at 0, not at -20. In the second case letter case does not
    /// matter, %2E is decoded, and the useless abc does not keep 12.5 from being added to 30. 1e999
    /// is beyond the range of a double and counts no more than Infinity.
    /// </summary>
    [Theory]
    [InlineData("qel://bet?amount=50", 0)]
    [InlineData("QEL://CASHOUT?x=1&WIN=abc&Win=12%2E5", 42.5)]
    [InlineData("qel://bet?amount=0", 30)]
    [InlineData("qel://bet?amount=-5", 30)]
    [InlineData("qel://bet", 30)]
    [InlineData("qel://cashout?win=Infinity", 30)]
    [InlineData("qel://cashout?win=1e999", 30)]
    [InlineData("qel://other?win=5", 30)]
    [InlineData("https://example.com/qel://cashout?win=5", 30)]
    public void Commands_count_only_with_finite_amounts(string url, double after)
    {
        using var evening = Open(30);
        Ask(evening, $"'{url}'");
        Assert.Equal(after, evening.Session.dRealChips);
        Assert.Equal($"{after}", Ask(evening, "game.balance"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_page_that_fails_or_is_missing_closes_with_a_message(bool isMissing)
    {
        using var evening = Evening.InLobby();
        if (isMissing)
            Controller.PageFile += ".gone";
        evening.OpenTamber(paints: false);
        // If the page file exists, this call of an undefined name is what makes the page fail.
        Controller.EvaluateJs("nothing.here();");
        evening.Frames(3);
        Assert.False(TamberInAppController.isOpen);
        Assert.Contains("had to close", TestHost.Text("AlertMsg"));
    }

    [Fact]
    public void The_panel_says_at_once_that_the_player_has_cashed_out()
    {
        using var evening = Open(100, 500);
        // Replaces the page's write function with one that records the texts.
        Controller.EvaluateJs("var written = []; write = text => written.push(text);");
        evening.Press(Key.Enter);
        evening.Seconds(3);
        evening.Press(Key.Enter);
        Assert.Equal("flying true", Ask(evening, "game.phase + ' ' + written.includes('CASHED OUT')"));
    }

    [Fact]
    public void A_flight_continues_while_the_window_is_minimised()
    {
        using var evening = Open(100, 500);
        evening.Press(Key.Enter);
        var size = Screen.Window;
        Screen.Window = default;
        evening.Seconds(1);
        Screen.Window = size;
        evening.Seconds(1);
        Assert.True(TamberInAppController.isOpen);
        Assert.Equal("flying", Ask(evening, "game.phase"));
    }

    [Fact]
    public void At_rest_it_allocates_little()
    {
        using var evening = Open(100);
        // Lets the work of opening pass, so that only the page at rest is measured, as an average
        // per frame.
        evening.Seconds(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        evening.Frames(100);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 100, 0, 4096);
    }
}
