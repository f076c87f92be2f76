using System.Collections.Immutable;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Lights the numbers that the bet under the pointer covers, and the one that has won.
public sealed class LitNumbers : Component
{
    const float InSeconds = 0.08f, OutSeconds = 0.18f, BreathSeconds = 1.8f, BreathDepth = 0.3f;

    readonly List<(int Number, Picture Light)> lights = [];
    ImmutableArray<int> pointedAt = [];
    RouletteTable table = null!;
    float breath;

    public RouletteResults Results = null!;

    internal static LitNumbers Add(Node stage, RouletteTable table)
    {
        var node = Node.WithRect("LitNumbers", stage);
        node.Rect!.Stretch();
        var numbers = node.Add<LitNumbers>(numbers => numbers.table = table);
        var plan = table.Kind.Print;
        foreach (var number in table.Kind.Cloth.Numbers)
        {
            var lit = Painted.Get($"lit {plan.GetType().Name} {number}", density => plan.PaintLit(number, density));
            numbers.AddLight(node, number, lit, plan.FieldOf(number));
        }
        return numbers;
    }

    /// Adds a picture that fades in and out with the light of its number.
    public Picture AddLight(Node layer, int number, Sprite lit, SkiaSharp.SKRect place)
    {
        var light = layer.AddPainted($"Lit {number}", lit);
        light.Rect.At(place.Left, place.Top, place.Width, place.Height);
        light.DrawnAlpha = 0;
        lights.Add((number, light));
        return light;
    }

    protected override void OnStart() => table.NumbersPointedAt.Add(numbers => pointedAt = numbers);

    protected override void OnLateFrame()
    {
        // A pointer that rests on the cloth must not hide which number has won.
        if (!table.TakesBets)
            pointedAt = [];
        breath = Results.isAnim ? breath + Time.Delta / BreathSeconds : 0;
        foreach (var (number, light) in lights)
        {
            var hasWon = Results.isAnim && Results.MarkedNumber == number;
            var wanted = hasWon ? 1 - BreathDepth * (0.5f - 0.5f * MathF.Cos(breath * MathF.Tau)) : pointedAt.Contains(number) ? 1 : 0;
            var seconds = wanted > light.DrawnAlpha ? InSeconds : OutSeconds;
            if (light.DrawnAlpha != wanted)
                light.DrawnAlpha = Maths.MoveTowards(light.DrawnAlpha, wanted, Time.Delta / seconds);
        }
    }
}
