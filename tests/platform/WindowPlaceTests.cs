/*
 * Checks where WindowPlace.On puts a remembered window when two displays stand side by side, the
 * second beginning at x = 1920.
 */
namespace Salon.Platform.Tests;

public class WindowPlaceTests
{
    static readonly ScreenArea[] displays = [new(0, 0, 1920, 1080), new(1920, 0, 2560, 1440)];

    /// <summary>
    /// A window out of reach is centered on the first display in its old size: (1920 − 1280) / 2 =
    /// 320 and (1080 − 720) / 2 = 180. The last row keeps its corner, but 100 × 9000 becomes 640 ×
    /// 1080, the height of the display.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 1280, 720, 100, 100, 1280, 720)]
    [InlineData(2500, 300, 1280, 720, 2500, 300, 1280, 720)]
    // Out of reach: that display is gone, or the title bar is above the edge.
    [InlineData(9000, 100, 1280, 720, 320, 180, 1280, 720)]
    [InlineData(100, -400, 1280, 720, 320, 180, 1280, 720)]
    [InlineData(10, 10, 100, 9000, 10, 10, 640, 1080)]
    public void A_remembered_window_reopens_on_a_visible_part_of_the_screen(
        int x, int y, int width, int height, int newX, int newY, int newWidth, int newHeight)
    {
        var place = new WindowPlace(x, y, width, height, WindowMode.Normal).On(displays);
        Assert.Equal(new WindowPlace(newX, newY, newWidth, newHeight, WindowMode.Normal), place);
    }
}
