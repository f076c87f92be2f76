/*
 * Prints the felt and holds the measures by which cards, spots and swords are placed on it. Draw
 * works from back to front: lozenges, wings, laurel, shields, then the betting spots. Wings and
 * laurel are described for one half and drawn by Twice for both halves about x = 640. Moving a
 * constant here therefore moves the print and the controls that use it.
 */
using Salon.Client.Art;
using Salon.Rules.CardsWar;
using SkiaSharp;

namespace Salon.Client.CardsWar;

/// Two winged shields that face each other, with the stakes below them in a laurel.
public static class WarPrint
{
    /// <summary>
    /// PlayerX and DealerX both lie 226 from the middle at 640. DrawWing starts from PlayerX alone
    /// and relies on this symmetry for the dealer's side.
    /// </summary>
    public const float PlayerX = 414, DealerX = 866, CardY = 266, CardWidth = 132, PlayRadius = 78, SideRadius = 62;

    /// <summary>
    /// Tie and War lie 160 to the left and right of Play and 14 lower, on a shallow curve.
    /// </summary>
    public static readonly SKPoint Swords = new(640, 252), Tie = new(480, 520), Play = new(640, 506), War = new(800, 520);

    const string Shield = "M-96-140H-60L-52-150H52L60-140H96V96L0 152L-96 96Z";

    static readonly SKColor shaded = Palette.Hex(0xB08A45);
    /// <summary>
    /// The player's colour, then the dealer's. DrawWings counts through them in that order.
    /// </summary>
    static readonly SKColor[] colors = [Palette.Hex(0x1A4684), Palette.Hex(0x0A5A48)];

    public static void Draw(SKCanvas canvas)
    {
        DrawLozenges(canvas);
        DrawWings(canvas);
        canvas.Twice(640, () => DrawLaurel(canvas));
        // The shields must follow the wings: the feathers start 80 left of the shield's middle,
        // and its edge at 96 hides their roots.
        DrawShield(canvas, PlayerX, "PLAYER", Suit.Spades, colors[0]);
        DrawShield(canvas, DealerX, "DEALER", Suit.Clubs, colors[1]);
        DrawSpot(canvas, Tie, SideRadius, "TIE", $"PAYS {WarRules.TieBetReturns - 1} TO 1");
        DrawSpot(canvas, Play, PlayRadius, "PLAY", $"PAYS {WarRules.WinReturns - 1} TO 1");
        DrawSpot(canvas, War, SideRadius, "WAR", "");
    }

    /// The player's wing and the dealer's, each moved inwards by that distance.
    public static void DrawWings(SKCanvas canvas, float inwards = 0)
    {
        var side = 0;
        canvas.Twice(640, () =>
        {
            // The shift is applied inside each half, so a positive distance brings both wings
            // towards the middle.
            using var moved = canvas.At(inwards, 0);
            DrawWing(canvas, colors[side++]);
        });
    }

    static void DrawLozenges(SKCanvas canvas)
    {
        for (var x = 0; x <= TablePlan.Width; x += 64)
        {
            // Steps of 64 and 104 are twice the half sizes 32 and 52, so the lozenges touch at
            // their corners, where the small diamonds sit. The extra 52 carries the pattern below
            // the edge of the lower rail.
            for (var y = 44; y < TablePlan.LowerRail + 52; y += 104)
            {
                using var lozenge = Shapes.Diamond(x, y, 32, 52);
                canvas.Fill(lozenge, Palette.Black(0.17f));
                canvas.Stroke(lozenge, Spots.Gold.Faded(0.13f), 1);
                canvas.FillDiamond(x + 32, y, 3, Spots.Gold.Faded(0.35f));
            }
        }
    }

    static void DrawWing(SKCanvas canvas, SKColor color)
    {
        // Counts down so that each feather overlaps the one below it. The lowest, i = 8, starts at
        // 334 and is 118 long; the top one starts at 166 and is 318 long. The shorter coloured row
        // is then laid over the gold one.
        for (var i = 8; i >= 0; i--)
            DrawFeather(canvas, 166 + i * 21, 12 - i * 5.4f, 318 - i * 25, 13, Palette.Gold50, Spots.Gold);
        for (var i = 7; i >= 0; i--)
            DrawFeather(canvas, 176 + i * 21, 9.5f - i * 5.4f, 150 - i * 10.5f, 11.5f, color, color.Darkened(0.66f));
    }

