/*
 * Looks up sprites in a dictionary that subclasses fill through Take; an unknown name gives null.
 */
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Pictures by name.
public abstract class NamedSprites : Component
{
    Dictionary<string, Sprite> byName = [];

    public Sprite? GetSpriteOfName(string name) => byName.GetValueOrDefault(name);

    /// Replaces all pictures.
    private protected void Take(IEnumerable<Sprite> sprites)
    {
        // Names must be unique, since Add throws on a repeated one.
        byName = [];
        foreach (var sprite in sprites)
            byName.Add(sprite.Name, sprite);
    }
}
