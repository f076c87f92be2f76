namespace Salon.Rules;

/// A place on a board for chips. Type and position are sent as "bettype" and "betpos". Returns takes the numbers of a
/// result and gives the multiple of the stake that is paid back: 0 for a loss, 2 for even money.
public sealed record Spot(int Type, string Position, int Min, int Max, Func<int[], double> Returns);
