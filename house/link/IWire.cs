namespace Salon.GameServer;

/// <summary>One end of a line: what is written there comes out at the other end.</summary>
public interface IWire
{
    void Write(ReadOnlySpan<byte> bytes);
    void Close();
}
