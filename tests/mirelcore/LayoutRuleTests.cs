/*
 * Pins the rules that turn window size, screen density, memory and error times into layout and
 * behaviour choices. GridMath and MirelRules are called as plain functions of their arguments, so
 * most rows sit on or beside a threshold. NetworkErrorWindow is the exception: it remembers
 * earlier calls, so its results depend on their order.
 */
using Salon.Client.Mirel.Core;

namespace Salon.MirelCore.Tests;

public class LayoutRuleTests
{
    /// <summary>
    /// A class begins exactly at its lower limit: 1100 is already Narrow and 1099.9 still Compact.
    /// </summary>
    [Theory]
    [InlineData(1099.9f, WidthClass.Compact, 24)]
    [InlineData(1100, WidthClass.Narrow, 32)]
    [InlineData(1240, WidthClass.Regular, 32)]
    [InlineData(1440, WidthClass.Wide, 40)]
    public void The_window_width_determines_class_and_gutter(float width, WidthClass expected, float gutter)
    {
        Assert.Equal(expected, GridMath.Classify(width));
        Assert.Equal(gutter, GridMath.Gutter(expected));
    }

    /// <summary>
    /// Five tiles in a width of 1000 take three columns and two rows, and two gaps of 20 leave
    /// (1000 - 40)/3 = 320 for a cell. A single tile stops at 360 however wide the window is.
    /// Without width or tiles the grid is empty.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 0, 0, 0, 0)]
    [InlineData(800, 0, 0, 0, 0, 0)]
    [InlineData(800, -3, 0, 0, 0, 0)]
    [InlineData(1000, 5, 3, 2, 320, 260)]
    [InlineData(2000, 1, 1, 1, 360, 260)]
    [InlineData(200, 2, 1, 2, 200, 180)]
    public void Live_tiles_fill_balanced_rows(float width, int tiles, int cols, int rows, float cellW, float cellH)
    {
        var grid = GridMath.Live(width, tiles);
        // A negative number of tiles is reported as 0, and the gap stays 20 even in an empty grid.
        Assert.Equal((Math.Max(tiles, 0), cols, rows, 20f), (grid.Count, grid.Cols, grid.Rows, grid.Gap));
        Assert.Equal(cellW, grid.CellW, 3);
        Assert.Equal(cellH, grid.CellH, 3);
    }

    /// <summary>
    /// The width alone decides the columns, so 1000 gives five even for no tiles, and twelve tiles
    /// then need three rows. A width of 0 gives no columns.
    /// </summary>
    [Theory]
    [InlineData(300, 2, 3, 1)]
    [InlineData(1000, 12, 5, 3)]
    [InlineData(1000, 0, 5, 0)]
    [InlineData(0, 4, 0, 0)]
    public void Coming_soon_tiles_have_at_least_three_columns(float width, int tiles, int cols, int rows)
    {
        var grid = GridMath.Soon(width, tiles);
        Assert.Equal((cols, rows, 16f), (grid.Cols, grid.Rows, grid.Gap));
        Assert.Equal(width, grid.Width, 2);
        Assert.Equal(1.19f * grid.CellW, grid.CellH, 3);
    }

    /// <summary>
    /// Scales are rounded up, but a tiny excess such as 1.00005 does not cost a denser texture. The
    /// result stays between 1 and 3, with NaN counted as 1.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 1)]
    [InlineData(1.00005f, 1)]
    [InlineData(1.5f, 2)]
    [InlineData(2.00005f, 2)]
    [InlineData(7, 3)]
    [InlineData(float.PositiveInfinity, 3)]
    [InlineData(float.NaN, 1)]
    public void Sprites_are_baked_at_least_as_dense_as_the_screen(float scale, int density) =>
        Assert.Equal(density, GridMath.TextureDensity(scale));

    /// <summary>
    /// About a twentieth of the density, a half going up: 170/20 = 8.5 gives 9. A density of 0 or
    /// NaN gives -1 instead of a number of pixels.
    /// </summary>
    [Theory]
    [InlineData(0, -1)]
    [InlineData(float.NaN, -1)]
    [InlineData(90, 5)]
    [InlineData(160, 8)]
    [InlineData(170, 9)]
    [InlineData(420, 21)]
    public void A_dense_screen_has_a_larger_drag_threshold(float dpi, int pixels) =>
        Assert.Equal(pixels, MirelRules.DragThreshold(dpi));

    /// <summary>
    /// A memory of 0 does not count as little, and the limit of 3000 is itself enough. Either
    /// switch selects the tier regardless of memory.
    /// </summary>
    [Theory]
    [InlineData(0, false, false, false)]
    [InlineData(2999, false, false, true)]
    [InlineData(3000, false, false, false)]
    [InlineData(6000, true, false, true)]
    [InlineData(6000, false, true, true)]
    public void Little_memory_or_a_setting_selects_the_lite_tier(int memory, bool preference, bool option, bool lite) =>
        Assert.Equal(lite, MirelRules.LiteAtStart(memory, preference, option));

    [Fact]
    public void A_second_network_error_within_a_minute_counts_as_repeated()
    {
        var window = new NetworkErrorWindow(60);
        // The span includes its end: 160 is exactly 60 after 100 and counts, while 221 is 61 after
        // 160 and does not.
        bool[] repeated = [window.Record(100), window.Record(160), window.Record(221)];
        Assert.Equal([false, true, false], repeated);
    }

    [Fact]
    public void Every_icon_has_its_file()
    {
        var paths = Enum.GetValues<MirelIcon>().Select(MirelAssets.IconPath).ToList();
        Assert.Null(paths[0]);
        // The first icon has no path. Counting distinct paths for the others also catches two
        // icons that share one. Only the names are compared; no file is opened.
        Assert.Equal(18, paths.Skip(1).Distinct().Count(path => path is not null));
        Assert.Equal("ModernUI/Icons/confirmation_number", MirelAssets.IconPath(MirelIcon.Ticket));
        Assert.Equal("ModernUI/Icons/close", MirelAssets.IconPath(MirelIcon.Close));
        Assert.Null(MirelAssets.IconPath((MirelIcon)19));
    }
}
