/*
 * Draws the joker's bust from back to front with the pen of the court cards. Draw lays down the
 * chequered robe first, then the face, the pointed collar, the mouth and cheeks, and the cap last,
 * so that each part hides the edges of the one before. Changing the order would uncover those
 * edges.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCards;

/// The joker, drawn in the style and proportions of the other court cards.
static class Jester
{
    static readonly SKColor green = Palette.Hex(0x12784A);

    public static void Draw(CourtPen pen)
    {
        DrawMotley(pen);
        pen.Whole(green, 9, -47, 12, -42, 12, -30, 7, -22);
        CourtBust.DrawFace(pen, -40.2f, -41.8f);
        // Outer points first, so that the middle one ends on top. They are turned by -58, 58, -29,
        // 29 and 0 degrees; the even steps are pearl, the odd ones gold.
        foreach (var step in (ReadOnlySpan<int>)[-2, 2, -1, 1, 0])
        {
            using var place = pen.Canvas.At(0, -29, step * 29);
            pen.Outlined(step % 2 == 0 ? CourtColors.Pearl : CourtColors.GoldLight, -2.2f, 7.4f, 2.2f, 7.4f, 4.6f, 13, 0, 21, -4.6f, 13);
            pen.Ball(CourtColors.Gold, 0, 21.5f, 1.5f);
        }
        pen.Canvas.Fill("M-4.8-30Q0-28.4 4.8-30Q3.4-25.8 0-25.8Q-3.4-25.8-4.8-30Z", CourtColors.Lips);
        pen.Canvas.Fill("M-3.4-29.2Q0-28.3 3.4-29.2Q0-26.4-3.4-29.2Z", CourtColors.Pearl);
        pen.Canvas.BothSides(() => pen.Plane(CourtColors.Red, 4.3f, -35.4f, 5.3f, -33.8f, 4.3f, -31.4f, 3.3f, -33.8f));
        DrawCap(pen);
    }

    static void DrawMotley(CourtPen pen)
    {
        using var robe = Curves.Whole("M0 8H29V-8L22-15L9-18H0Z");
        pen.Outlined(CourtColors.Red, robe);
        using var inside = pen.Canvas.Within(robe);
        // Diamonds 9 wide and 14 high, set so that their corners touch. They run past the robe on
        // purpose; the clip trims them.
        for (var x = -27; x <= 27; x += 9)
        {
            for (var y = -14; y <= 14; y += 14)
                pen.Outlined(green, x, y - 7, x + 4.5f, y, x, y + 7, x - 4.5f, y);
        }
    }

    static void DrawCap(CourtPen pen)
    {
        // The middle horn leans to the right, so it is drawn whole instead of mirrored.
        using var middle = Curves.Of("M-7-46C-8-56-3-65 6-66C3-61 8-54 7-46Z");
        using var right = Curves.Of("M0-45C3-58 20-63 24-45C20-51 14-51 11-43Z");
        using var left = right.Mirrored();
        pen.Outlined(CourtColors.Gold, middle);
        pen.Outlined(CourtColors.Red, left);
        pen.Outlined(green, right);
        // The band covers the lower ends of all three horns and so must follow them.
        pen.Outlined(CourtColors.GoldLight, -11.5f, -46.5f, 0, -47.5f, 11.5f, -46.5f, 11, -43.4f, 0, -43.4f, -11, -43.4f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-24, -43), (24, -43), (7.5f, -66)])
            pen.Ball(CourtColors.GoldLight, x, y, 2.3f);
    }
}
