/*
 * Collects one sample of each picture as a function from pixel density to painting, so that
 * PaintingTests can run the same checks on them all. The tests pass names around and fetch the
 * function from All when they run. An entry added here is tested with no other change, so its
 * painter must leave the edges clear, give the same pixels each time and be able to run on several
 * threads at once.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Tests;

/// Every kind of free-standing picture, by name.
static class Pictures
{
    /// <summary>
    /// Shared by the two lit-number entries, whose painters may run in parallel, so painting must
    /// not change it.
    /// </summary>
    static readonly ClothPlan plan = new("KIVO 36");

    /// <summary>
    /// One size for the four button states, so those entries differ in state alone.
    /// </summary>
    static readonly SKSize button = new(132, 56);

    /// <summary>
    /// Each entry fixes every argument but the density; a painter that takes nothing else is given
    /// directly as a method. Names must differ: this form of initializer sets by key, so a repeated
    /// name would silently replace the earlier picture and leave it untested.
    /// </summary>
    public static readonly Dictionary<string, Func<float, Painting>> All = new()
    {
        ["button idle"] = density => ButtonPainter.Paint(button, ButtonState.Idle, density),
        ["button hovered"] = density => ButtonPainter.Paint(button, ButtonState.Hovered, density),
        ["button pressed"] = density => ButtonPainter.Paint(button, ButtonState.Pressed, density),
        ["button offer"] = density => ButtonPainter.Paint(button, ButtonState.Offer, density),
        ["key"] = density => ButtonPainter.PaintStacked(new SKSize(68, 44), ButtonState.Hovered, density),
        ["tab"] = density => TabPainter.Paint(new SKSize(152, 38), ButtonState.Idle, density),
        ["tip"] = density => TipPainter.Paint(46, density),
        ["toggle track"] = density => TogglePainter.Track(true, density),
        ["toggle knob"] = density => TogglePainter.Knob(true, density),
        ["heart"] = density => MainButtonPainter.Paint("SPIN", ButtonState.Hovered, density),
        ["clock body"] = ClockPainter.Body,
        ["clock lit"] = ClockPainter.Lit,
        ["clock halo"] = ClockPainter.Halo,
        ["tablet"] = density => TabletPainter.Paint(TabletPainter.Small, SKColors.Red, density),
        ["newest tablet"] = density => TabletPainter.PaintGilded(TabletPainter.Newest, SKColors.Red, density),
        ["strip"] = density => StripPainter.Paint(new SKSize(56, 504), density),
        ["alert"] = density => AlertPainter.Paint(new SKSize(372, 88), density),
        ["alert sign"] = AlertPainter.Sign,
        ["window"] = density => WindowPainter.Paint(new SKSize(200, 240), density),
        ["keystone"] = KeystonePainter.Paint,
        ["sign glow"] = SignPainter.PaintGlow,
        ["marker"] = MarkerPainter.Paint,
        ["chip in tray"] = density => ChipPainter.PaintForTray(50, 26.5f, density),
        ["chip halo"] = density => ChipPainter.PaintHalo(34.5f, density),
        ["lying chip"] = density => ChipPainter.PaintPlaced(500, density),
        ["chip shade"] = density => ChipPainter.PaintShadow(14, density),
        ["lit number"] = density => LitNumberPainter.Paint(plan, 17, density),
        ["lit zero"] = density => LitNumberPainter.PaintZero(plan, 0, density),
        ["card"] = density => CardPainter.Paint(13, Suit.Hearts, 96, density),
        ["card back"] = density => CardBackPainter.Paint(96, density),
        ["suit"] = density => Suits.Paint(Suit.Clubs, 6, density),
        ["die"] = density => DiePainter.Paint(new DiePose(5), 56, density),
        ["die face"] = density => DieFacePainter.Paint(5, 24, density),
        ["wheel frame"] = density => FlatWheelPainter.PaintFrame(100, density),
        ["wheel disc"] = density => FlatWheelPainter.PaintDisc(100, SectorRing.Digits, density),
        ["lit sector"] = density => FlatWheelPainter.PaintLit(100, SectorRing.Digits, 3, density),
        ["wheel pointer"] = density => FlatWheelPainter.PaintPointer(100, density),
    };

    /// <summary>
    /// Hands out strings, not functions, because a test runner can list and rerun each case by a
    /// plain name, which also shows in failures.
    /// </summary>
    public static TheoryData<string> Names => [.. All.Keys];
}
