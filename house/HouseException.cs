namespace Salon.GameServer;

/// Something that the person at the machine must know, said in one sentence.
public sealed class HouseException(string message) : Exception(message);
