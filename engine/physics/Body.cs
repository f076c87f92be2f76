using System.Numerics;

namespace Salon.Engine;

/// Moves its node. While kinematic, it follows its parent and is moved by code.
public sealed class Body : Component
{
    static readonly Vector3 gravity = new(0, -9.81f, 0);

    Vector3 torque;

    public bool Kinematic { get; set; }
    public bool UsesGravity { get; set; } = true;
    public bool RotationLocked { get; set; }
    public Vector3 Velocity { get; set; }
    /// In radians per second, around the world's axes.
    public Vector3 AngularVelocity { get; set; }
    /// The fraction of the angular velocity lost per second.
    public float AngularDrag { get; set; } = 0.05f;

    /// Applies for one step, as an acceleration around the body's own axes, regardless of mass.
    public void AddTorque(Vector3 aboutOwnAxes) => torque += aboutOwnAxes;

    protected override void OnEnable() => Physics.Add(this);
    protected override void OnDisable() => Physics.Remove(this);

    internal void Move(float seconds)
    {
        if (Kinematic)
        {
            torque = default;
            return;
        }
        AngularVelocity += Vector3.Transform(torque, Node.Rotation) * seconds;
        torque = default;
        if (UsesGravity)
            Velocity += gravity * seconds;
        if (Velocity != Vector3.Zero)
            Node.Position += Velocity * seconds;
        AngularVelocity *= Math.Max(0, 1 - AngularDrag * seconds);
        var turn = AngularVelocity.Length();
        if (!RotationLocked && turn > 1e-6f)
            Node.Rotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(AngularVelocity / turn, turn * seconds) * Node.Rotation);
    }
}
