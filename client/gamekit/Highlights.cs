using Salon.Engine;

namespace Salon.Client.GameKit;

public static class Highlights
{
    /// Clear and disabled; it keeps its colour.
    public static void PutOut(this Picture light) => (light.Color, light.Enabled) = (light.Color.WithAlpha(0), false);
}
