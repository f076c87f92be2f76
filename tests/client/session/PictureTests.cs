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
}
