/*
 * Draws the poster of both cricket tables, a batsman before an amber disc with a ball beside him;
 * only the subtitle differs.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

public static class CricketPosters
{
    /// <summary>
    /// Timer copies Plain, so Plain must be initialised first.
    /// </summary>
    public static readonly Poster
        Plain = new("KIVO CRICKET", "", Felts.Emerald, DrawBatsman),
        Timer = Plain with { Subtitle = "TIMER" };

    static void DrawBatsman(SKCanvas canvas)
    {
        canvas.Starburst(0, -6, 120, 18, Palette.Hex(0x9BE07A).Faded(0.22f));
        canvas.FillCircle(0, -6, 50, Ink.Down(-56, 44, PlayerCard.Amber));
        canvas.StrokeCircle(0, -6, 50, Palette.Gold100, 1.4f);
        var batsman = Teams.Velmora.Players[0] with { Gear = Gear.Bat, Dress = Dress.Sweater, Tilt = -4 };
        // A copy of the team with him alone, so that number 0 finds the changed player and the
        // real team stays as it is.
        canvas.Cricketer(Teams.Velmora with { Players = [batsman] }, 0, 0, 4, 1.26f);
        CricketBall.Draw(canvas, -49, -40, 14, 30);
    }
}
