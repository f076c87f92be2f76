namespace Salon.Client.Mirel;

public static partial class MirelTheme
{
    /// Shadow of a panel: opacity, vertical offset (negative is down) and spread, in canvas units.
    public readonly record struct Elevation(float Alpha, float OffsetY, float Expand);

    public static readonly Elevation E1 = new(0.45f, -6, 16);
    public static readonly Elevation E2 = new(0.6f, -12, 28);
    public static readonly Elevation E3 = new(0.7f, -16, 40);
}
