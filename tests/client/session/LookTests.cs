/*
 * Runs the sign-in, the lobby and the sound switch at several window sizes and fails on texts that
 * Evening.BadTexts reports. In the first two tests the window changes after the Evening has begun,
 * so the layout must follow a new size.
 */
using Salon.Engine;
using Salon.GameServer;

namespace Salon.Client.Tests.Session;

/// Set SALON_PICTURES=1 to save the pictures as well, and look at them.
public class LookTests
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    [InlineData(640, 480)]
    public void Sign_in(int width, int height)
    {
        using var evening = new Evening();
        Screen.Window = new(width, height);
        // Closing the house before Enter keeps the sign-in from succeeding, so its scene is the
        // one checked.
        evening.House.IsClosed = true;
        evening.Press(Key.Enter);
        evening.Seconds(1);
        Assert.Empty(Evening.BadTexts());
        Evening.Show($"session/sign-in-{height}");
    }

    [Theory]
    [InlineData(3, 1920, 1080)]
    [InlineData(17, 1280, 720)]
    [InlineData(31, 1280, 720)]
    [InlineData(31, 640, 480)]
    [InlineData(31, 1680, 720)]
    public void Lobby(int rooms, int width, int height)
    {
        using var evening = new Evening(rooms: Rooms.Some(rooms));
        evening.SignIn("Annabella.Wu");
        // A balance of millions with cents makes for a wide text.
        evening.House.All.TopUp("Annabella.Wu", 9_901_640.75m);
        Screen.Window = new(width, height);
        evening.Seconds(1);
        evening.Hover("Play");
        evening.Click("SoundBg");
        evening.Seconds(1);
        Assert.Empty(Evening.BadTexts());
        Evening.Show($"session/lobby-{rooms}-{width}");

        evening.Click("Password");
        // Submitting empty fields brings up an explanation, so that text is checked too.
        evening.Click("updateButton");
        evening.Seconds(1);
        Assert.Empty(Evening.BadTexts());
        Evening.Show($"session/password-{rooms}-{width}");
    }

    [Fact]
    public void Sound_switch()
    {
        using var evening = Evening.At("ERoulette");
        evening.Click("SoundButton");
        evening.Seconds(1);
        // Only texts with "SOUND" count here; others reported at the table do not fail this test.
        Assert.DoesNotContain(Evening.BadTexts(), text => text.Contains("SOUND"));
        Evening.Show("session/sound-switch");
    }
}
