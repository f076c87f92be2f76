using Salon.Engine;

namespace Salon.Client.Skins;

static class Fades
{
    public static Tween FadeTo(this FadeGroup group, float alpha, double seconds) =>
        Tweens.To(group, () => group.Alpha, now => group.Alpha = now, alpha, seconds).RealTime();

    public static Tween FadeTo(this Graphic graphic, float alpha, double seconds) =>
        Tweens.To(graphic, () => graphic.Color.A, now => graphic.Color = graphic.Color.WithAlpha(now), alpha, seconds).RealTime();

    /// A sequence that ignores the game's time scale.
    public static Sequence RealSequence(object target) => (Sequence)new Sequence(target).RealTime();

    /// Shows a picture once a worker has painted it. A frame with an unpainted one would have to wait.
    public static void ShowWhenPainted(this Picture picture, Sprite sprite)
    {
        var texture = sprite.Texture;
        picture.Sprite = sprite;
        if (texture.IsPainted)
            return;
        picture.Enabled = false;
        Workers.Run(() => texture.Pixels, _ =>
        {
            if (picture.IfAlive() is null)
                return;
            (picture.Enabled, picture.DrawnAlpha) = (true, 0);
            Tweens.To(picture, () => 0f, alpha => picture.DrawnAlpha = alpha, 1, 0.2).RealTime();
        });
    }
}
