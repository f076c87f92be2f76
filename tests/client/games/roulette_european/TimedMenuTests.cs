/*
 * Checks the sliding menu of the timed roulette, which blocks clicks while it moves and closes
 * when a bet is placed.
 */
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class TimedMenuTests : AtATimedTable
{
    [Fact]
    public void The_menu_hangs_out_and_goes_back()
    {
        using var evening = Evening.At(Room);
        Table.OpenMenu();
        Assert.True(TestHost.Sees("ClickBlocker"));
        evening.Seconds(1);
        Assert.False(TestHost.Sees("ClickBlocker"));
        // The close button hangs at -183 when the menu is out and at -30 when it is back.
        Assert.Equal(-183, Table.closebtn.LocalPosition.Y, tolerance: 0.1);
        Table.OpenMenu();
        evening.Seconds(1);
        Assert.Equal(-30, Table.closebtn.LocalPosition.Y, tolerance: 0.1);
    }

    [Fact]
    public void A_chip_in_place_of_Replay_shuts_the_menu()
    {
        using var evening = Evening.At(Room, second: 45);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        NextRound(evening);
        Table.OpenMenu();
        evening.Seconds(1);
        Evening.PressSpot(STRAIGHT, 17);
        // The total is 10 and not 20: the chip replaces the last round's bet.
        Assert.Equal((true, 10), (Table.isMenuClosed, Table.totalBet));
    }
}
