using System.Numerics;

namespace Salon.Engine;

/// Looks along its node's z axis. The interface's cameras are orthographic and don't turn; solids may be seen in perspective.
public sealed class Camera : Component
{
    /// Higher ones are drawn over lower ones.
    public float Depth { get; set; }
    /// Its part of the screen, in shares from the lower left.
    public Area View { get; set; } = new(0, 0, 1, 1);
    public bool Orthographic { get; set; } = true;
    /// Half the height that it sees, in world units.
    public float OrthographicSize { get; set; } = 1;
    /// Degrees from top to bottom.
    public float FieldOfView { get; set; } = 60;

    public float Aspect => Screen.Width * View.Width / (Screen.Height * View.Height);

    public Vector2 ToScreen(Vector3 inWorld)
    {
        var middle = Node.Position;
        var unit = Screen.Height * View.Height / (2 * OrthographicSize);
        return new Vector2(inWorld.X - middle.X, inWorld.Y - middle.Y) * unit + View.Center * new Vector2(Screen.Width, Screen.Height);
    }

    public Vector3 ToWorld(Vector2 onScreen, float z)
    {
        var middle = Node.Position;
        var unit = Screen.Height * View.Height / (2 * OrthographicSize);
        var place = (onScreen - View.Center * new Vector2(Screen.Width, Screen.Height)) / unit;
        return new(middle.X + place.X, middle.Y + place.Y, z);
    }
}
