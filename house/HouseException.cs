namespace Salon.GameServer;

/// An error that the user must know about, described in one sentence.
public sealed class HouseException(string message) : Exception(message);
