/*
 * Paints a button's plate by two routes. The lacquer states become a Panel, which Plate configures
 * and which then paints itself, while Offer and PaintGold end in DrawGold. Both routes pass the
 * same static room, so one state's painting can replace another without the plate moving. DrawGold
 * works on any canvas and box, which lets TabPainter put the same gold plate inside a painting of
 * its own.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A button's plate in each state, without text. All states of one size have the same margins, so they are interchangeable.
public static class ButtonPainter
{
    const float Cut = 8, OfferGlow = 9;

    static readonly Edges room = Light.Room(6, OfferGlow);

    /// <summary>
    /// Offer is passed on as Idle, because gold is itself the sign of an offer and DrawGold has no
    /// separate look for it.
    /// </summary>
    public static Painting Paint(SKSize size, ButtonState state, float density, float cut = Cut) => state == ButtonState.Offer
        ? PaintGold(size, ButtonState.Idle, density, cut)
        : Plate(state, cut).Paint(size, density, room);

    /// A plate of gold foil, in the states that a player can cause.
    public static Painting PaintGold(SKSize size, ButtonState state, float density, float cut = Cut) =>
        Easel.PaintSliced(size, room, new Edges(cut + 4), density, canvas => DrawGold(canvas, SKRect.Create(size), state, cut));

    /// The house buttons in the upper rail are less raised.
    public static Painting PaintStacked(SKSize size, ButtonState state, float density) =>
        (Plate(state, Cut) with { Height = state == ButtonState.Pressed ? 1 : 3, Edge = state == ButtonState.Hovered ? 1 : 0.55f })
        .Paint(size, density, room);

    /// <summary>
    /// The last arm serves Idle and also Offer, which gets here through PaintStacked but not
    /// through Paint.
    /// </summary>
    static Panel Plate(ButtonState state, float cut) => state switch
    {
        ButtonState.Hovered => new Panel(cut, 6) { Gloss = 1.5f, Edge = 1, Wash = 0.12f, Glow = 0.3f },
        ButtonState.Pressed => new Panel(cut, 1) { Gloss = 0.35f, Edge = 0.6f, Sunken = true },
        ButtonState.Disabled => new Panel(cut, 4) { Gloss = 0.35f, Edge = 0.35f },
        _ => new Panel(cut, 4),
    };

    /// <summary>
    /// Only Hovered and Pressed are tested here, so the other states get the idle gold.
    /// </summary>
    internal static void DrawGold(SKCanvas canvas, SKRect box, ButtonState state, float cut)
    {
        using var shape = Shapes.Cut(box, cut);
        var isPressed = state == ButtonState.Pressed;
        canvas.Glow(shape, Palette.Gold300.Faded(state == ButtonState.Hovered ? 0.85f : isPressed ? 0.2f : 0.42f), OfferGlow);
        canvas.DrawShadow(shape, isPressed ? 1 : 4);
        canvas.Fill(shape, Ink.Down(box.Top, box.Bottom, Gradient.Foil));
        if (state == ButtonState.Hovered)
            canvas.Fill(shape, Palette.White(0.14f));
        if (isPressed)
        {
            canvas.Fill(shape, Palette.Black(0.12f));
            canvas.DrawInnerShadow(shape, 1, 2, 3, 0.6f);
        }
        // The stroke is 1.2 wide and its path is set in by half of that, so its outer side meets
        // the plate's outline.
        using var edge = Shapes.CutInside(box, cut, 0.6f);
        canvas.Stroke(edge, Ink.Down(box.Top, box.Bottom, new Gradient(Palette.White(0.9f), Palette.Gold900.Faded(0.8f))), 1.2f);
    }
}
