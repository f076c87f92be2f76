using Salon.Engine;

namespace Salon.Client.GameKit;

/// A scene's pictures by name. They can be replaced while the scene is open.
public sealed class BingoAtlas : NamedSprites
{
    public List<Sprite> Textures = [];

    public void AssignData(List<Sprite> allSprites) => Take(allSprites);

    protected override void OnCreate() => Take(Textures);
}
