using Salon.Client.Crash;
using Salon.Client.Skins;
using Salon.Client.Tests.Skins;
using Salon.Engine;
using Salon.Engine.Pages;
using Salon.Tests;

namespace Salon.Client.Tests.Games.Crash;

public class TamberTests
{
    static TamberInAppController Controller => TamberInAppController.Instance;

    static Evening Open(double balance, params int[] limits)
    {
        var evening = Evening.InLobby(balance);
        evening.Frame = TimeSpan.FromSeconds(0.05);
        evening.OpenTamber(paints: false, limits);
        return evening;
    }

    /// What the page itself holds.
    static string Ask(Evening evening, string expression)
    {
        var answer = "";
        Find.ByType<PageView>()!.Navigated += url => answer = url;
        Controller.EvaluateJs($"location.href = {expression};");
        evening.Step();
        return answer;
    }

    [Theory]
    [InlineData(100, 300, 5.6, 110.3)]
    [InlineData(100, 150, 4, 90)]
    [InlineData(100, 99, 0.65, 90)]
    [InlineData(9, 300, 5.6, 9)]
    [InlineData(100, 500_000, 51, 10_090)]
    public void A_flight_pays_once_and_only_in_time_and_the_house_hears_nothing(double balance, int limit, double seconds, double after)
    {
        using var evening = Open(balance, limit);
        evening.Press(Key.Enter);
        evening.Seconds(seconds);
        evening.Press(Key.Space);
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

    [Fact]
    public void Leave_cashes_out_and_the_lobby_shows_the_balance()
    {
        using var evening = Open(100, 300);
        TamberInAppController.Open();
        Assert.Single(Find.AllByType<PageView>());
        evening.ClickPage(1200, 660);
        evening.Seconds(3);
        evening.ClickPage(1230, 30);
        evening.Frames(4);
        Assert.False(TamberInAppController.isOpen);
        Assert.InRange(evening.Session.dRealChips, 103, 105);
        Assert.Equal(NumberText.Of(evening.Session.dRealChips), Find.ByType<Client.Session.LobbyScript>()!.realChips.Text);
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "Soon_Tamber")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "Tile_Tamber")]
    public void Every_look_of_the_lobby_opens_it_again_and_again_and_shows_what_it_has_cost(ModernUiBootstrap.Skin skin, string tile)
    {
        using var evening = Skinned.InLobby("Tamber", skin);
        Controller.World = new() { Paints = false };
        for (var visit = 0; visit < 2; visit++)
        {
            evening.Click(tile);
            evening.Seconds(0.2);
            evening.Press(Key.Enter);
            evening.Press(Key.Escape);
            evening.Seconds(1.5);
        }
        Assert.False(TamberInAppController.isOpen);
        Assert.Contains(Find.AllByName("Value"), node => node.Get<Label>()!.Text is "9,980" or "9980");
    }

    [Fact]
    public void What_it_pays_does_not_follow_the_player_to_a_table_that_counts_by_itself()
    {
        using var evening = Open(100);
        Ask(evening, "'qel://cashout?win=900'");
        evening.Press(Key.Escape);
        Assert.Equal(1000, evening.Session.dRealChips);
        evening.SitDown("ThreeReelSlots");
        evening.Seconds(1);
        Assert.Equal(100, Evening.Table.ShownBalance);
    }

    [Fact]
    public void The_lobby_takes_no_key_meanwhile_not_even_the_Escape_that_closes()
    {
        using var evening = Open(100);
        var seen = false;
        evening.BeforeFrame = () => seen |= Input.WentDown(Key.Escape) || Input.WentDown(Key.Tab);
        var selected = Selection.Current;
        evening.Press(Key.Tab);
        evening.Press(Key.Escape);
        evening.Step();
        Assert.Equal((false, false, selected), (TamberInAppController.isOpen, seen, Selection.Current));
        evening.Press(Key.Tab);
        Assert.True(seen);
    }

    [Fact]
    public void A_top_up_reaches_the_page_and_a_lost_link_closes_it()
    {
        using var evening = Open(100);
        evening.House.TopUp(50);
        evening.Seconds(0.3);
        Assert.Equal("150", Ask(evening, "game.balance"));
        evening.House.CutLink();
        evening.UntilScene("Loading");
        Assert.False(TamberInAppController.isOpen);
        Assert.Null(Input.KeyCatcher);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_page_that_fails_or_is_missing_closes_with_a_word(bool isMissing)
    {
        using var evening = Evening.InLobby();
        if (isMissing)
            Controller.PageFile += ".gone";
        evening.OpenTamber(paints: false);
        Controller.EvaluateJs("nothing.here();");
        evening.Frames(3);
        Assert.False(TamberInAppController.isOpen);
        Assert.Contains("had to close", TestHost.Text("AlertMsg"));
    }

    [Fact]
    public void A_flight_outlives_a_window_that_is_put_away()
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
    public void At_rest_it_leaves_little_garbage()
    {
        using var evening = Open(100);
        evening.Seconds(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        evening.Frames(100);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 100, 0, 4096);
    }
}
