namespace Salon.GameServer;

/// <summary>One end of a line. What it is given must not come back to the giver within the call.</summary>
public interface IWire
{
    void Write(ReadOnlySpan<byte> bytes);
    void Close();
}
