using Salon.Client.Art;

namespace Salon.Client.GameKit;

/// What the casino must know of a table: its room, which also names its scene, and its poster if a lobby shows it.
public sealed record TableEntry(string Room, Action Build, Poster? Poster = null);
