namespace Salon.GameServer;

/// An error that the user must know about, described in one sentence.
public class HouseException(string message) : Exception(message);
