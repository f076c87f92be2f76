namespace Salon.Client.Mirel.Core;

/// A room's texts in the lobby.
public sealed class RoomInfo
{
    public string? Id;
    public string? ShortName;
    public string[]? Chips;
    public string? Line;
    public string? ShortLine;
    public Jewel Jewel;
    public bool Timed;
    public bool Neighbours;

    /// Whether the room has its own copy. Otherwise its texts are derived from its id.
    public bool Known;
}
