using Salon.Engine;

namespace Salon.Client.GameKit;

/// A table's pictures by name.
public sealed class SpriteAtlas : NamedSprites
{
    public List<Sprite> sprites = [];

    protected override void OnCreate() => Take(sprites);
}
