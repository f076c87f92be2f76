/*
 * Paints the sword and the medal around the origin, which is the point they turn about. WarEmblem
 * gets them through Painted.Get and moves them, and WarPoster draws them smaller on its canvas.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.CardsWar;

/// Two swords that turn around the medal between the shields.
public static class WarEmblemPainter
{
    /// <summary>
    /// White changes to dark grey between 0.49 and 0.51. Laid across the blade from -11 to 11, this
    /// gives a sharp ridge down its middle.
    /// </summary>
    static readonly Gradient steel =
        new((0, Palette.Hex(0xD8D6D2)), (0.49f, SKColors.White), (0.51f, Palette.Hex(0x85838C)), (1, Palette.Hex(0xBDBAB8)));

    /// A sword that points up. Its pivot is where the blades cross.
    public static Painting PaintSword(float density) => Figures.PaintInPlace(Figures.Box(0, 0, 76, 360), Light.Room(6), density, canvas =>
    {
        using var blade = Shapes.Polygon(0, -178, 11, -152, 9, 104, -9, 104, -11, -152);
        using var guard = Shapes.Polygon(-37, 94, -24, 102, 24, 102, 37, 94, 33, 111, 12, 114, 0, 122, -12, 114, -33, 111);
        using var grip = Shapes.Polygon(-6, 112, 6, 112, 7, 156, -7, 156);
        // The shadows of all three parts come first, so that none falls on a part already filled.
        foreach (var shape in (ReadOnlySpan<SKPath>)[blade, guard, grip])
            canvas.DrawShadow(shape, 5);
        canvas.Fill(blade, Ink.Across(-11, 11, steel));
        canvas.Fill(grip, Figures.Night);
        // Five slanted wires, at 126, 132, 138, 144 and 150.
        for (var y = 126; y < 156; y += 6)
            canvas.StrokeLine(-6.5f, y + 2, 6.5f, y - 2, Palette.Gold300, 1.6f);
        // The guard is filled after blade and grip, and covers the gap between the blade's end at
        // 104 and the grip's start at 112.
        canvas.Fill(guard, Ink.Down(94, 122, Gradient.Foil));
        canvas.Gem(0, 110, 5);
        canvas.GoldDiamond(0, 163, 12);
    });

    public static Painting PaintMedal(float density) => Figures.PaintInPlace(Shapes.Around(0, 0, 76), Light.Room(6), density, canvas =>
    {
        // 48 points at steps of 7.5 degrees, in turn 76 and 64 from the middle, make a star with
        // 24 tips.
        using var star = Outline.Shape([.. Enumerable.Range(0, 48).Select(i => Figures.Polar(0, 0, i % 2 == 0 ? 76 : 64, i * 7.5f))]);
        canvas.DrawShadow(star, 6);
        canvas.Fill(star, Ink.Swept(0, 0, Gradient.Turned));
        Bezel.Draw(canvas, 60);
        canvas.StrokeCircle(0, 0, 54, Palette.Gold500.Faded(0.6f), 0.9f);
        canvas.Text("CASINO", 0, -22, new TextStyle(TextStyle.Display, 15, 2.5f), Palette.Gold100);
        canvas.GiltText("WAR", 0, 6, new TextStyle(TextStyle.DisplayBlack, 36, 1));
        canvas.Gem(0, 36, 6);
    });
}
