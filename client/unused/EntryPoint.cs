using Salon.Engine;

namespace Salon.Client.Session;

/// Opens the scene of build index 1.
public sealed class EntryPoint : Component
{
    protected override void OnStart() => Scenes.Load(1);
}
