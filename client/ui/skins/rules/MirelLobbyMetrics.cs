/*
 * Works out the lobby's columns and bars from the three stored values on each access, so they
 * can't get out of step. The width class picks the case.
 */
using Salon.Client.Mirel.Core;

namespace Salon.Client.Skins;

/// The lobby's dimensions for one screen size, in canvas units.
public readonly record struct MirelLobbyMetrics(float W, float H, float BottomInset)
{
    public const float RailWide = 220, RailIcons = 104, RailGap = 24;

    public WidthClass Width => GridMath.Classify(W);
    public bool Compact => Width == WidthClass.Compact;
    public bool IconRail => Width == WidthClass.Narrow;
    /// The gutter.
    public float G => GridMath.Gutter(Width);
    public float HeaderH => Compact ? 80 : 88;
    public float BodyTop => Compact ? 144 : 108;
    public float Rail => Compact ? 0 : IconRail ? RailIcons : RailWide;
    /// <summary>
    /// Without a rail the content starts at the gutter; otherwise at 104 + 24 = 128 or 220 + 24 =
    /// 244.
    /// </summary>
    public float MainLeft => Compact ? G : Rail + RailGap;
    public float MainRight => W - G;
    public float MainW => MainRight - MainLeft;

    public static MirelLobbyMetrics For(float safeWidth, float height, float bottomInset) =>
        new(safeWidth, height > 0 ? height : 720, bottomInset);

    /// <summary>
    /// Ignores changes under half a unit, unless they cross into another width class, which moves
    /// the columns.
    /// </summary>
    public bool SameLayout(MirelLobbyMetrics other) =>
        Width == other.Width && Math.Abs(W - other.W) < 0.5f && Math.Abs(H - other.H) < 0.5f
            && Math.Abs(BottomInset - other.BottomInset) < 0.5f;
}
