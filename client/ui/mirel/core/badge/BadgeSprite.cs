namespace Salon.Client.Mirel.Core;

/// A piece of the badge's artwork: its pixels (from the texture's lower left corner)
/// and its place and size in badge units (from the badge's centre, y up).
public readonly record struct BadgeSprite(
    string Name,
    int X, int Y, int W, int H,
    double Cx, double Cy,
    double Sx, double Sy,
    double Px, double Py,
    int BorderL, int BorderB, int BorderR, int BorderT);
