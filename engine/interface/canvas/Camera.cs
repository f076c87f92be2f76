using System.Numerics;

namespace Salon.Engine;

/// Looks along the z axis, without perspective or rotation. Solids are shown by SolidView instead.
public sealed class Camera : Component
{
    static Camera? main;
    static int mainAt = -1;

    /// The visible camera tagged "MainCamera", or else the first one.
    public static Camera? Main
    {
        get
        {
            if (mainAt == Scenes.TreeVersion)
                return main;
            mainAt = Scenes.TreeVersion;
            return main = Find.ByTag("MainCamera")?.Get<Camera>() ?? Find.ByType<Camera>();
        }
    }

    /// Cameras with a higher depth are drawn on top.
    public float Depth { get; set { field = value; Scenes.TreeVersion++; } }
    /// The part of the screen that it fills, in fractions, from the lower left.
    public Area View { get; set; } = new(0, 0, 1, 1);
    /// Half the height of the visible area, in world units.
    public float OrthographicSize { get; set; } = 1;

    /// Width to height of the visible area. If it differs from the view's, the picture is stretched horizontally to fill the view.
    public float Aspect { get => field > 0 ? field : ViewAspect; set; }

    float ViewAspect => Screen.Width * View.Width / (Screen.Height * View.Height);

    /// Device pixels per world unit, horizontally and vertically.
    internal Vector2 PixelScale => new(PixelsPerUnit * (ViewAspect / Aspect), PixelsPerUnit);

    /// Device pixels per world unit.
    public float PixelsPerUnit => Screen.Height * View.Height / (2 * OrthographicSize);

    public Vector2 ToScreen(Vector3 inWorld)
    {
        var middle = Node.Position;
        return new Vector2(inWorld.X - middle.X, inWorld.Y - middle.Y) * PixelScale
            + View.Center * new Vector2(Screen.Width, Screen.Height);
    }

    public Vector3 ToWorld(Vector2 onScreen, float z)
    {
        var middle = Node.Position;
        var place = (onScreen - View.Center * new Vector2(Screen.Width, Screen.Height)) / PixelScale;
        return new(middle.X + place.X, middle.Y + place.Y, z);
    }
}
