using SkiaSharp;

namespace Salon.Client.Art;

/// A button's plate in each state, without words. All states of one size have the same margins, so they can replace each other.
public static class ButtonPainter
{
    const float Cut = 8, OfferGlow = 9;

    static readonly Edges room = Light.Room(6, OfferGlow);

    public static Painting Paint(SKSize size, ButtonState state, float density, float cut = Cut) => state == ButtonState.Offer
        ? Easel.PaintSliced(size, room, new Edges(cut + 4), density, canvas => DrawOffer(canvas, SKRect.Create(size), cut))
        : Plate(state, cut).Paint(size, density, room);

    /// The house keys in the upper rail stand a little lower.
    public static Painting PaintKey(SKSize size, ButtonState state, float density) =>
        (Plate(state, Cut) with { Height = state == ButtonState.Pressed ? 1 : 3, Edge = state == ButtonState.Hovered ? 1 : 0.55f })
        .Paint(size, density, room);

    static Panel Plate(ButtonState state, float cut) => state switch
    {
        ButtonState.Hovered => new Panel(cut, 6) { Gloss = 1.5f, Edge = 1, Wash = 0.12f, Glow = 0.3f },
        ButtonState.Pressed => new Panel(cut, 1) { Gloss = 0.35f, Edge = 0.6f, Sunken = true },
        ButtonState.Disabled => new Panel(cut, 4) { Gloss = 0.35f, Edge = 0.35f },
        _ => new Panel(cut, 4),
    };

    static void DrawOffer(SKCanvas canvas, SKRect box, float cut)
    {
        using var shape = Shapes.Cut(box, cut);
        canvas.Glow(shape, Palette.Gold300.Faded(0.42f), OfferGlow);
        canvas.Shade(shape, 4);
        canvas.Fill(shape, Ink.Down(box.Top, box.Bottom, Gradient.Foil));
        using var edge = Shapes.CutInside(box, cut, 0.6f);
        canvas.Stroke(edge, Ink.Down(box.Top, box.Bottom, new Gradient(Palette.White(0.9f), Palette.Gold900.Faded(0.8f))), 1.2f);
    }
}
