using Salon.Net;

namespace Salon.GameServer;

/// A game of one bet and one result: what it accepts, how it draws and what it pays. An UntimedRoom or a
/// TimedRoom plays it.
public abstract class BetGame
{
    /// Whether an untimed room plays a round on which nothing is staked.
    public virtual bool PlaysWithoutStake => true;

    /// Reads an "MD". Throws BetRefused for what the table does not allow.
    public abstract Wager Accept(NetObject move);

    /// Draws a result, as the text that stands among the past results.
    public abstract string Draw(Random chance);

    /// Whether a text is one of the results that can be drawn.
    public abstract bool CanCome(string result);
}
