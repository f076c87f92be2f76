using Salon.Client.Art;
using static Salon.Client.Bingo.BingoPlan;

namespace Salon.Client.Bingo;

/// The arch of stars above five drums.
public static class BingoPoster
{
    public static readonly Poster Poster = new("KIVO BINGO", "", Felts.Sapphire, canvas =>
    {
        canvas.Scale(0.4f);
        canvas.Translate(-ArchX, -244);
        BingoCabinetPainter.Print(canvas);
        BingoCabinetPainter.Draw(canvas);
        for (var i = 0; i < Rules.Bingo.BingoRules.Stars; i++)
        {
            using var place = canvas.At(Star(i).X, Star(i).Y, StarDegrees(i) + 90);
            BingoCabinetPainter.DrawStar(canvas, isLit: true);
        }
        canvas.GiltText("1840", ArchX, ArchY - 24, new TextStyle(TextStyle.Display, 38, 1));
        foreach (var (column, number) in ((string[])["3", "9", "15", "17", "24"]).Index())
            canvas.Text(number, Drum(column).MidX, Drum(column).MidY, new TextStyle(TextStyle.Extra, 36), Palette.TextOnGold);
    });
}
