using Salon.Engine;

namespace Salon.Client.Mirel;

/// The size of a panel's cut corners, for effects that follow its outline.
public sealed class MirelChamferTag : Component
{
    public float Chamfer = 12;
}
