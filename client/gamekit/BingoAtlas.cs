using Salon.Engine;

namespace Salon.Client.GameKit;

/// The pictures of a scene by their names.
public sealed class BingoAtlas : Component
{
    public List<Sprite> Textures = [];

    Dictionary<string, Sprite> atlasDictionary = [];

    public Sprite? GetSpriteOfName(string textureName) => atlasDictionary.GetValueOrDefault(textureName);

    /// Replaces all pictures.
    public void AssignData(List<Sprite> allSprites)
    {
        atlasDictionary = [];
        foreach (var sprite in allSprites)
            atlasDictionary.Add(sprite.Name, sprite);
    }

    protected override void OnCreate() => AssignData(Textures);
}
