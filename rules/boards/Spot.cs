namespace Salon.Rules;

/// A place on a board where chips may lie. Type and position travel as "bettype" and "betpos". Returns tells, for the
/// numbers of a result, how many times the stake comes back: 0 for a loss, 2 for even money.
public sealed record Spot(int Type, string Position, int Min, int Max, Func<int[], double> Returns);
