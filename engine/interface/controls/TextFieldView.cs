/*
 * Chooses which part of the text the label shows and draws the caret and selection over that part.
 * CaretMoved restarts the blinking, then calls ShowText and ShowCaret in this order, because
 * ShowCaret reads the label's text and shownFrom, which ShowText sets. OnLateFrame repeats the
 * first when the label's width has changed and the second while editing, for the blinking.
 * CaretView keeps the resulting areas and colours and rebuilds its mesh only when they differ.
 */
using System.Numerics;
using Salon.Engine.Text;

namespace Salon.Engine;

/// The visible part of the text: as much as fits, always including the caret.
public sealed partial class TextField
{
    [NotCopied] CaretView? caret;
    /// <summary>
    /// Index in the text of the label's first character; place in label = place in text -
    /// shownFrom.
    /// </summary>
    [NotCopied] int shownFrom;
    [NotCopied] float shownWidth;
    [NotCopied] double caretMovedAt;

    void CaretMoved()
    {
        caretMovedAt = Time.RealNow;
        ShowText();
        ShowCaret();
    }

    protected override void OnCreate()
    {
        var node = Node.ChildList.Find(child => child.Get<CaretView>() is not null);
        if (node is null)
        {
            node = Node.WithRect("", Node);
            node.ToBack();
            node.Rect!.Stretch();
        }
        // Other code looks it up by this name to change its material.
        node.Name = $"{Name} Input Caret";
        caret = node.GetOrAdd<CaretView>();
        // It is stretched over the field and would otherwise catch the pointer.
        caret.TakesPointer = false;
        ShowCaret();
    }

    protected override void OnLateFrame()
    {
        if (TextLabel is { } label && label.Rect.Width != shownWidth)
            ShowText();
        if (Editing)
            ShowCaret();
    }

    void ShowText()
    {
        if (Placeholder is not null)
            Placeholder.Enabled = text.Length == 0;
        if (TextLabel is not { } label)
            return;
        // Fits measures the plain characters on one line, so the label must not interpret markup
        // or wrap.
        label.Rich = label.Wraps = false;
        shownWidth = label.Rect.Width;
        // One mask per character keeps the places in the label and in the text the same.
        var all = Kind == TextKind.Password ? new string(Mask, text.Length) : text;
        label.Text = Fits(label, all) ? all[(shownFrom = 0)..] : Part(label, all);
    }

    string Part(Label label, string all)
    {
        // Keeps the previous start while editing, so the text scrolls only when it must. With 10
        // equally wide characters, room for 4, the caret at 7 and a start of 0, the start becomes
        // 3 and the label shows places 3 to 7.
        shownFrom = Editing ? Math.Min(shownFrom, Caret) : 0;
        if (Editing)
            shownFrom = Math.Max(shownFrom, Caret - Most(Caret, count => Fits(label, all.AsSpan(Caret - count, count))));
        // Moves the start back when the end of the text would leave room unused, as after
        // deleting.
        shownFrom = Math.Min(shownFrom, all.Length - Most(all.Length, count => Fits(label, all.AsSpan(all.Length - count))));
        return all.Substring(shownFrom, Most(all.Length - shownFrom, count => Fits(label, all.AsSpan(shownFrom, count))));
    }

    /// The largest count up to `most` that fits. It never measures much more than that, however long the text is.
    static int Most(int most, Func<int, bool> fits)
    {
        // Doubles until a count fails, then halves the gap. If 5 of 10 fit, it tries 1, 2, 4, 8,
        // then 6 and 5. This relies on a longer part never fitting where a shorter one doesn't.
        var (good, bad) = (0, 1);
        while (bad <= most && fits(bad))
            (good, bad) = (bad, 2 * bad);
        // Keeps the search from asking for more than `most`, which would slice beyond the text.
        bad = Math.Min(bad, most + 1);
        while (bad - good > 1)
        {
            var middle = (good + bad) / 2;
            if (fits(middle))
                good = middle;
            else
                bad = middle;
        }
        return good;
    }

    static bool Fits(Label label, ReadOnlySpan<char> part) =>
        GlyphRun.Width(label.Face, part, label.Size, label.Tracking, label.TabularDigits) <= label.Rect.Width;

    void ShowCaret()
    {
        // Null until OnCreate has run, while text may be set earlier.
        if (caret.IfAlive() is not { } view)
            return;
        if (!Editing || TextLabel is not { } label)
        {
            view.Show(default, default, Color.Clear);
            return;
        }
        if (label.Node.Parent == view.Node.Parent && view.Node.Index > label.Node.Index)
            view.Node.Index = label.Node.Index;
        var length = label.Text.Length;
        var at = label.PlaceBefore(Math.Clamp(Caret - shownFrom, 0, length));
        // The selection can reach beyond the shown part: with shownFrom 3 and 4 characters shown,
        // 1 to 9 becomes 0 to 4.
        var from = label.PlaceBefore(Math.Clamp(SelectedFrom - shownFrom, 0, length));
        var to = label.PlaceBefore(Math.Clamp(SelectedTo - shownFrom, 0, length));
        var (bottom, height) = label.CaretReach;
        // The fraction of the current blink; the first half is lit, so the caret is visible right
        // after each move.
        var blink = (Time.RealNow - caretMovedAt) * CaretBlinksPerSecond % 1;
        var isLit = CaretBlinksPerSecond <= 0 || blink < 0.5;
        var bar = isLit && !ReadOnly ? new Area(at - CaretWidth / 2, bottom, CaretWidth, height) : default;
        view.Show(Within(label, view, bar), Within(label, view, new(from, bottom, to - from, height)), CaretColor, SelectionColor);
    }

    /// Converts an area from the label's coordinates to the caret's.
    static Area Within(Label label, CaretView view, Area area)
    {
        var low = view.Node.ToLocal(label.Node.ToWorld(new(area.Left, area.Bottom, 0)));
        var high = view.Node.ToLocal(label.Node.ToWorld(new(area.Right, area.Top, 0)));
        return Area.Between(low.X, low.Y, high.X, high.Y);
    }
}

/// Draws the caret and the selection of a text field.
public sealed class CaretView : Graphic
{
    Area bar, selected;
    Color barColor, selectedColor;

    internal override PixelFit PixelFit => PixelFit.Edges;

    internal void Show(Area bar, Area selected, Color barColor, Color selectedColor = default)
    {
        // ShowCaret runs every frame while editing; without this check the mesh would be rebuilt
        // each time.
        if ((bar, selected, barColor, selectedColor) == (this.bar, this.selected, this.barColor, this.selectedColor))
            return;
        (this.bar, this.selected, this.barColor, this.selectedColor) = (bar, selected, barColor, selectedColor);
        MeshChanged();
    }

    protected internal override void Fill(MeshBuilder mesh)
    {
        // The selection is added first so that the caret lies on top of it.
        if (selected.Width > 0)
            mesh.AddQuad(selected, selectedColor * Color, default, Vector2.One);
        if (bar.Width > 0)
            mesh.AddQuad(bar, barColor * Color, default, Vector2.One);
    }
}
