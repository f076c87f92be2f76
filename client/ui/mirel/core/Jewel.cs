/*
 * Names the jewel that a RoomInfo carries; Emerald is the zero value.
 */
namespace Salon.Client.Mirel.Core;

public enum Jewel
{
    Emerald,
    Ruby,
    Onyx,
    Sapphire,
    Bronze,
}
