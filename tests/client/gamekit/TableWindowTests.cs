/*
 * Checks that a double click on a window's Close button, with another window opened between the
 * two clicks, closes just the first window, in rooms whose window buttons differ in name.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public class TableWindowTests
{
    [Theory]
    [InlineData("AndarBaharTimer", "Rules", "History")]
    [InlineData("Bingo", "Rules", "History")]
    [InlineData("Blackjack", "Rules", "History")]
    [InlineData("CasinoWar", "Rules", "History")]
    [InlineData("DiceColor", "Rules", "History")]
    [InlineData("SicBo", "Btn_GameRules", "Btn_History")]
    [InlineData("ThreeReelSlots", "History", "Rules")]
    public void A_second_click_on_Close_leaves_the_next_window_open(string room, string first, string second)
    {
        using var evening = Evening.At(room);
        evening.OpenWindow(first, within: 5);
        // Looked up once and kept, so the last click goes to the first window's button and not to
        // that of the second.
        var close = Find.ByName("Close")!;

        evening.Click(close);
        evening.Click(second);
        evening.Click(close);

        evening.Seconds(1);
        Assert.Single(Find.AllByType<TableWindow>(), window => window.Switch.Active);
    }
}
