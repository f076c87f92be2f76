namespace Salon.Client.Mirel.Core;

/// Detects an error that follows another one within some seconds.
public sealed class NetworkErrorWindow(double window)
{
    double last = double.NegativeInfinity;

    public bool Record(double now)
    {
        bool repeated = now - last <= window;
        last = now;
        return repeated;
    }
}
