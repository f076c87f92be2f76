using System.Numerics;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Art;

/// The pockets of a wheel, clockwise as seen from above, and its materials.
public sealed record WheelPlan(params IReadOnlyList<WheelPocket> Pockets)
{
    public static readonly WheelPlan European = Numbers(WheelOrder.European);

    public Gradient Wood { get; init; } = Woods.Mahogany;

    /// Leaves of veneer around the wheel.
    public int Leaves { get; init; } = 16;

    /// Divides the texture resolution of apron and cone, for a wheel that the lobby doesn't prepare.
    public int Coarseness { get; init; } = 1;

    /// Of the digits in the ring's texture, which is stretched around the wheel.
    public Vector2 FigureScale { get; init; } = new(0.62f, 1.14f);

    /// Paints the cone instead of veneer: once around from left to right, and from the outer edge down to the inner one.
    public Action<SKCanvas, SKSize>? Cone { get; init; }

    public float DegreesPerPocket => 360f / Pockets.Count;

    public int IndexOf(int number)
    {
        for (var i = 0; i < Pockets.Count; i++)
            if (Pockets[i].Number == number)
                return i;
        return -1;
    }

    /// Green if the wheel has no such number.
    public PocketColor ColorOf(int number) => IndexOf(number) is >= 0 and var index ? Pockets[index].Color : PocketColor.Green;

    public static WheelPlan Numbers(IEnumerable<int> numbers) =>
        new([.. numbers.Select(number => new WheelPocket(number, Art.Pockets.ColorOf(number)))]);
}

public readonly record struct WheelPocket(int Number, PocketColor Color)
{
    public string Label => Pockets.LabelOf(Number);
}
