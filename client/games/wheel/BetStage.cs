namespace Salon.Client.Wheel;

/// How far the bets on the table are. At a timed table they can be a round ahead of the wheel.
public enum BetStage
{
    /// They are paid but not sent, so the player can change them. Also while there are none.
    New,

    /// The house has them, and their result hasn't arrived.
    Sent,

    /// The house has them from an earlier visit. There are no chips on the table.
    SentEarlier,

    /// Their result has arrived. They stay on the table, unpaid, until the player repeats them.
    Played,
}
