using Salon.Engine;

namespace Salon.Client.GameKit;

/// A finger held on the screen, the touch equivalent of a right click. Each spot has its own LongPress and calls Watch
/// every frame. They all time the same first touch, wherever it is, and it still counts as held during the click that ends
/// it.
public sealed class LongPress
{
    public const double Seconds = 0.5;

    /// Added up, the frames may fall slightly short.
    const double Rounding = 1e-3;

    bool pressed;
    double time;

    public bool IsHeld => time >= Seconds - Rounding;

    public void Watch()
    {
        var phase = Input.Touches.Count == 0 ? TouchPhase.Ended : Input.Touches[0].Phase;
        if (phase is TouchPhase.Moved or TouchPhase.Resting)
        {
            time += pressed ? Time.Delta : 0;
            return;
        }
        pressed = phase == TouchPhase.Began;
        time = 0;
    }
}
