using Salon.Net;

namespace Salon.GameServer;

/// A game with one bet and one result: what it accepts, how it draws and what it pays. It is played by an UntimedRoom or
/// a TimedRoom.
public abstract class BetGame
{
    /// Reads an "MD". Throws BetRefused for anything that the table doesn't allow.
    public abstract Wager Accept(NetObject move);

    /// Draws a result, written as text.
    public abstract string Draw(Random chance);

    /// Returns whether the text is a result that can be drawn.
    public abstract bool CanCome(string result);
}
