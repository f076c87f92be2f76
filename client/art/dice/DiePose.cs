using System.Numerics;

namespace Salon.Client.Art;

/// A die's orientation: the top face, and the face towards the player before the die is turned by Yaw degrees.
public readonly record struct DiePose(int Top, float Yaw = 32)
{
    /// Faces in the order +x, -x, +y, -y, +z, -z, as on dice whose 1, 2 and 3 run anticlockwise around their corner.
    internal int[] Faces()
    {
        var front = Top is 2 or 5 ? 3 : 2;
        var right = Right(Top, front);
        return [right, 7 - right, Top, 7 - Top, front, 7 - front];
    }

    static int Right(int top, int front)
    {
        Vector3 up = Axis(top), near = Axis(front);
        var right = Vector3.Cross(up, near);
        return Enumerable.Range(1, 6).First(value => Axis(value) == right);
    }

    static Vector3 Axis(int value) => value switch
    {
        1 => Vector3.UnitX,
        2 => Vector3.UnitY,
        3 => Vector3.UnitZ,
        4 => -Vector3.UnitZ,
        5 => -Vector3.UnitY,
        _ => -Vector3.UnitX,
    };
}
