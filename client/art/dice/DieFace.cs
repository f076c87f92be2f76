using System.Numerics;

namespace Salon.Client.Art;

/// Positions of the pips. Opposite faces of a die add up to seven.
static class DieFace
{
    public const float PipSpacing = 0.5f, PipRadius = 0.17f, RingWidth = 0.045f;

    static readonly Vector2[][] pips =
    [
        [new(0, 0)],
        [new(-1, -1), new(1, 1)],
        [new(-1, -1), new(0, 0), new(1, 1)],
        [new(-1, -1), new(1, 1), new(-1, 1), new(1, -1)],
        [new(-1, -1), new(1, 1), new(-1, 1), new(1, -1), new(0, 0)],
        [new(-1, -1), new(1, 1), new(-1, 1), new(1, -1), new(-1, 0), new(1, 0)],
    ];

    public static ReadOnlySpan<Vector2> Pips(int value) => pips[value - 1];

    /// The single pip of the one is larger, and ruby.
    public static float RadiusOf(int value) => value == 1 ? PipRadius * 1.35f : PipRadius;
}
