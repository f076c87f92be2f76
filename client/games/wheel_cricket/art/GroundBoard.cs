/*
 * Lays out and prints the cricket ground. Place gives the centre of each player's card, and Odd
 * and Even fill the gaps at the ends of the middle row. Print draws the title, grass, printed gear
 * and rope, in that order, around the same centre that Place uses. DrawFlag is separate, and draws
 * a team's pennant around its own origin.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// The eleven players on a mown oval inside the boundary rope, with odd and even at its two ends.
public static class GroundBoard
{
    /// <summary>
    /// The centre of the oval, shared by Place and Print, so that cards and ground move together.
    /// Odd and Even have fixed positions and don't follow.
    /// </summary>
    const float X = 910, Y = 380;

    public static readonly GroupField
        Odd = new("ODD", SKRect.Create(594, 319, 112, 76), PlayerCard.Amber, Inlay.Night),
        Even = new("EVEN", SKRect.Create(1114, 319, 112, 76), PlayerCard.Sea, Inlay.Night);

    /// <summary>
    /// Rows of four, three and four. Player 0 is at 715, 248, player 5 at 910, 380 and player 10 at
    /// 1105, 512. Cards are 116 wide and 130 apart; the middle row spans 722 to 1098, which leaves
    /// 16 to the ODD and EVEN fields.
    /// </summary>
    public static SKPoint Place(int number) => number switch
    {
        < 4 => new(X + (number - 1.5f) * 130, Y - 132),
        < 7 => new(X + (number - 5) * 130, Y),
        _ => new(X + (number - 8.5f) * 130, Y + 132),
    };

    public static void Print(SKCanvas canvas)
    {
        canvas.Text("KIVO CRICKET", X, 130, new TextStyle(TextStyle.Display, 36, 6), Palette.Gold50);
        using var ground = canvas.At(X, Y);
        using var oval = Curves.Whole("M0-216H150C290-216 352-130 352 0C352 130 290 216 150 216H0Z");
        // The outer stripes reach x 374 while the oval ends at 352, so they are cut off at the
        // rope.
        using (canvas.Within(oval))
        {
            canvas.Fill(oval, Palette.Hex(0x58B85A).Faded(0.2f));
            // Stripes 44 wide with gaps of 44. Starting at -374 puts one at -22 to 22, so the
            // pattern is the same on both sides.
            for (var x = -374; x < 352; x += 88)
                canvas.Fill(SKRect.Create(x, -220, 44, 440), Palette.Hex(0x9BE07A).Faded(0.13f));
        }
        canvas.BothSides(() => PrintGear(canvas));
        canvas.Stroke(oval, FeltPrint.Ink, 4);
        using var twist = ((Ink)Palette.Black(0.5f)).Paint(4);
        using var strands = SKPathEffect.CreateDash([1.2f, 5], 0);
        // The dashes are 1.2 long and 5 apart, and go over the solid stroke to look like twisted
        // rope.
        twist.PathEffect = strands;
        canvas.DrawPath(oval, twist);
    }

    static void PrintGear(SKCanvas canvas)
    {
        var ink = FeltPrint.Ink.Faded(0.75f);
        using (canvas.At(290, -102))
        {
            canvas.Trace("M-10-18V24M0-18V24M10-18V24", ink, 3.2f);
            canvas.Trace("M-11-23H-2M2-23H11M-20 26H20", ink, 1.8f);
        }
        using (canvas.At(290, 104))
        {
            canvas.FillCircle(0, 22, 4.5f, ink);
            // One leaning bat and its mirror image cross above the ball.
            canvas.BothSides(() =>
            {
                using (canvas.At(0, -6, 32))
                    canvas.Fill("M-1.5-24H1.5V-6L5-2V30Q0 33-5 30V-2L-1.5-6Z", ink);
            });
        }
    }

    /// The team's pennant, flying from a stump at the origin.
    public static void DrawFlag(SKCanvas canvas, Team team)
    {
        using var cloth = Shapes.Polygon(3, -22, 156, -22, 142, 0, 156, 22, 3, 22);
        Inlay.Draw(canvas, cloth, Ink.Down(-22, 22, team.Enamel), edge: 1.6f);
        new Relief(canvas).Star(25, 0, 14, team.StarPoints);
        canvas.Text(team.Name, 90, 0, new TextStyle(TextStyle.Display, 16, 0.6f), Palette.Gold50);
        // Drawn last, so that the stump covers the edge of the cloth at x 3.
        new Relief(canvas).Whole(Tones.Bright, "M0-29C2-29 3-28 3-26V44L0 52Z");
    }
}
