namespace Salon.Client.Mirel.Core;

/// Rules that depend on the device: how far a finger may move during a tap, and which machines get the lite tier.
public static class MirelRules
{
    /// In pixels; -1 when the screen doesn't report its density.
    public static int DragThreshold(float dpi)
    {
        if (!(dpi > 0))
            return -1;
        return Math.Max(5, (int)MathF.Round(dpi / 160 * 8, MidpointRounding.AwayFromZero));
    }

    public static bool LiteAtStart(int systemMemoryMb, bool preference, bool option) =>
        preference || option || systemMemoryMb is > 0 and < 3000;

    public static bool LiteFromFrames(double averageMs) => averageMs > 22;
}
