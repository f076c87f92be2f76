namespace Salon.Client.Art;

/// Shared by all three: robe, neck and face. The origin is the card's centre.
public static class CourtBust
{
    public static void DrawRobe(CourtPen pen)
    {
        pen.Pair(pen.Robe, pen.RobeShade, 0, 0, 29, 0, 29, -8, 22, -15, 9, -18, 0, -18);
        for (var i = 0; i < 3; i++)
        {
            float x = 27 - 2 * i, y = 5.4f * i;
            float[] chevron = [x, y - 15, 0, y - 7.5f, 0, y - 5.7f, x, y - 13.2f];
            pen.Plane(CourtColors.GoldLight, CourtPen.Mirrored(chevron));
            pen.Plane(CourtColors.Gold, chevron);
        }
    }

    public static void DrawFace(CourtPen pen, float outerBrow, float innerBrow)
    {
        pen.Plane(CourtColors.SkinShade, -4, -27, 4, -27, 4, -16, -4, -16);
        pen.Pair(CourtColors.GoldLight, CourtColors.Gold, 12, -20, 6, -22.5f, 0, -15, 0, -9.5f);

        pen.Pair(CourtColors.Skin, CourtColors.SkinShade, 0, -46, 8, -46, 8.6f, -36, 6.4f, -28, 2.6f, -24, 0, -24);
        pen.Plane(CourtColors.Skin, 0, -41, 0, -31.5f, 2.1f, -31.8f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            pen.Canvas.StrokeLine(side * 7, outerBrow, side * 2.1f, innerBrow, CourtColors.Line, 0.9f);
            pen.Plane(CourtColors.Pearl, side * 6.3f, -36.7f, side * 4.3f, -38.1f, side * 2.1f, -36.7f, side * 4.3f, -35.9f);
            pen.Plane(CourtColors.Line, side * 5.2f, -37.5f, side * 4.3f, -38.2f, side * 3.3f, -37.5f, side * 3.5f, -36, side * 5, -36);
        }
        pen.Canvas.StrokeLine(0, -40, 0.1f, -32, Palette.Hex(0x8C5A36), 0.5f);
        pen.Canvas.StrokeLine(-1.4f, -31.8f, 2.1f, -31.8f, Palette.Hex(0x8C5A36), 0.5f);
    }

    public static void DrawMouth(CourtPen pen) =>
        pen.Plane(CourtColors.Lips, -2.8f, -28.2f, -0.9f, -29, 0, -28.6f, 0.9f, -29, 2.8f, -28.2f, 0, -27);
}
