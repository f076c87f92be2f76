using Salon.Engine;

namespace Salon.Client.GameKit;

public static class Highlights
{
    /// Makes the light transparent and disables it; its colour is kept.
    public static void TurnOff(this Picture light) => (light.Color, light.Enabled) = (light.Color.WithAlpha(0), false);
}
