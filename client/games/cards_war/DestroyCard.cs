using Salon.Engine;

namespace Salon.Client.CardsWar;

/// Takes its card along when it goes.
public sealed class DestroyCard : Component
{
    protected override void OnDestroy() => Node.Destroy();
}
