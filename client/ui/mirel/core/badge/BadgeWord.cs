namespace Salon.Client.Mirel.Core;

/// How a word of the badge shines and floats, in badge units and seconds.
public readonly record struct BadgeWord(
    double X0, double X1, double Y0,
    double Width, double Gain, double Delay,
    double Float,
    double PivotX, double PivotY);
