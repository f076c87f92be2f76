using Salon.Engine;

namespace Salon.Client.GameKit;

/// The pictures of a table by their names.
public sealed class SpriteAtlas : NamedSprites
{
    public List<Sprite> sprites = [];

    protected override void OnCreate() => Take(sprites);
}
