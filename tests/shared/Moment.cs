namespace Salon.Tests;

/// A telling moment at a table, and how to reach it after sitting down at that second of the room's round.
public sealed record Moment(string Name, Action<Evening> Play, double Second = 0);
