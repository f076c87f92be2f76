using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Skins;

/// A picture of a room's game, painted at its frame's size. While the window is being resized, the last one is stretched.
sealed class ModernArt : Component
{
    const double RestsAfter = 0.4;

    Picture art = null!;
    string path = "";
    Vector2 painted;
    double paintAt;

    public static void Add(Picture art, string path)
    {
        art.Enabled = false;
        art.Node.Add<ModernArt>(added => (added.art, added.path) = (art, path));
    }

    protected override void OnRectChanged() => paintAt = Time.RealNow + (art.Sprite is null ? 0 : RestsAfter);

    protected override void OnFrame()
    {
        var size = new Vector2(MathF.Ceiling(Rect.Width), MathF.Ceiling(Rect.Height));
        // A tile on a page that was never shown has no size before its first layout.
        if (size == painted || size.X <= 0 || size.Y <= 0 || Time.RealNow < paintAt)
            return;
        painted = size;
        if (LobbyPictures.Game(path, size.X, size.Y) is { } picture)
            Show(picture);
    }

    void Show(Sprite picture)
    {
        if (art.Sprite is not null)
        {
            Workers.Run(() => picture.Texture.Pixels, _ => art.IfAlive()?.Sprite = picture);
            return;
        }
        art.Enabled = true;
        art.ShowWhenPainted(picture);
    }
}
