using Salon.Engine;

namespace Salon.Client.Mirel;

/// Tells what follows a panel's outline how far its corners are cut.
public sealed class MirelChamferTag : Component
{
    public float Chamfer = 12;
}
