using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Dice;

/// The lit picture of a spot, on top of its print: faint under the pointer, pulsing if the spot has won.
public sealed class SpotLight : Component
{
    const float InSeconds = 0.08f, OutSeconds = 0.18f, BreathSeconds = 1.8f, PointedAt = 0.4f;

    Picture light = null!;
    float wonFor;

    public Func<bool> HasWon = () => false;

    public Func<bool> IsPointedAt = () => false;

    /// The brightness while the spot has not won, for example while a light runs over the spots.
    public Func<float> Passing = () => 0;

    /// The fraction of its light that it loses with each pulse.
    public float BreathDepth = 0.15f;

    /// The seconds between the win and the light.
    public float Delay;

    public static SpotLight Add(Node layer, string name, SKRect place, Sprite lit)
    {
        var picture = layer.AddPainted(name, lit);
        picture.Rect.At(place.Left, place.Top, place.Width, place.Height);
        picture.DrawnAlpha = 0;
        return picture.Node.Add<SpotLight>(added => added.light = picture);
    }

    /// Returns the brightness of one spot in a row, while a light runs over the row that many times during a roll.
    public static float Chase(float progress, float laps, int index, int count)
    {
        var head = Ease.OutQuad.At(progress) * laps * count - index;
        return progress >= 1 || head < 0 ? 0 : Math.Max(0, 1 - head % count / (count / 4f));
    }

    protected override void OnLateFrame()
    {
        wonFor = HasWon() ? wonFor + Time.Delta : 0;
        var wanted = wonFor > Delay ? 1 - BreathDepth * (0.5f - 0.5f * MathF.Cos((wonFor - Delay) / BreathSeconds * MathF.Tau))
            : IsPointedAt() ? PointedAt
            : Passing();
        if (light.DrawnAlpha != wanted)
            light.DrawnAlpha =
                Maths.MoveTowards(light.DrawnAlpha, wanted, Time.Delta / (wanted > light.DrawnAlpha ? InSeconds : OutSeconds));
    }
}
