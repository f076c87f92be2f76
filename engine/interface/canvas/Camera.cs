using System.Numerics;

namespace Salon.Engine;

/// Looks along its node's z axis, without perspective, and doesn't turn. Solids are seen by their views.
public sealed class Camera : Component
{
    static Camera? main;
    static int mainAt = -1;

    /// The shown one tagged "MainCamera", or the first that there is.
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

    /// Higher ones are drawn over lower ones.
    public float Depth { get; set { field = value; Scenes.TreeVersion++; } }
    /// Its part of the screen, in shares from the lower left.
    public Area View { get; set; } = new(0, 0, 1, 1);
    /// Half the height that it sees, in world units.
    public float OrthographicSize { get; set; } = 1;

    /// Of what it sees. Where it is set to another than its view's, the picture is stretched sideways to fill the view.
    public float Aspect { get => field > 0 ? field : ViewAspect; set; }

    float ViewAspect => Screen.Width * View.Width / (Screen.Height * View.Height);

    /// Device pixels a world unit, across and up.
    internal Vector2 PixelScale => new(PixelsPerUnit * (ViewAspect / Aspect), PixelsPerUnit);

    /// Device pixels a world unit.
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
