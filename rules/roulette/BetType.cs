namespace Salon.Rules;

/// The kinds of roulette bets. The values are sent as "bettype".
public enum BetType
{
    OTHER = 0,
    STRAIGHT = 1,
    SPLIT = 2,
    STREET = 3,
    CORNER = 4,
    ZERO = 5,
    LINE = 6,
    DOZEN = 7,
    COLUMN = 8,
    COLORUP = 9,
    NEIGHBOUR = 10,
}
