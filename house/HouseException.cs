namespace Salon.GameServer;

/// <summary>Something that the person at the machine must know, said in one sentence.</summary>
public sealed class HouseException(string message) : Exception(message);
