using System.Numerics;

namespace Salon.Client.Art;

/// The wheel's profile: radius and height of each part, from the outer base inwards. The outer radius is 1.
static class WheelProfiles
{
    public static readonly Vector2[]
        Rim =
        [
            new(0.955f, -0.03f), new(0.985f, 0), new(0.998f, 0.05f), new(1, 0.13f),
            new(0.997f, 0.155f), new(0.988f, 0.172f), new(0.972f, 0.18f), new(0.945f, 0.18f),
        ],
        RimBead = [new(0.945f, 0.18f), new(0.942f, 0.186f), new(0.934f, 0.188f), new(0.926f, 0.186f), new(0.922f, 0.178f)],
        Track =
        [
            new(0.922f, 0.178f), new(0.916f, 0.15f), new(0.908f, 0.125f),
            new(0.895f, 0.112f), new(0.875f, 0.106f), new(0.855f, 0.106f),
        ],
        TrackBead = [new(0.855f, 0.106f), new(0.85f, 0.108f), new(0.843f, 0.106f)],
        Apron = [new(0.843f, 0.106f), new(0.78f, 0.082f), new(0.72f, 0.06f), new(0.66f, 0.04f), new(0.64f, 0.034f)],
        Lip = [new(0.64f, 0.034f), new(0.634f, 0.036f), new(0.628f, 0.032f), new(0.626f, 0)];

    public static readonly Vector2[]
        Edge = [new(0.62f, -0.02f), new(0.62f, 0.022f), new(0.616f, 0.026f), new(0.608f, 0.026f), new(0.604f, 0.022f)],
        Numbers = [new(0.604f, 0.022f), new(0.512f, 0)],
        Sill = [new(0.512f, 0), new(0.508f, 0.003f), new(0.502f, 0.001f), new(0.5f, -0.006f)],
        Pocket =
        [
            new(0.5f, -0.006f), new(0.492f, -0.034f), new(0.48f, -0.042f),
            new(0.42f, -0.042f), new(0.402f, -0.036f), new(0.396f, -0.004f),
        ],
        Hoop = [new(0.396f, -0.004f), new(0.392f, 0.004f), new(0.384f, 0.006f), new(0.376f, 0.004f)],
        Cone = [new(0.376f, 0.004f), new(0.32f, 0.018f), new(0.25f, 0.04f), new(0.18f, 0.068f), new(0.13f, 0.094f)],
        Turret =
        [
            new(0.13f, 0.094f), new(0.128f, 0.102f), new(0.118f, 0.106f), new(0.104f, 0.106f), new(0.092f, 0.112f), new(0.076f, 0.128f),
            new(0.056f, 0.142f), new(0.042f, 0.158f), new(0.036f, 0.178f), new(0.04f, 0.192f), new(0.052f, 0.2f), new(0.056f, 0.212f),
            new(0.052f, 0.224f), new(0.036f, 0.232f), new(0.026f, 0.246f), new(0.024f, 0.262f), new(0.032f, 0.274f), new(0.036f, 0.288f),
            new(0.03f, 0.304f), new(0.016f, 0.315f), new(0.0001f, 0.319f),
        ];

    public static readonly Vector2[][] All =
        [Rim, RimBead, Track, TrackBead, Apron, Lip, Edge, Numbers, Sill, Pocket, Hoop, Cone, Turret];

    public static readonly Vector2[] Arm =
        [new(0.011f, 0.03f), new(0.0085f, 0.07f), new(0.0085f, 0.125f), new(0.012f, 0.132f), new(0.0085f, 0.139f)];
    public const float ArmHeight = 0.212f, KnobRadius = 0.019f, KnobPlace = 0.152f;

    public const float Foot = -0.035f, PocketFloor = -0.042f, PocketInner = 0.396f, PocketOuter = 0.501f;
    public const float PocketMiddle = 0.452f, FretHeight = -0.0045f;
    public const float BallRadius = 0.026f, TrackMiddle = 0.882f;

    /// Height of the upper surface.
    public static float HeightAt(float radius)
    {
        foreach (var profile in All)
            for (var i = 1; i < profile.Length; i++)
            {
                var (outer, inner) = (profile[i - 1], profile[i]);
                if (radius <= outer.X && radius >= inner.X && outer.X > inner.X)
                    return outer.Y + (inner.Y - outer.Y) * (outer.X - radius) / (outer.X - inner.X);
            }
        return 0;
    }
}
