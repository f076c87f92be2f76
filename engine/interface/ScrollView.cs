using System.Numerics;

namespace Salon.Engine;

/// Shows a part of a larger content; moved by wheel, drag and scroll bars.
public sealed partial class ScrollView : Component
{
    public NodeRect? Content { get; set; }
    /// What the content is seen through; by default the node itself.
    public NodeRect? Viewport { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Elastic { get; set; } = true;
    public bool Inertia { get; set; } = true;
    /// Canvas units a wheel step.
    public float WheelStep { get; set; } = 40;
    public ScrollBar? VerticalBar { get; set; }
    public ScrollBar? HorizontalBar { get; set; }
    public Signal<Vector2> Moved { get; } = new();

    /// 0..1 each; 1 is top and right.
    public Vector2 Position { get => ReadPosition(); set => WritePosition(value); }
    public Vector2 Velocity { get; set; }
    public void Stop() => Velocity = default;
}

public sealed partial class ScrollBar : Control
{
    public bool IsVertical { get; set; } = true;
    public NodeRect? Handle { get; set; }
    /// 0..1; for a vertical bar 1 is the top.
    public float Value { get; set; } = 1;
    /// Share of the content that is seen.
    public float Shown { get; set; } = 1;
    public Signal<float> Changed { get; } = new();
}
