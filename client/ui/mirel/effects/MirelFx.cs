using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Gives text and panels their finishing touches.
public static class MirelFx
{
    const float SmallestFloat = 1.401298e-45f;

    /// If false, set end states at once.
    public static bool CanTween => Game.Playing;

    public static float InOutSine(float t) => 0.5f - 0.5f * MathF.Cos(MathF.PI * Math.Clamp(t, 0, 1));

    /// Groups things that move independently. They are still drawn in the parent's order.
    public static Canvas NestedCanvas(Node node)
    {
        var canvas = node.GetOrAdd<Canvas>();
        canvas.OwnOrder = false;
        return canvas;
    }

    public static MirelTracking Track(Label text, float tracking)
    {
        text.Rich = false;
        text.Wraps = false;
        var effect = text.Node.GetOrAdd<MirelTracking>();
        effect.Tracking = tracking;
        ShadowLast(text.Node);
        return effect;
    }

    public static MirelGradient Foil(Label text, float alpha) =>
        Gradient(text, MirelTheme.TextFoilTop, MirelTheme.TextFoilBottom, alpha);

    public static MirelGradient Gradient(Graphic graphic, Color top, Color bottom, float alpha)
    {
        var gradient = graphic.Node.GetOrAdd<MirelGradient>();
        gradient.SetColors(top, bottom);
        graphic.Color = Color.White.WithAlpha(alpha);
        ShadowLast(graphic.Node);
        return gradient;
    }

    public static Shadow DropShadow(Graphic graphic, Color colour, Vector2 distance)
    {
        var shadow = PlainShadow(graphic.Node) ?? graphic.Node.Add<Shadow>();
        shadow.Color = colour;
        shadow.Distance = distance;
        shadow.UsesGraphicAlpha = true;
        return shadow;
    }

    /// Effects run in the order in which they were added. A drop shadow must copy the result of the others.
    public static void ShadowLast(Node node)
    {
        if (PlainShadow(node) is not { } old)
            return;
        old.Remove();
        node.Add<Shadow>(shadow =>
        {
            shadow.Color = old.Color;
            shadow.Distance = old.Distance;
            shadow.UsesGraphicAlpha = old.UsesGraphicAlpha;
        });
    }

    internal static bool Approximately(float a, float b) =>
        Math.Abs(a - b) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * SmallestFloat);

    internal static Quaternion Turned(float degrees) => Maths.Turn(degrees, Vector3.UnitZ);

    static Shadow? PlainShadow(Node node) => node.Get<Shadow>() is { } first and not Outline ? first : null;
}
