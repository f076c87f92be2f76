using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Tests.GameKit;

/// What all tables do alike, tried at the roulettes.
public class TableMannersTests
{
    [Theory]
    [InlineData("Escape")]
    [InlineData("choice")]
    [InlineData("felt")]
    public void The_menu_shuts_and_places_no_bet(string how)
    {
        using var evening = Evening.At("ERouletteTimer");
        evening.Chip(10);
        evening.Click("Menu");
        evening.Seconds(1);

        if (how == "Escape")
            evening.Press(Key.Escape);
        else if (how == "choice")
            evening.Click("RulesTab");
        else
            evening.Click(new System.Numerics.Vector2(835, 380));
        evening.Seconds(1);

        Assert.True(Find.ByType<Roulette.TimedRoulette>()!.isMenuClosed);
        Assert.Equal(10_000, Evening.Table.ShownBalance);
    }

    [Fact]
    public void A_stack_tells_its_stake_though_its_chips_add_up_to_more()
    {
        using var evening = Evening.At("ERoulette");
        evening.Chip(2);
        for (var i = 0; i < 3; i++)
            evening.Bet(BetType.STRAIGHT, "17");
        evening.Step();

        Assert.Equal("6", Find.ByName("StakeTag")!.GetInChildren<Label>()!.Text);
    }

    [Fact]
    public void A_top_up_that_is_told_twice_counts_once_and_an_equal_one_after_it_counts_too()
    {
        using var evening = Evening.At("ERoulette");
        evening.House.Repeat("refreshChips");
        evening.House.TopUp(500);
        evening.House.TopUp(500);
        evening.Seconds(1);

        evening.Click("Refresh");

        Assert.Equal(11_000, Evening.Table.ShownBalance);
    }

    [Fact]
    public void A_leave_that_is_not_answered_says_so_and_ends_at_the_sign_in()
    {
        using var evening = Evening.At("ERoulette");
        evening.House.Drop("chips");

        evening.Click("Leave");
        evening.Seconds(2);

        Assert.Equal(AlertKind.Waiting, Evening.Table.Alerts.Kind);
        evening.UntilScene("Loading", within: 20);
    }

    [Theory]
    [InlineData("maria.schneider@example.com")]
    [InlineData("wwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwww")]
    public void A_long_name_keeps_to_its_room_without_being_squashed(string name)
    {
        using var evening = new Evening();
        evening.SignIn(name);
        evening.SitDown("ERoulette");
        evening.Seconds(1);

        var label = Evening.Table.playerIDLabel;
        Assert.StartsWith(name[..10], label.Text);
        Assert.Equal(1, label.Node.LocalScale.X);
        Assert.True(label.PreferredWidth <= label.Rect.Width);
    }
}
