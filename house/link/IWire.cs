namespace Salon.GameServer;

/// One end of a line: what is written to it comes out at the other end.
public interface IWire
{
    void Write(ReadOnlySpan<byte> bytes);
    void Close();
}
