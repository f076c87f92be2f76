namespace Salon.Engine;

/// Where the arrow keys and Tab lead. Automatic: the nearest control in that direction. With neither, the keys pass it by.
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