    static void DrawFeather(SKCanvas canvas, float y, float lift, float length, float half, SKColor light, SKColor dark)
    {
        using var root = canvas.At(PlayerX - 80, y, lift);
        using var feather = SKPath.ParseSvgPathData($"M0 {-half}H{-length}Q{6 - length} {half} {44 - length} {half}H0Z");
        // The colours meet between 0.5 and 0.51, so the feather has a light upper and a dark lower
        // half with a crisp line between them.
        canvas.Fill(feather, Ink.Down(-half, half, new Gradient((0.5f, light), (0.51f, dark))));
        // A gold outline would vanish on a gold feather, so those get a dark one.
        canvas.Stroke(feather, dark == Spots.Gold ? Palette.Gold900 : Spots.Gold, 1.5f);
    }

    static void DrawShield(SKCanvas canvas, float x, string name, Suit arms, SKColor color)
    {
        // The shield's middle is 8 above the card's. The card frame and the suit are drawn at y =
        // 8 to make up for it, so a dealt card covers the frame of 126 by 178.8.
        using var middle = canvas.At(x, CardY - 8);
        canvas.Fill(Shield, color);
        canvas.Stroke(Shield, Spots.Gold, 3);
        canvas.Stroke("M-88-132H-56L-48-142H48L56-132H88V91L0 143L-88 91Z", Spots.Gold.Faded(0.7f), 1);
        canvas.Text(name, 0, -111, new TextStyle(TextStyle.Display, 22, 4), Palette.Gold50);
        canvas.StrokeCut(Figures.Box(0, 8, CardWidth - 6, CardWidth * 1.4f - 6), 8, FeltPrint.ThinInk, FeltPrint.ThinWidth);
        canvas.Rays(0, 8, 38, 56, -90, 345, 24, Spots.Gold.Faded(0.4f));
        canvas.StrokeCircle(0, 8, 33, Spots.Gold.Faded(0.8f), 1.2f);
        canvas.SuitMark(arms, 0, 8, 18, Spots.Gold);
        canvas.FillDiamond(0, 121, 8, Spots.Gold);
    }

    static void DrawLaurel(SKCanvas canvas)
    {
        const float X = 430, Y = 48, Radius = 506;
        canvas.StrokeArc(X, Y, Radius, 92.5f, 29, Spots.Gold, 1.6f);
        for (var i = 0; i < 10; i++)
        {
            // The ten pairs of leaves run from 94 to 121.45 degrees, just within the stem's end at
            // 121.5. They shrink from full size to 0.73, and the last pair gets a third leaf as
            // its tip.
            var degrees = 94 + i * 3.05f;
            var root = Figures.Polar(X, Y, Radius, degrees);
            foreach (var spread in i == 9 ? [-34, 0, 34] : (ReadOnlySpan<int>)[-34, 34])
            {
                using var leaf = canvas.At(root.X, root.Y, degrees + 90 + spread, 1 - i * 0.03f);
                canvas.Fill("M0 0Q18-13 44 0Z", Spots.Gold);
                canvas.Fill("M0 0Q18 13 44 0Z", shaded);
            }
        }
    }

    static void DrawSpot(SKCanvas canvas, SKPoint middle, float radius, string word, string pays)
    {
        canvas.FillCircle(middle.X, middle.Y, radius, Felts.Ruby.Darkened(0.8f));
        canvas.BetRing(middle.X, middle.Y, radius);
        // Word and size follow the radius: at 78 the letters are about 25 high and stand about 37
        // above the middle.
        canvas.Text(word, middle.X, middle.Y - radius * 0.47f, new TextStyle(TextStyle.Display, radius * 0.32f, 2), Palette.Gold50);
        canvas.ChipSeat(new SKPoint(middle.X, middle.Y + 16), 5);
        canvas.StrokeCircle(middle.X, middle.Y + 16, radius * 0.32f, Spots.Gold.Faded(0.55f), FeltPrint.ThinWidth);
        canvas.Text(pays, middle.X, middle.Y + radius + 14, Spots.Caption with { Size = 13 }, Palette.Gold50);
    }
}
