/*
 * Checks that one lookup finds both chip and card pictures by name, using a scene with a single
 * picture of either kind.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public class SpriteManagerTests
{
    /// <summary>
    /// Case matters, so "ha" misses "HA", and an empty name gives null rather than an exception.
    /// </summary>
    [Theory]
    [InlineData("HA", true)]
    [InlineData("500", true)]
    [InlineData("ha", false)]
    [InlineData("", false)]
    public void Chips_and_cards_are_found_by_their_exact_names(string name, bool isKnown)
    {
        Scenes.Register("Kit", () => new Node("Pictures").Add<SpriteManager>(manager =>
        {
            manager.chipsSprite = [new(Texture.White, name: "500")];
            manager.cardsSprite = [new(Texture.White, name: "HA")];
        }));
        using var host = new TestHost("Kit");
        host.Step();
        Assert.Equal(isKnown ? name : null, SpriteManager.Instance!.GetSpriteOfName(name)?.Name);
    }
}
