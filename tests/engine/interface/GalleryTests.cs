/*
 * Opens every concrete page type of the gallery's assembly at two window heights, lets time run to
 * its first moment and saves a picture. A page passes if nothing was logged and if the labels
 * outside clip areas lie wholly on the screen.
 */
namespace Salon.Engine.Tests;

public class GalleryTests
{
    public static TheoryData<Type> Pages =>
        [.. typeof(GalleryPage).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(GalleryPage)) && !type.IsAbstract)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Each_page_opens_without_errors_and_fits_the_screen(Type type)
    {
        // Needs a public constructor without parameters on each page.
        var page = (GalleryPage)Activator.CreateInstance(type)!;
        foreach (var height in new[] { 720, 1080 })
        {
            using var host = new InterfaceScene(page.Build, height * 16 / 9, height);
            host.Seconds(page.Moments[0]);
            TestHost.Picture($"{page.Name}-{height}.png");

            Assert.Empty(Log.Recent);
            Assert.All(
                Find.AllByType<Label>(),
                label => Assert.True(label.Node.GetInParents<ClipArea>() is not null || Fits(label), label.Text));
        }
    }

    /// <summary>
    /// Corners exactly on an edge still fit.
    /// </summary>
    static bool Fits(Label label)
    {
        var corners = new System.Numerics.Vector3[4];
        label.Rect.WorldCorners(corners);
        return corners.All(corner => corner.X >= 0 && corner.Y >= 0 && corner.X <= Screen.Width && corner.Y <= Screen.Height);
    }
}
