using Salon.Engine;

namespace Salon.Client.GameKit;

/// A scene's chips and cards by value and code, available to all code.
public sealed class SpriteManager : NamedSprites
{
    static SpriteManager? _instance;

    public List<Sprite> chipsSprite = [], cardsSprite = [];

    static SpriteManager() => Statics.OnReset(() => _instance = null);

    /// The instance that was created last.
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
        Take([.. chipsSprite, .. cardsSprite]);
    }
}
