using Salon.Engine;

namespace Salon.Client.CardsWar;

/// Destroys its card when it is destroyed itself.
public sealed class DestroyCard : Component
{
    protected override void OnDestroy() => Node.Destroy();
}
