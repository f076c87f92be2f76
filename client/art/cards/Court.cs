using SkiaSharp;

namespace Salon.Client.Art;

/// King, queen and jack: one bust, drawn twice, the second rotated by 180°.
static class Court
{
    const int King = 13, Queen = 12;

    /// Crowns stay inside the frame.
    const float HeadRoom = 0.9f;

    static readonly SKRect frame = SKRect.Create(24.5f, 13.5f, 51, 113);

    static readonly Gradient belt = new(
        (0, Palette.Gold700), (0.25f, Palette.Gold100), (0.5f, Palette.Gold500), (0.75f, Palette.Gold100), (1, Palette.Gold700));

    public static void Draw(SKCanvas canvas, int rank, Suit suit)
    {
        using var shape = Shapes.Cut(frame, 5);
        using (canvas.Within(shape))
        {
            canvas.Fill(shape, CourtColors.Ground);
            DrawHalf(canvas, rank, suit, 0);
            DrawHalf(canvas, rank, suit, 180);
            DrawBelt(canvas);
        }
        canvas.Stroke(shape, Palette.Gold700, 0.9f);
    }

    static void DrawHalf(SKCanvas canvas, int rank, Suit suit, float turned)
    {
        using var place = canvas.At(50, 70, turned);
        canvas.ClipRect(SKRect.Create(-30, -60, 60, 60));
        DrawRays(canvas);
        canvas.SuitMark(suit, -19.5f, -50, 4.2f);
        canvas.Scale(HeadRoom);
        var pen = new CourtPen(canvas, suit);
        CourtBust.DrawRobe(pen);
        if (rank == King)
            CourtHeads.King(pen);
        else if (rank == Queen)
            CourtHeads.Queen(pen);
        else
            CourtHeads.Knave(pen);
    }

    static void DrawRays(SKCanvas canvas)
    {
        for (var i = 0; i < 30; i++)
        {
            using var ray = Shapes.Sector(0, -27, 0, 60, i * 12, 12);
            canvas.Fill(ray, i % 2 == 0 ? Palette.Hex(0xE8CF95) : Palette.Hex(0xF6EACD));
        }
    }

    static void DrawBelt(SKCanvas canvas)
    {
        canvas.Fill(new SKRect(20, 67.4f, 80, 72.6f), Ink.Across(25, 75, belt));
        canvas.StrokeLine(20, 67.4f, 80, 67.4f, CourtColors.Line, 0.6f);
        canvas.StrokeLine(20, 72.6f, 80, 72.6f, CourtColors.Line, 0.6f);
        for (var i = -2; i <= 2; i++)
            canvas.FillDiamond(50 + i * 10, 70, 2.1f, i % 2 == 0 ? CourtColors.Red : CourtColors.Line);
    }
}
