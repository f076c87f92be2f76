namespace Salon.Client.Mirel.Core;

/// What the lobby shows of a room.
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

    /// The room has copy of its own; otherwise its texts were derived from its id.
    public bool Known;
}
