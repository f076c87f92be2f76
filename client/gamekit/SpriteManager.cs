using Salon.Engine;

namespace Salon.Client.GameKit;

/// Chips and cards by their names, for whoever asks.
public sealed class SpriteManager : Component
{
    static SpriteManager? _instance;

    public List<Texture> chipsSprite = [];
    public List<Texture> cardsSprite = [];

    readonly Dictionary<string, Texture> SpritesDict = [];

    static SpriteManager() => Statics.OnReset(() => _instance = null);

    /// The one that was created last.
    public static SpriteManager? Instance
    {
        get
        {
            if (_instance.IfAlive() is null)
                Log.Error("There is no SpriteManager in the scene");
            return _instance.IfAlive();
        }
    }

    protected override void OnCreate()
    {
        _instance = this;
        foreach (var texture in chipsSprite.Concat(cardsSprite))
            SpritesDict.Add(texture.Name, texture);
    }

    /// A new sprite at each call.
    public Sprite? GetSpriteOfName(string name)
    {
        if (SpritesDict.TryGetValue(name, out var texture))
            return new Sprite(texture);
        Log.Warning($"There is no picture of the card or chip {name}");
        return null;
    }
}
