/*
 * Checks where layouts put their children and how fitted boxes grow. Each test builds a small tree
 * in an InterfaceScene, whose first frames settle the layout, and then compares rectangles. Places
 * writes them as text, so that one string in the test data covers all the children.
 */
using System.Numerics;

namespace Salon.Engine.Tests;

public class LayoutTests
{
    /// <summary>
    /// Writes each child as left, top, width and height, measured from the parent's upper left
    /// corner with y pointing down. Areas are relative to a node's own position, so that position
    /// is added first. Inactive children are listed too.
    /// </summary>
    static string Places(Node parent) => string.Join(" | ", parent.Children.Select(child =>
    {
        var (area, place) = (child.Rect!.Area, child.LocalPosition);
        var corner = parent.Rect!.Area;
        return $"{place.X + area.Left - corner.Left:0.#} {corner.Top - place.Y - area.Top:0.#} {area.Width:0.#} {area.Height:0.#}";
    }));

    /// <summary>
    /// Padding of 10 and spacing of 5 in a box of 300 leave 270 for three children. Expanded, each
    /// gets 90. With hints, the first takes 30, the last keeps 50 and the flexible one gets the
    /// remaining 190. Centred, the row is 160 wide and starts at (300 - 160) / 2 = 70.
    /// </summary>
    [Theory]
    [InlineData("", "10 10 50 20 | 65 10 50 20 | 120 10 50 20")]
    [InlineData("center", "70 40 50 20 | 125 40 50 20 | 180 40 50 20")]
    [InlineData("vertical", "10 10 50 20 | 10 35 50 20 | 10 60 50 20")]
    [InlineData("vertical fill", "10 10 280 20 | 10 35 280 20 | 10 60 280 20")]
    [InlineData("expand size", "10 10 90 20 | 105 10 90 20 | 200 10 90 20")]
    [InlineData("hints size", "10 10 30 20 | 45 10 190 20 | 240 10 50 20")]
    public void A_line_layout_positions_its_children(string how, string places)
    {
        LineLayout line = null!;
        using var host = new InterfaceScene(root =>
        {
            line = root.At("line", 0, 0, 300, 100).Add<LineLayout>();
            (line.Padding, line.Spacing) = (Inset.All(10), 5);
            for (var i = 0; i < 3; i++)
                line.Node.Box($"{i}", 0, 0, 50, 20, Color.White);
            // The words of the case switch the options on; the empty case leaves them all off.
            line.IsVertical = how.Contains("vertical");
            line.FillsAcross = how.Contains("fill");
            line.ExpandsChildren = how.Contains("expand");
            line.SizesChildren = how.Contains("size");
            if (how == "center")
                line.ChildAnchor = Anchor.MiddleCenter;
            if (!how.Contains("hints"))
                return;
            line.Node.Children[0].Add<LayoutHints>().PreferredWidth = 30;
            line.Node.Children[1].Add<LayoutHints>().FlexibleWidth = 1;
        });
        Assert.Equal(places, Places(line.Node));
    }

    /// <summary>
    /// Zero columns means as many as fit: two cells take 85 of the 100 units, three would need 130.
    /// A fixed count of 3 is kept although it overflows. Evening turns rows of 3 and 1 into 2 and
    /// 2. Two rows are 30 + 2 + 30 = 62 high.
    /// </summary>
    [Theory]
    [InlineData(3, false, "0 0 40 30 | 45 0 40 30 | 90 0 40 30 | 0 32 40 30", 62)]
    [InlineData(3, true, "0 0 40 30 | 45 0 40 30 | 0 32 40 30 | 45 32 40 30", 62)]
    [InlineData(0, false, "0 0 40 30 | 45 0 40 30 | 0 32 40 30 | 45 32 40 30", 62)]
    public void A_grid_grows_with_its_rows(int columns, bool evensRows, string places, float height)
    {
        GridLayout grid = null!;
        using var host = new InterfaceScene(root =>
        {
            grid = root.At("grid", 0, 0, 100, 10).Add<GridLayout>();
            (grid.CellSize, grid.Spacing, grid.Columns) = (new(40, 30), new(5, 2), columns);
            grid.EvensRows = evensRows;
            grid.Node.Add<SizeFitter>().FitsHeight = true;
            // The fifth box is inactive and must not take a cell. It is destroyed below because
            // Places would list it.
            for (var i = 0; i < 5; i++)
                grid.Node.Box($"{i}", 0, 0, 1, 1, Color.White).Node.Active = i < 4;
        });
        grid.Node.Children[4].Destroy();
        host.Frames(2);
        Assert.Equal((places, height), (Places(grid.Node), grid.Rect.Height));
    }

