using Salon.Engine;

namespace Salon.Client.GameKit;

/// A finger held on the screen: what the right button is to a mouse. A spot holds one and calls Watch every frame. Each
/// times the same first touch, wherever it is, and the click that ends a long one still finds it held.
public sealed class LongPress
{
    public const double Seconds = 0.5;

    bool pressed;
    double time;

    public bool IsHeld => time >= Seconds;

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
