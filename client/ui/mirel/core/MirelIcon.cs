/*
 * Icon identifiers whose numeric values index MirelAssets.IconFiles, so both must keep the same
 * order.
 */
namespace Salon.Client.Mirel.Core;

public enum MirelIcon
{
    None,
    Person,
    Key,
    Visibility,
    VisibilityOff,
    Power,
    VolumeUp,
    VolumeOff,
    Lock,
    Check,
    ChevronLeft,
    ChevronRight,
    Error,
    Warning,
    Info,
    GridView,
    Ticket,
    Cards,
    Close,
}
