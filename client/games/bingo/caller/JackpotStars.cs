using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// The ten stars around the arch, tagged "0" to "9".
public sealed class JackpotStars
{
    readonly Picture[] stars = new Picture[BingoRules.Stars];
    readonly Sprite lit = Painted.Get("Red_Star", density => BingoCabinetPainter.PaintStar(true, density));
    readonly Sprite unlit = Painted.Get("Star_Enable", density => BingoCabinetPainter.PaintStar(false, density));
    readonly Sprite blank = new(new Texture(1, 1, new byte[4]), name: "devup");

    public JackpotStars(Node stage)
    {
        for (var i = 0; i < stars.Length; i++)
        {
            var place = BingoPlan.Star(i);
            stars[i] = stage.AddPainted("Star", unlit);
            stars[i].Node.Tag = $"{i}";
            stars[i].Rect.At(Shapes.Around(place.X, place.Y, BingoCabinetPainter.StarSize));
            Pose(i, 1);
        }
    }

    public int Lit => stars.Count(star => star.Sprite == lit);

    /// Shows that many stars. New ones spin in.
    public void ShowSuite(int jackpot)
    {
        foreach (var (index, star) in stars.Index())
        {
            if (index < jackpot && star.Sprite != lit)
                Tweens.Over(star, 0.4, t => Pose(index, t)).Eased(Ease.OutBack);
            star.Sprite = index < jackpot ? lit : unlit;
        }
    }

    /// Blanks all ten until they are shown again.
    public void disableStar() => Array.ForEach(stars, star => star.Sprite = blank);

    void Pose(int index, float arrived)
    {
        stars[index].Node.LocalRotation = Maths.Turn(144 * (1 - arrived) - BingoPlan.StarDegrees(index) - 90, Vector3.UnitZ);
        stars[index].Node.LocalScale = new(0.2f + 0.8f * arrived);
    }
}
