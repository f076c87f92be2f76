/*
 * Saves pictures of the sign-in, the sound control at a table and the lobby through
 * TestHost.Picture; it asserts nothing itself.
 */
using Salon.Engine;

namespace Salon.Client.Tests.Session;

public class PictureTests
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    public void Sign_in(int width, int height)
    {
        using var evening = new Evening();
        Screen.Window = new(width, height);
        evening.Frames(5);
        TestHost.Picture($"session/sign-in-{height}.png");
    }

    [Fact]
    public void Sound_over_a_table()
    {
        using var evening = Evening.At("ERoulette");
        evening.Click("SoundKey");
        evening.Seconds(1);
        TestHost.Picture("session/sound-at-table.png");
    }

    /// <summary>
    /// File names hold the number of rooms and the width but not the height, so a new row needs a
    /// pair not yet used, or it would overwrite a picture.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 3)]
    [InlineData(1920, 1080, 3)]
    [InlineData(1280, 720, 17)]
    [InlineData(1280, 720, 31)]
    [InlineData(960, 720, 31)]
    public void Lobby(int width, int height, int rooms)
    {
        using var evening = Evening.InLobby(11640.5, Rooms.Some(rooms));
        Screen.Window = new(width, height);
        evening.Seconds(2);
        TestHost.Picture($"session/lobby-{rooms}-{width}.png");
        // The pictures build on one another: the password panel is opened in the lobby where the
        // sound control was already clicked.
        evening.Click("SoundBg");
        evening.Hover("Play");
        evening.Seconds(1);
        TestHost.Picture($"session/sound-{rooms}-{width}.png");
        evening.Click("Password");
        evening.Seconds(1);
        TestHost.Picture($"session/password-{rooms}-{width}.png");
    }
}
