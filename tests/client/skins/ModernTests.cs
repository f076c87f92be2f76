/*
 * Runs the client through simulated clicks, keys and clock steps, mostly in the Modern skin, and
 * checks what is then on screen. Each test opens an Evening with Skinned.AtSignIn or
 * Skinned.InLobby and disposes it at its end. Nothing moves until a test lets time pass with
 * Seconds or UntilScene, so each wait is part of the scenario. Nodes are looked up by name, which
 * ties the tests to the names the skins give them. Screen.Window is static, so a test that resizes
 * it sets 1280 by 720 again before it asserts.
 */
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

public class ModernTests
{
    [Fact]
    public void The_restyled_card_still_signs_in_and_shows_a_refusal()
    {
        using var evening = Skinned.AtSignIn(ModernUiBootstrap.Skin.Modern);
        evening.TypeCredentials("a guess");
        evening.Click("Submit");
        evening.Seconds(1);
        // The caption is compared too, because a refusal must also leave the button ready for
        // another try.
        Assert.Equal(("SIGN IN", "Invalid password"), (TestHost.Text("Submit"), TestHost.Text("status")));

        // There is no click first, so this passes only if the refusal left the focus in the
        // password field and the old guess does not stay in front of the new text.
        evening.Type(Evening.Password);
        evening.Click("rememberme");
        Assert.True(evening.Session.rememberMeToggle.On);
        evening.Click("Submit");
        evening.UntilScene("MainMenu");
        Skinned.AssertNoErrors();
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Modern)]
    [InlineData(ModernUiBootstrap.Skin.Classic)]
    public void The_update_window_covers_the_card_until_it_is_confirmed(ModernUiBootstrap.Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        evening.Session.showupdates!.Active = true;
        evening.Seconds(0.1);
        // The point lies near a corner of a 1280 by 720 window, away from the card, so a scrim
        // that covered just the card would fail here.
        Assert.Equal("UpdateScrim", HitTest.At(new(1230, 680))?.Name);
        evening.Click("ok");
        Assert.False(TestHost.Sees("updating") || TestHost.Sees("UpdateScrim"));
    }

    [Theory]
    [InlineData(960)]
    [InlineData(1280)]
    [InlineData(1680)]
    public void The_rows_of_tiles_are_as_wide_as_the_featured_table(int width)
    {
        using var evening = Skinned.InLobby(Skinned.AllRooms, ModernUiBootstrap.Skin.Modern);
        Screen.Window = new(width, 720);
        evening.Seconds(0.5);
        // Takes the right edge of the rightmost tile in each grid, not of the grid itself, so a
        // row that leaves space at its end is noticed.
        var ends = Find.ByType<ModernLobbySkin>()!.Node.GetAllInChildren<GridLayout>().ConvertAll(grid => grid.Node.Children.Max(End));
        var featured = End(TestHost.Shown("Featured"));
        // Restored before the assertions, so that a failure does not leave the static window size
        // changed for later tests.
        Screen.Window = new(1280, 720);

        // Assert.All passes on an empty list, so the count has to be checked first.
        Assert.Equal(2, ends.Count);
        Assert.All(ends, end => Assert.Equal(featured, end, 0.1f));

        // Converts to world coordinates, since edges of nodes under different parents can't be
        // compared in their local ones.
        static float End(Node node) => node.ToWorld(new(node.Rect!.Area.Right, 0, 0)).X;
    }

    [Fact]
    public void Pictures_are_sharp_in_a_wider_window()
    {
        using var evening = Skinned.InLobby(Skinned.AllRooms, ModernUiBootstrap.Skin.Modern);
        Screen.Window = new(1640, 800);
        evening.Seconds(2);
        var pictures = Find.AllByName("Art").ConvertAll(node => node.Get<Picture>()!);
        var scale = pictures[0].Node.GetInParents<Canvas>()!.Root.ScaleFactor;
        Screen.Window = new(1280, 720);

        Assert.NotEmpty(pictures);
        // A texture needs a pixel for each screen pixel it covers, less one for rounding: at a
        // scale of 1.25, a picture 200 units wide needs at least 249. The last argument names the
        // tile in a failure.
        Assert.All(pictures, art => Assert.True(art.Sprite!.Texture.Width >= scale * art.Rect.Width - 1, art.Node.Parent!.Parent!.Name));
    }

    [Fact]
    public void A_page_first_opened_after_a_table_has_its_pictures()
    {
        // Room ids are joined by backticks, so this lobby has two rooms.
        using var evening = Skinned.InLobby("DorarWheel`SicBo", ModernUiBootstrap.Skin.Modern);
        evening.Click("Tab_DRAW");
        evening.Seconds(1);
        evening.Click("Tile_DorarWheel");
        evening.UntilScene("DorarWheel");
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.Seconds(1);

        // OTHERS must not be opened before the visit to the table, or its pictures could already
        // exist and the test would prove nothing.
        evening.Click("Tab_OTHERS");
        evening.Seconds(1);

        Assert.True(TestHost.Shown("Tile_SicBo").Child("ArtFrame/Art")!.Get<Picture>()!.Enabled);
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void A_tile_is_enabled_again_after_a_refusal()
    {
        using var evening = Skinned.InLobby("DorarWheel", ModernUiBootstrap.Skin.Modern);
        Assert.True(TestHost.Sees("Section_MORE GAMES") && !TestHost.Sees("Section_LIVE NOW") && !TestHost.Sees("Soon"));
        // The refusal is used up by the first click, so the second click succeeds if the tile has
        // become clickable again.
        evening.House.All.RefuseNextJoin(1);
        evening.Click("Tile_DorarWheel");
        evening.Seconds(0.5);
        Assert.StartsWith("Couldn't open Dorar Wheel", Skinned.Toast);

        evening.Click("Tile_DorarWheel");
        evening.UntilScene("DorarWheel");
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void A_slow_join_in_the_Modern_skin_is_announced_and_a_late_answer_still_opens_the_table()
    {
        using var evening = Skinned.InLobby("DorarWheel`SicBo", ModernUiBootstrap.Skin.Modern);
        // The answer comes after 35 seconds, later than both notices: the checks below fall at
        // 10.5 and 30.5 seconds.
        evening.House.Delay("LR", 35);
        evening.Click("Tile_DorarWheel");
        evening.Seconds(10.5);
        Assert.Equal("Still opening Dorar Wheel…", Skinned.Toast);
        evening.Seconds(20);
        Assert.Equal("Couldn't open Dorar Wheel. Sign out and sign in again to retry.", Skinned.Toast);
        // Another tile is clicked while the first answer is still due. That answer comes about 4.5
        // seconds later, inside the 6 allowed, and must open Dorar Wheel and not Sic Bo.
        evening.Click("Tile_SicBo");
        evening.UntilScene("DorarWheel", within: 6);
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void A_double_click_in_the_Modern_corner_goes_back_only_one_screen()
    {
        using var evening = Skinned.InLobby(skin: ModernUiBootstrap.Skin.Modern);
        // One point serves for all three clicks: in the lobby it leads back to the sign-in, and
        // there it quits the game.
        var corner = new System.Numerics.Vector2(1220, 675);
        evening.Click(corner);
        evening.UntilScene("Loading");
        evening.Seconds(0.1);
        // Only 0.1 seconds after the new scene, this click counts as the second half of a double
        // click and must be ignored. After 0.6 seconds more, the same click is obeyed.
        evening.Click(corner);
        Assert.False(Game.QuitAsked);

        evening.Seconds(0.6);
        evening.Click(corner);
        Assert.True(Game.QuitAsked);
    }

    [Fact]
    public void Tab_stays_in_the_password_window_despite_the_tiles_behind_it()
    {
        using var evening = Skinned.InLobby(skin: ModernUiBootstrap.Skin.Modern);
        evening.Click(Skinned.Part("Password"));
        evening.Seconds(0.5);
        // The focus starts in currentpassword, and five steps must bring it back there. A step
        // onto a tile behind the window would end elsewhere.
        for (var i = 0; i < 5; i++)
            evening.Press(Key.Tab);
        Assert.Equal("currentpassword", Selection.Current?.Name);
    }

    [Fact]
    public void A_Modern_tab_shows_only_its_own_tiles_and_closed_rooms_say_so()
    {
        // The catalogue's rooms are not offered here, so the Sic Bo tile is shown but answers a
        // click with a notice.
        using var evening = Skinned.InLobby("NOROOM", ModernUiBootstrap.Skin.Modern);
        evening.Click("Tab_OTHERS");
        evening.Seconds(0.1);
        Assert.False(TestHost.Sees("Section_LIVE NOW") || TestHost.Sees("Tile_SingleChance"));
        evening.Click("Tile_SicBo");
        Assert.Equal("Sic Bo is coming soon", Skinned.Toast);
    }
}
