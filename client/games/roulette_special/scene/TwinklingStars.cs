/*
 * Lays a bright star over each of the seven largest printed ones, chosen from TwelvePrint.Stars,
 * and in each frame sets their opacity from one shared clock.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// Makes the largest of the printed stars light up one after the other.
sealed class TwinklingStars : Component
{
    const int Count = 7;
    const float Radius = 13, Seconds = 5.6f;

    readonly List<Picture> stars = [];
    float time;

    public static void Add(Node stage)
    {
        var sky = Node.WithRect("Stars", stage);
        sky.Rect!.Stretch();
        sky.ToBack();
        var twinkling = sky.Add<TwinklingStars>();
        foreach (var (place, _) in TwelvePrint.Stars.Where(star => star.Place.Y is > 104 and < 596).OrderBy(star => -star.Size).Take(Count))
        {
            var star = sky.AddPainted("Star", Painted.Get("twinkle", Paint));
            star.Rect.At(place.X - Radius, place.Y - Radius, 2 * Radius, 2 * Radius);
            twinkling.stars.Add(star);
        }
    }

    protected override void OnFrame()
    {
        // A round lasts 5.6 seconds and the stars are a seventh of it apart, so one peaks every
        // 0.8 seconds. Negative sines are cut to 0 first, because the even power would light each
        // star twice a round. The power keeps flashes short: a sine of 0.5 gives just 0.016.
        time = (time + Time.Delta / Seconds) % 1;
        for (var i = 0; i < stars.Count; i++)
            stars[i].DrawnAlpha = MathF.Pow(Math.Max(0, MathF.Sin((time + (float)i / Count) * MathF.Tau)), 6);
    }

    static Painting Paint(float density) => Round.Paint(Radius, density, canvas =>
    {
        canvas.FillCircle(0, 0, 4, ((Ink)SKColors.White).Blurred(3));
        canvas.Star(0, 0, Radius, SKColors.White);
    });
}
