using Salon.Engine;

namespace Salon.Client.GameKit;

/// The pictures of a scene by their names. They can be exchanged while it is open.
public sealed class BingoAtlas : NamedSprites
{
    public List<Sprite> Textures = [];

    public void AssignData(List<Sprite> allSprites) => Take(allSprites);

    protected override void OnCreate() => Take(Textures);
}
