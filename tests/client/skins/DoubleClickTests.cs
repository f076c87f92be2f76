/*
 * Clicks twice about the same spot, 0.25 s apart, and checks that the second click does nothing to
 * the screen that the first one uncovered. One test leaves a table for the lobby, the other closes
 * a window above the betting cloth; both run with and without taps. ComeToLeave opens the room and
 * returns where its way out is, which differs by skin and room.
 */
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

/// The second click of a double click is not meant for what the first one uncovers.
public class DoubleClickTests
{
    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "SingleChance")]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "ERouletteTimer")]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "Tamber")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "ERouletteTimer")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "Tamber")]
    [InlineData(ModernUiBootstrap.Skin.Classic, "SingleChance")]
    [InlineData(ModernUiBootstrap.Skin.Classic, "ERouletteTimer")]
    public void A_double_click_on_Leave_presses_nothing_in_the_lobby(ModernUiBootstrap.Skin skin, string room)
    {
        foreach (var taps in (bool[])[false, true])
        {
            using var evening = Skinned.InLobby(skin: skin);
            evening.Taps = taps;
            var leave = ComeToLeave(evening, room);

            evening.Click(leave);
            evening.Seconds(0.25);
            Assert.Equal("MainMenu", Evening.Scene);
            var pressed = new List<string>();
            // Recorders are added after the scene change, so that they sit on the lobby's buttons
            // and the first click is not counted.
            foreach (var button in Find.AllByType<Button>())
                button.Clicked.Add(() => pressed.Add(button.Name));
            evening.Click(leave);

            Assert.Empty(pressed);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_a_window_places_no_chip_but_the_next_click_does(bool taps)
    {
        using var evening = Evening.At("ERoulette");
        evening.Taps = taps;
        evening.Chip(10);
        var spot = TestHost.PlaceOf("36");
        evening.OpenWindow("Rules", 5);

        evening.Click(spot);
        evening.Seconds(0.25);
        // A finger rarely hits the same place twice.
        evening.Click(spot + new System.Numerics.Vector2(taps ? 15 : 0, 0));
        Assert.Equal(10_000, Evening.Table.ShownBalance);

        // Half a second after the first click the spot works again, and the chip of 10 leaves
        // 9,990.
        evening.Seconds(0.25);
        evening.Click(spot);
        Assert.Equal(9_990, Evening.Table.ShownBalance);
    }

    static System.Numerics.Vector2 ComeToLeave(Evening evening, string room)
    {
        if (room == "Tamber")
        {
            evening.OpenTamber(paints: false, 200);
            evening.Seconds(1);
            // A fixed point near the top right of a window of 1280 by 720, as y runs upwards: 720
            // - 29 = 691.
            return new(1230, 720 - 29);
        }
        evening.SitDown(room);
        evening.Seconds(1.1);
        if (TestHost.Sees("Leave"))
            return TestHost.PlaceOf("Leave");
        evening.Click("Menu");
        evening.Seconds(1.2);
        return TestHost.PlaceOf("LeaveTab");
    }
}
