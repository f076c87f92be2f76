using Salon.Client.Art;

namespace Salon.Client.GameKit;

/// What the casino needs to know about a table: its room, which is also the name of its scene, and its poster if a lobby
/// shows it.
public sealed record TableEntry(string Room, Action Build, Poster? Poster = null);
