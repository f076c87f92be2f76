namespace Salon.Client.Mirel;

public enum MirelButtonKind
{
    /// Gold, the call to action.
    Foil,
    Secondary,
    Danger,

    /// A small square with only an icon.
    Icon,
}
