using System.Numerics;

namespace Salon.Engine;

public sealed partial class Picture
{
    /// Where the sprite's alpha is below this value, the pointer goes through; the colour's alpha doesn't count. 0: nowhere.
    public float HitThreshold { get; set { field = value; InterfaceLayout.Ask(); } }

    public override bool IsHitAt(Vector2 local)
    {
        if (HitThreshold <= 0 || sprite is not { Alive: true })
            return true;
        var area = Shown;
        if (!area.Contains(local))
            return false;
        var away = local - new Vector2(area.X, area.Y);
        var (across, up) = (away.X / area.Width, away.Y / area.Height);
        if (style == PictureStyle.Sliced)
        {
            var unit = sprite.PixelsPerUnit * pixelsPerUnitMultiplier;
            across = Unsliced(away.X * unit, area.Width * unit, sprite.Border.Left, sprite.Border.Right, sprite.Area.Width);
            up = Unsliced(away.Y * unit, area.Height * unit, sprite.Border.Bottom, sprite.Border.Top, sprite.Area.Height);
        }
        else if (style == PictureStyle.Tiled)
        {
            var tile = sprite.Size / pixelsPerUnitMultiplier;
            (across, up) = (away.X / tile.X % 1, away.Y / tile.Y % 1);
        }
        return sprite.AlphaAt(across, up) >= HitThreshold;
    }

    /// Converts a position in a sliced picture, in pixels, to a fraction of its sprite.
    static float Unsliced(float at, float length, float before, float after, float whole)
    {
        if (before + after > length)
            return at / length;
        if (at < before)
            return at / whole;
        if (at > length - after)
            return 1 - (length - at) / whole;
        return (before + (at - before) / (length - before - after) * (whole - before - after)) / whole;
    }
}
