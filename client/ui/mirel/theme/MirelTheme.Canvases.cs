/*
 * Builds overlay canvases that share one scaling rule and sorts widths into classes for layout.
 * NewCanvas creates the node, adds a scaler and has MatchHeight fix the scale to the screen's
 * height. The gutter follows from the class, and the class from the safe width that MirelSafeRoot
 * measures.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public static partial class MirelTheme
{
    public static readonly Vector2 Reference = new(1280, 720);

    /// For devices with only a touch screen, where nothing hovers. So far, only tests set it.
    public static bool IsMobile { get; set; }

    public static bool HasMouse => !IsMobile;

    public static WidthClass Classify(float safeWidth) => GridMath.Classify(safeWidth);

    public static float Gutter(WidthClass widthClass) => GridMath.Gutter(widthClass);

    /// A canvas over the whole screen, 720 units high.
    public static Canvas NewCanvas(string name, int sortingOrder, Node? parent)
    {
        var node = Node.WithRect(name);
        node.Layer = MirelWidgets.InterfaceLayer;
        node.SetParent(parent, keepPlace: false);
        node.Add<CanvasScaler>(scaler =>
        {
            scaler.Mode = ScaleMode.WithScreen;
            scaler.Reference = Reference;
            MatchHeight(scaler);
        });
        return node.Add<Canvas>(canvas =>
        {
            canvas.Mode = CanvasMode.Overlay;
            canvas.SortingOrder = sortingOrder;
        });
    }

    /// <summary>
    /// Weight 1 lets height alone decide the scale: 2400 x 1080 pixels scale by 1080 / 720 = 1.5,
    /// which leaves a canvas 1600 units wide. A null scaler or one in another mode is left alone.
    /// </summary>
    public static void MatchHeight(CanvasScaler? scaler)
    {
        if (scaler is not { Mode: ScaleMode.WithScreen })
            return;
        scaler.Match = ScreenMatch.WidthOrHeight;
        scaler.MatchWeight = 1;
    }

    /// <summary>
    /// Copies setting by setting, so a new scaler setting needs its own line here.
    /// </summary>
    public static void CopyScaler(CanvasScaler? from, CanvasScaler? to)
    {
        if (from is null || to is null)
            return;
        to.Mode = from.Mode;
        to.Reference = from.Reference;
        to.Match = from.Match;
        to.MatchWeight = from.MatchWeight;
        to.ReferencePixelsPerUnit = from.ReferencePixelsPerUnit;
        to.ConstantFactor = from.ConstantFactor;
        to.PhysicalUnit = from.PhysicalUnit;
        to.FallbackDpi = from.FallbackDpi;
        to.SpriteDpi = from.SpriteDpi;
        to.DynamicPixelsPerUnit = from.DynamicPixelsPerUnit;
    }
}
