namespace Salon.Engine;

/// Where the arrow keys and Tab lead. Automatic: to the nearest control in that direction. Without either, the keys skip this control.
[Owned]
public sealed class Navigation
{
    public bool Automatic { get; set; } = true;
    public Control? Up { get; set; }
    public Control? Down { get; set; }
    public Control? Left { get; set; }
    public Control? Right { get; set; }

    internal bool Reachable => Automatic || (Up ?? Down ?? Left ?? Right) is not null;
}
