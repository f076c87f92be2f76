/*
 * Signals text that Json can't parse or values it can't serialize.
 */
namespace Salon.Net;

public sealed class WireFormatException(string message) : Exception(message);
