namespace Salon.Client.Art;

/// The pockets of a wheel, clockwise seen from above.
public sealed record WheelPlan(params IReadOnlyList<WheelPocket> Pockets)
{
    public static readonly WheelPlan European = Numbers(
        0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10,
        5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7, 28, 12, 35, 3, 26);

    public float DegreesPerPocket => 360f / Pockets.Count;

    public int IndexOf(string label)
    {
        for (var i = 0; i < Pockets.Count; i++)
            if (Pockets[i].Label == label)
                return i;
        return -1;
    }

    public static WheelPlan Numbers(params ReadOnlySpan<int> numbers)
    {
        var pockets = new WheelPocket[numbers.Length];
        for (var i = 0; i < numbers.Length; i++)
            pockets[i] = new(numbers[i].ToString(), Art.Pockets.ColorOf(numbers[i]));
        return new(pockets);
    }
}

public readonly record struct WheelPocket(string Label, PocketColor Color);
