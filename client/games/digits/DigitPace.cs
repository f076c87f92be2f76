using Salon.Client.GameKit;
using Salon.Client.Wheel;

namespace Salon.Client.Digits;

/// How long things take at the digit wheels.
public static class DigitPace
{
    /// Offers Rebet as soon as the rings stop.
    public static readonly WheelPace Brisk = new()
    {
        Alert = 1.5,
        NewAlert = NewAlert.Replaces,
        LinkLost = 2,
        Win = 0,
        AfterWin = 0,
        AutoPause = 0,
        AutoCounts = [10, 25, 50, 100, 200],
    };

    /// Leaves time to see the result, before an automatic round or before Rebet is offered.
    public static readonly WheelPace Lingering = Brisk with { Win = 4 };

    public static readonly WheelPace Timed = Brisk with { NewAlert = NewAlert.IsDropped, LinkLost = 0 };
}
