using System.Numerics;

namespace Salon.Engine;

/// Distances from the four edges of a rectangle.
public readonly record struct Inset(float Left, float Top, float Right, float Bottom)
{
    public static Inset All(float by) => new(by, by, by, by);

    internal Vector2 Size => new(Left + Right, Top + Bottom);
}

/// Arranges its node's children. Runs once a frame, after routines and tweens.
public abstract class Layout : Component
{
    [NotCopied] readonly List<NodeRect> children = [];

    public Inset Padding { get; set => Set(ref field, value); }
    public Anchor ChildAnchor { get; set => Set(ref field, value); } = Anchor.UpperLeft;

    /// The size that its content needs.
    public abstract Vector2 PreferredSize { get; }
    protected internal abstract void Arrange();

    /// Arranges everything now, for code that needs final sizes in the middle of a frame.
    public static void SettleNow() => InterfaceLayout.Arrange();

    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        InterfaceLayout.Ask();
    }

    /// The children to be arranged.
    private protected List<NodeRect> Children
    {
        get
        {
            children.Clear();
            foreach (var child in Node.ChildList)
                if (child is { Active: true, Alive: true, Rect: { } rect } && child.Get<LayoutHints>() is not { Ignored: true })
                    children.Add(rect);
            return children;
        }
    }

    /// The fraction of free space to the left of the content and above it: 0, a half or 1.
    private protected Vector2 Before => new((int)ChildAnchor % 3 / 2f, (int)ChildAnchor / 3 / 2f);

    internal override void EnabledChanged(bool on) => InterfaceLayout.Ask();
}

/// Sizes that a child asks of the layout around it.
public sealed class LayoutHints : Component
{
    public bool Ignored { get; set => Set(ref field, value); }
    public float MinWidth { get; set => Set(ref field, value); } = -1;
    public float MinHeight { get; set => Set(ref field, value); } = -1;
    public float PreferredWidth { get; set => Set(ref field, value); } = -1;
    public float PreferredHeight { get; set => Set(ref field, value); } = -1;
    public float FlexibleWidth { get; set => Set(ref field, value); } = -1;
    public float FlexibleHeight { get; set => Set(ref field, value); } = -1;

    static void Set<T>(ref T field, T value)
    {
        field = value;
        InterfaceLayout.Ask();
    }
}
