/*
 * Turns a camera's aspect into a band number, which other classes use as an index into their own
 * tables.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

/// The screen shapes that tables are fitted to, from 5:4 (band 0) to 16:9 (band 4).
static class ScreenBands
{
    public const int Other = -1;

    /// <summary>
    /// The limits lie slightly below the true ratios: 16:9 is 1.78 against 1.7, and 4:3 is 1.333
    /// against 1.33.
    /// </summary>
    static readonly AspectBand bands = new(Other, (1.7f, 4), (1.6f, 3), (1.5f, 2), (1.33f, 1), (1.25f, 0));
    static readonly string[] labels = ["5:4 ", "4:3 ", "3:2 ", "16:10 ", "16:9 "];

    public static Camera Main => Find.ByTag("MainCamera")!.Get<Camera>()!;

    public static int Of(Camera camera) => (int)bands.At(camera.Aspect);

    public static void LogBand(Camera camera) =>
        Log.Info((Of(camera) == Other ? "Other " : labels[Of(camera)]) + NumberText.Of(camera.Aspect));
}
