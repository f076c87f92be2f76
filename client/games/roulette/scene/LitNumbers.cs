using System.Collections.Immutable;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Lights the numbers that the bet under the pointer covers, and the one that has won.
public sealed class LitNumbers : Component
{
    const float InSeconds = 0.08f, OutSeconds = 0.18f, BreathSeconds = 1.8f, BreathDepth = 0.3f;

    readonly List<Picture> lights = [];
    ImmutableArray<int> pointedAt = [];
    RouletteTable table = null!;
    float breath;

    public RouletteResults Results = null!;

    internal static LitNumbers Add(Node stage, ClothPlan plan, RouletteTable table)
    {
        var node = Node.WithRect("LitNumbers", stage);
        node.Rect!.Stretch();
        return node.Add<LitNumbers>(numbers => numbers.Build(plan, table));
    }

    void Build(ClothPlan plan, RouletteTable table)
    {
        this.table = table;
        Add("0", ClothPlan.ZeroBounds, density => LitNumberPainter.PaintZero(plan, 0, density));
        for (var number = 1; number <= plan.Numbers; number++)
        {
            var lit = number;
            Add($"{number}", plan.Cell(number), density => LitNumberPainter.Paint(plan, lit, density));
        }

        void Add(string name, SkiaSharp.SKRect place, Func<float, Painting> paint)
        {
            var light = Node.AddPainted(name, Painted.Get($"lit {plan.Columns} {name}", paint));
            light.Rect.At(place.Left, place.Top, place.Width, place.Height);
            light.DrawnAlpha = 0;
            lights.Add(light);
        }
    }

    protected override void OnStart() => table.NumbersPointedAt.Add(numbers => pointedAt = numbers);

    protected override void OnLateFrame()
    {
        // A pointer that rests on the cloth must not hide which number has won.
        if (!table.TakesBets)
            pointedAt = [];
        breath = Results.isAnim ? breath + Time.Delta / BreathSeconds : 0;
        for (var number = 0; number < lights.Count; number++)
        {
            var hasWon = Results.isAnim && Results.MarkedNumber == number;
            var wanted = hasWon ? 1 - BreathDepth * (0.5f - 0.5f * MathF.Cos(breath * MathF.Tau)) : pointedAt.Contains(number) ? 1 : 0;
            var light = lights[number];
            if (light.DrawnAlpha != wanted)
                light.DrawnAlpha = Maths.MoveTowards(light.DrawnAlpha, wanted, Time.Delta / (wanted > light.DrawnAlpha ? InSeconds : OutSeconds));
        }
    }
}