    /// <summary>
    /// The plate starts with its upper left corner at 100 100 and grows from 100 by 50 to 200 by
    /// 100. In the middle two cases the pivot point stays put. In the first and last the pivot is
    /// central, yet the corner on the anchor's side stays: the lower right one at 200 150 gives 0
    /// 50.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0.5f, 0.5f, "100 100")]    // as placed by At
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, "50 75")]
    [InlineData(0.5f, 0, 0.5f, 1, "50 100")]     // hangs below a point
    [InlineData(1, 0, 0.5f, 0.5f, "0 50")]
    public void A_box_that_fits_its_content_grows_from_its_pivot(float anchorX, float anchorY, float pivotX, float pivotY, string corner)
    {
        NodeRect rect = null!;
        using var host = new InterfaceScene(root =>
        {
            rect = root.At("plate", 0, 0, 100, 50).Rect!;
            rect.AnchorMin = rect.AnchorMax = new(anchorX, anchorY);
            rect.Pivot = new(pivotX, pivotY);
            // The pivot's place with y pointing up. The anchor's place on the 1280 by 720 canvas
            // is then subtracted, so every case starts with the same box.
            var place = new Vector2(100 + 100 * pivotX, 720 - 100 - 50 * (1 - pivotY));
            rect.AnchoredPosition = place - new Vector2(1280 * anchorX, 720 * anchorY);
            rect.Node.Add<SizeFitter>().Set(fitter => fitter.FitsWidth = fitter.FitsHeight = true);
            rect.Node.Add<LayoutHints>().Set(hints => (hints.PreferredWidth, hints.PreferredHeight) = (200, 100));
        });
        var middle = rect.Node.ToWorld(new(rect.Area.Left, rect.Area.Top, 0));
        Assert.Equal((corner, 200, 100), ($"{middle.X:0} {720 - middle.Y:0}", rect.Width, rect.Height));
    }

    /// <summary>
    /// Records the height at every reported change, so the length of the list shows how often the
    /// size was reported.
    /// </summary>
    class Listener : Component
    {
        public readonly List<float> Heights = [];
        protected override void OnRectChanged() => Heights.Add(Rect.Height);
    }

    [Fact]
    public void A_column_adapts_to_its_texts_in_the_same_frame_and_reports_its_size()
    {
        Label text = null!;
        Listener listener = null!;
        using var host = new InterfaceScene(root =>
        {
            var column = root.At("column", 0, 0, 200, 10);
            column.Add<LineLayout>().Set(line => line.IsVertical = line.SizesChildren = line.FillsAcross = true);
            column.Add<SizeFitter>().FitsHeight = true;
            listener = column.Add<Listener>();
            text = column.Text("short", 0, 0, 10, 10);
            column.Box("foot", 0, 0, 10, 30, Color.White);
        });
        var line = text.PreferredHeight;
        // Single also demands that opening the scene reported the size just once, not once per
        // layout pass.
        Assert.Equal(line + 30, listener.Heights.Single(), 0.01f);

        text.Text = "a text that is much too long for only a single line";
        host.Step();
        Assert.Equal(text.Lines.Count * line + 30, listener.Heights[^1], 0.01f);
        host.Frames(10);
        // Ten frames without a change must add no report.
        Assert.Equal(2, listener.Heights.Count);
        text.Text = "short";
        // Settles the layout at once, without running a frame.
        Layout.SettleNow();
        Assert.Equal(line + 30, listener.Rect.Height, 0.01f);
    }
}
