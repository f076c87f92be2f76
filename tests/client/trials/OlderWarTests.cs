/*
 * Tests betting on the older war table, run alone on a page. Clicks and touches go through the
 * host, while the results are read from the CWGameLogic in the scene: the chips stacked on a spot,
 * the totals and the highlight.
 */
using Salon.Client.Tests.GameKit;
using Salon.Client.Trials;
using Salon.Engine;

namespace Salon.Client.Tests.Trials;

public class OlderWarTests
{
    static CWGameLogic Logic => Find.ByType<CWGameLogic>()!;

    static string Stack(int position) =>
        string.Join(' ', Logic.DeckRegions[position]!.DeckInfo.chipsPlaced.Select(chip => chip.Get<Picture>()!.Sprite!.Name));

    /// <summary>
    /// 260 splits into 100, 100, 50 and 10. With 265 the remaining 5 is covered by one more 10,
    /// though the label still says 265.
    /// </summary>
    [Theory]
    [InlineData(260, "100 100 50 10")]
    [InlineData(265, "100 100 50 10 10")]
    public void A_total_is_stacked_from_the_largest_chip(double total, string stack)
    {
        using var host = new PageHost(new OlderWarPage());
        Logic.OnChipClicked(total);
        Assert.Equal((stack, $"{total}"), (Stack(9), TestHost.Text("9")));
    }

    [Fact]
    public void Chips_are_placed_on_the_selected_spot_and_removed_in_reverse_order()
    {
        using var host = new PageHost(new OlderWarPage());
        host.Click("TIE 6");
        Assert.Equal(6, Assert.Single(Find.AllByType<CWBetRegion>(), spot => spot.Highlight!.Enabled).BetPos);
        foreach (var chip in (string[])["50-Chip", "50-Chip", "10-Chip"])
            host.Click(chip);
        // 50 + 50 + 10 makes 110, which is stacked anew as 100 and 10 instead of keeping the three
        // clicked chips.
        Assert.Equal(("100 10", 110), (Stack(6), Logic.totalBetPlaced));
        // Holding for 0.6 s removes the top chip, the 10.
        host.Touch("TIE 6", 0.6);
        Assert.Equal("100", Stack(6));
        // One chip is left for three clicks, so the last two meet an empty spot and must not push
        // the total below 0.
        for (var i = 0; i < 3; i++)
            host.Click("TIE 6", MouseButton.Right);
        Assert.Equal(("", 0, 0), (Stack(6), Logic.totalBetPlaced, Logic.betsPlaced.Count));
        Assert.False(Logic.DeckRegions[6]!.panelChipsTotal!.Active);
    }

    [Fact]
    public void One_chip_can_represent_any_total_and_a_test_chip_is_placed_on_its_spot()
    {
        using var host = new PageHost(new OlderWarPage());
        // Switched off, 100 and 50 merge into one chip labelled 150.
        Logic.MultipleChipsOnBetRegion = false;
        host.Click("100-Chip");
        host.Click("50-Chip");
        Assert.Single(Logic.DeckRegions[9]!.DeckInfo.chipsPlaced);
        Assert.Equal("150", TestHost.Text("9"));
        host.Click("Test");
        Assert.Equal((TestHost.Shown("Test").Position, "0"), (TestHost.Shown("Marker").Position, TestHost.Text("Marker")));
    }
}
