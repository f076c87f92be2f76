using SkiaSharp;

namespace Salon.Client.Art;

/// What distinguishes them: hair, beard, crown, diadem and cap.
public static class CourtHeads
{
    public static void King(CourtPen pen)
    {
        pen.Canvas.Note("K", 0, -36);
        var hair = CourtColors.Line;
        pen.Whole(hair, 8, -46, 11.5f, -42, 11.5f, -30, 8, -27);
        CourtBust.DrawFace(pen, -40.6f, -39.3f);
        pen.Whole(hair, 0, -30.6f, 4.4f, -29.8f, 8.4f, -33, 7.6f, -24, 4, -17, 0, -13);
        for (var i = -2; i <= 2; i++)
            pen.Canvas.StrokeLine(i * 2.6f, -27, i * 0.9f, -16, Palette.Hex(0x5A5560), 0.5f);
        CourtBust.DrawMouth(pen);

        for (var i = -2; i <= 2; i++)
        {
            float foot = i * 4.6f, tip = i * 5.9f, top = 1.5f * Math.Abs(i) - 59.5f;
            pen.Outlined(i <= 0 ? CourtColors.GoldLight : CourtColors.Gold, foot - 2.9f, -49, tip, top, foot + 2.9f, -49);
            pen.Ball(i == 0 ? CourtColors.Red : CourtColors.GoldLight, tip, top, 1.2f);
        }
        pen.Whole(CourtColors.Gold, 12, -50, 10.8f, -44.6f);
        pen.Plane(CourtColors.GoldLight, -11.6f, -49.6f, 0, -49.6f, 0, -48.2f, -11.3f, -48.2f);
        foreach (var x in (ReadOnlySpan<int>)[-7, 0, 7])
            pen.Canvas.FillDiamond(x, -47.2f, 1.8f, x == 0 ? CourtColors.Red : pen.RobeShade);
    }

    public static void Queen(CourtPen pen)
    {
        pen.Canvas.Note("Q", 0, -36);
        pen.Whole(Palette.Hex(0x8A4A1C), 8, -47, 13, -40, 14, -28, 12, -18, 7, -16);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var i = 0; i < 3; i++)
                pen.Canvas.StrokeLine(side * (9.6f + i * 1.4f), -42 + i * 2, side * (10 + i * 1.1f), -19, Palette.Hex(0xC98A4A), 0.6f);
        }
        CourtBust.DrawFace(pen, -40.1f, -39.9f);
        CourtBust.DrawMouth(pen);

        for (var i = 0; i < 7; i++)
        {
            var middle = 180 + (i + 0.5f) * 180 / 7f;
            using var blade = Shapes.Sector(0, -45, 0, 13, middle - 90 / 7f, 180 / 7f);
            pen.Outlined(i % 2 == 0 ? CourtColors.GoldLight : CourtColors.Gold, blade);
            var (sin, cos) = MathF.SinCos(middle * MathF.PI / 180);
            pen.Ball(CourtColors.Pearl, cos * 13.4f, -45 + sin * 13.4f, 1.15f);
        }
        pen.Whole(CourtColors.Gold, 10, -46.4f, 9, -43.6f);
        pen.Plane(CourtColors.Red, 0, -51, 2.6f, -47.6f, 0, -44.4f, -2.6f, -47.6f);
        pen.Ball(CourtColors.Pearl, -9.2f, -30, 1.2f);
        pen.Ball(CourtColors.Pearl, 9.2f, -30, 1.2f);
    }

    public static void Knave(CourtPen pen)
    {
        pen.Canvas.Note("J", 0, -36);
        pen.Whole(Palette.Hex(0x4A2A18), 8, -46, 12, -43, 12.5f, -27, 9, -25);
        CourtBust.DrawFace(pen, -40.6f, -39.9f);
        CourtBust.DrawMouth(pen);

        pen.Outlined(pen.Robe, -13, -45, -11, -52, 4, -55, 13, -50, 12.5f, -45);
        pen.Whole(CourtColors.Gold, 12, -46.4f, 11.4f, -43.6f);
        using var feather = SKPath.ParseSvgPathData("M6-48C12-58 18-58 21-52C16-53 12-50 8-46Z");
        pen.Outlined(CourtColors.GoldLight, feather);
    }
}
