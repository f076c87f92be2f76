namespace Salon.Client.Mirel;

public enum MirelButtonKind
{
    /// Gold, the call to action.
    Foil,
    Secondary,
    Danger,

    /// A small square that holds only an icon.
    Icon,
}
