/*
 * Works out page measures from the available width and keeps no state. Live and Soon fill a
 * GridLayout; without usable width they leave its columns and rows at 0, so that its Width and
 * Height are 0 too.
 */
namespace Salon.Client.Mirel.Core;

/// Width classes, gutters and tile grids of the skins, in canvas units.
public static class GridMath
{
    const float LiveGap = 20;
    const float SoonGap = 16;

    /// <summary>
    /// A limit belongs to the wider class: 1240 is already Regular.
    /// </summary>
    public static WidthClass Classify(float safeWidth) => safeWidth switch
    {
        < 1100 => WidthClass.Compact,
        < 1240 => WidthClass.Narrow,
        < 1440 => WidthClass.Regular,
        _ => WidthClass.Wide,
    };

    public static float Gutter(WidthClass widthClass) => widthClass switch
    {
        WidthClass.Compact => 24,
        WidthClass.Wide => 40,
        _ => 32,
    };

    public static GridLayout Live(float mainW, int n)
    {
        int count = Math.Max(n, 0);
        if (mainW <= 0 || count == 0)
            return new GridLayout { Count = count, Gap = LiveGap };
        // The most columns that keep tiles at least 196 wide, but never fewer than one.
        int fitting = Math.Max(1, (int)MathF.Floor((mainW + LiveGap) / 216));
        // Takes the fewest rows, then the fewest columns that still manage with them: 6 tiles at
        // width 1100 could stand 5 across, need 2 rows, and so become 2 rows of 3, each 353.3
        // wide.
        int balanced = CeilDivide(count, CeilDivide(count, fitting));
        float cellW = Math.Min(360, (mainW - (balanced - 1) * LiveGap) / balanced);
        return new GridLayout
        {
            Count = count,
            Cols = balanced,
            Rows = CeilDivide(count, balanced),
            CellW = cellW,
            CellH = LiveTileHeight(cellW),
            Gap = LiveGap,
        };
    }

    public static float LiveTileHeight(float w) => Math.Clamp(0.82f * w, 180, 260);

    public static GridLayout Soon(float mainW, int n)
    {
        int count = Math.Max(n, 0);
        if (mainW <= 0)
            return new GridLayout { Count = count, Gap = SoonGap };
        // Keeps three columns however narrow the tiles get. Unlike Live, it neither balances the
        // rows nor limits the tile's width: 1000 gives 5 columns of 187.2.
        int cols = Math.Max(3, (int)MathF.Floor((mainW + SoonGap) / 184));
        float cellW = (mainW - (cols - 1) * SoonGap) / cols;
        return new GridLayout
        {
            Count = count,
            Cols = cols,
            Rows = CeilDivide(count, cols),
            CellW = cellW,
            CellH = 1.19f * cellW,
            Gap = SoonGap,
        };
    }

    public static float HeroWidth(float mainW) => Math.Max(mainW - 356, 0);

    /// Texels per canvas unit at which sprites are baked.
    public static int TextureDensity(float scaleFactor) =>
        scaleFactor > 1 ? (int)Math.Min(MathF.Ceiling(scaleFactor - 0.0001f), 3) : 1;

    static int CeilDivide(int a, int b) => (a + b - 1) / b;
}
