using System.Numerics;

namespace Salon.Engine;

/// Inner distances of a layout.
public readonly record struct Inset(float Left, float Top, float Right, float Bottom)
{
    public static Inset All(float by) => new(by, by, by, by);
}

/// Places its node's children. Runs when the layout settles, after routines and tweens.
public abstract class Layout : Component
{
    public Inset Padding { get; set; }
    public Anchor ChildAnchor { get; set; } = Anchor.UpperLeft;

    /// Size that its content asks for.
    public abstract Vector2 PreferredSize { get; }
    protected internal abstract void Arrange();
}

/// Children in a row or a column.
public sealed partial class LineLayout : Layout
{
    public bool IsVertical { get; set; }
    public float Spacing { get; set; }
    /// Gives children their preferred size along the line, instead of leaving their own.
    public bool SizesChildren { get; set; }
    /// Shares room that is left among the children.
    public bool ExpandsChildren { get; set; }
    /// Stretches children across the line.
    public bool FillsAcross { get; set; }
}

/// Children in cells of one size.
public sealed partial class GridLayout : Layout
{
    public Vector2 CellSize { get; set; } = new(100, 100);
    public Vector2 Spacing { get; set; }
    /// 0: as many as fit.
    public int Columns { get; set; }
}

/// What a child tells the layout around it.
public sealed class LayoutHints : Component
{
    public bool Ignored { get; set; }
    public float MinWidth { get; set; } = -1;
    public float MinHeight { get; set; } = -1;
    public float PreferredWidth { get; set; } = -1;
    public float PreferredHeight { get; set; } = -1;
    public float FlexibleWidth { get; set; } = -1;
    public float FlexibleHeight { get; set; } = -1;
}

/// Makes its node as large as its text or layout asks.
public sealed partial class SizeFitter : Component
{
    public bool FitsWidth { get; set; }
    public bool FitsHeight { get; set; }
}
