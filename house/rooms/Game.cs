using Salon.Net;

namespace Salon.GameServer;

/// <summary>
/// A game of one bet and one result: what it accepts, how it draws and what it pays. An <see cref="UntimedRoom"/> or a
/// <see cref="TimedRoom"/> plays it.
/// </summary>
public abstract class Game
{
    /// <summary>Reads an "MD". Throws <see cref="BetRefused"/> for what the table does not allow.</summary>
    public abstract Wager Accept(NetObject move);

    /// <summary>Draws a result, as the text that stands among the past results.</summary>
    public abstract string Draw(Random chance);

    /// <summary>Whether a text is one of the results that can be drawn.</summary>
    public abstract bool CanCome(string result);
}
