using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

static class Pinch
{
    /// The number of pixels by which the first two fingers moved closer together in this frame.
    public static float Closing
    {
        get
        {
            var (one, other) = (Input.Touches[0], Input.Touches[1]);
            var before = Vector2.Distance(one.Position - one.Movement, other.Position - other.Movement);
            return before - Vector2.Distance(one.Position, other.Position);
        }
    }
}
