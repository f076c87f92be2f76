using Salon.Engine;

namespace Salon.Client.Trials;

/// Card faces by name. If two have the same name, the first one is used.
public sealed class Cards : Component
{
    public Sprite[] cardSprites = [];

    readonly Dictionary<string, Sprite> CardDictionary = [];

    public Sprite? GetSpriteOfName(string name) => CardDictionary.GetValueOrDefault(name);

    /// A new texture that holds just the sprite.
    public Texture? GetTextureOfName(string name)
    {
        if (GetSpriteOfName(name) is not { Area: var area, Texture: var source })
            return null;
        var (width, height) = ((int)area.Width, (int)area.Height);
        var top = source.Height - (int)area.Y - height;
        var pixels = new byte[4 * width * height];
        for (var row = 0; row < height; row++)
            Array.Copy(source.Pixels, 4 * ((top + row) * source.Width + (int)area.X), pixels, 4 * row * width, 4 * width);
        return new(width, height, pixels, name);
    }

    protected override void OnStart()
    {
        foreach (var sprite in cardSprites)
            CardDictionary.TryAdd(sprite.Name, sprite);
    }
}

public sealed class SetCardsSpriteInHistory : Component;
