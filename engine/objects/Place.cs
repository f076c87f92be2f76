using System.Numerics;

namespace Salon.Engine;

/// A node's position, rotation and scale: local values are set, world values are computed from the parents when read.
public sealed partial class Node
{
    static int changes;

    /// Changes whenever any node's position or rectangle does.
    internal static int Changes => changes;

    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Matrix4x4 world = Matrix4x4.Identity;
    bool placeChanged = true;
    int checkedAt = -1, placeVersion, parentVersion = -1;

    public Vector3 LocalPosition
    {
        get { Settle(); return localPosition; }
        set
        {
            if (Rect is { } rect)
                rect.MoveTo(value);
            else if (localPosition != value)
                localPosition = value;
            else
                return;
            PlaceChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set { if (localRotation != value) { localRotation = value; PlaceChanged(); } }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { if (localScale != value) { localScale = value; PlaceChanged(); } }
    }

    public Matrix4x4 World { get { Settle(); return world; } }

    /// From its own x and y to the world's, for flat nodes.
    internal Matrix3x2 ToPlane()
    {
        Settle();
        return new(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
    }

    /// Converts a position from the world's x and y to its own; null if the node is seen edge-on.
    internal Vector2? FromPlane(Vector2 place)
    {
        Settle();
        if (world is { M12: 0, M21: 0 } && world.M11 != 0 && world.M22 != 0)
            return new((place.X - world.M41) / world.M11, (place.Y - world.M42) / world.M22);
        return Matrix3x2.Invert(ToPlane(), out var back) ? Vector2.Transform(place, back) : null;
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is null ? value : Vector3.Transform(value, Inverse(Parent.World));
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// The scale in the world; exact unless a parent is both rotated and stretched.
    public Vector3 Scale => Parent is null ? localScale : Parent.Scale * localScale;

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);
    public Vector3 ToLocal(Vector3 inWorld) => Vector3.Transform(inWorld, Inverse(World));

    public void TurnAbout(Vector3 point, Vector3 axis, float degrees)
    {
        var turn = Maths.Turn(degrees, axis);
        Position = point + Vector3.Transform(Position - point, turn);
        Rotation = turn * Rotation;
    }

    /// Changes whenever the node's rectangle or its place in the world does.
    public int PlaceVersion { get { Settle(); return placeVersion; } }

    internal void PlaceChanged()
    {
        placeChanged = true;
        changes++;
    }

    internal void Settle()
    {
        if (checkedAt == changes)
            return;
        Parent?.Settle();
        var above = Parent?.placeVersion ?? 0;
        if (placeChanged || above != parentVersion)
        {
            placeChanged = false;
            parentVersion = above;
            if (Rect is { } rect)
                localPosition = rect.Settle(Parent?.Rect, localPosition.Z);
            world = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation)
                * Matrix4x4.CreateTranslation(localPosition);
            if (Parent is not null)
                world *= Parent.world;
            placeVersion++;
        }
        checkedAt = changes;
    }

    /// A flat node may have a depth of zero, which has no inverse; its x and y can still be converted.
    static Matrix4x4 Inverse(Matrix4x4 matrix)
    {
        if (Matrix4x4.Invert(matrix, out var inverse))
            return inverse;
        var depth = Vector3.Cross(new(matrix.M11, matrix.M12, matrix.M13), new(matrix.M21, matrix.M22, matrix.M23));
        if (depth == Vector3.Zero)
            return Matrix4x4.Identity;
        (matrix.M31, matrix.M32, matrix.M33) = (depth.X, depth.Y, depth.Z);
        return Matrix4x4.Invert(matrix, out inverse) ? inverse : Matrix4x4.Identity;
    }
}
