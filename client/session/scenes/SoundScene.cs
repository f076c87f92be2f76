using Salon.Engine;

namespace Salon.Client.Session;

/// The sound panel over every table.
static class SoundScene
{
    public static void Build()
    {
    }
}
