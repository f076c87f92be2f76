using System.Buffers;
using System.Text;
using Salon.Net;

namespace Salon.GameServer;

/// Puts lines together from bytes as they come.
sealed class LineReader
{
    readonly ArrayBufferWriter<byte> begun = new();

    /// Takes the next whole line off the front of the bytes; keeps what is left when there is none.
    public bool TryTake(ref ReadOnlySpan<byte> bytes, out string line)
    {
        var end = bytes.IndexOf((byte)'\n');
        var part = end < 0 ? bytes : bytes[..end];
        if (begun.WrittenCount + part.Length > FrameSerializer.MaxLineBytes)
            throw new WireFormatException($"line exceeds {FrameSerializer.MaxLineBytes} bytes");
        begun.Write(part);
        bytes = bytes[(end < 0 ? bytes.Length : end + 1)..];
        line = end < 0 ? "" : Encoding.UTF8.GetString(begun.WrittenSpan).TrimEnd('\r');
        if (end >= 0)
            begun.ResetWrittenCount();
        return end >= 0;
    }
}
