namespace Salon.Client.Mirel.Core;

/// Tells whether an error follows another one within some seconds.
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
