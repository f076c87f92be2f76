using System.Buffers;
using System.Text;
using Salon.Net;

namespace Salon.GameServer;

/// Assembles lines from bytes as they arrive.
sealed class LineReader
{
    readonly ArrayBufferWriter<byte> begun = new();

    /// Returns the lines that these bytes complete. The rest is kept for the next call.
    public IEnumerable<string> Take(ReadOnlyMemory<byte> bytes)
    {
        while (true)
        {
            var end = bytes.Span.IndexOf((byte)'\n');
            var part = end < 0 ? bytes : bytes[..end];
            if (begun.WrittenCount + part.Length > FrameSerializer.MaxLineBytes)
                throw new WireFormatException($"line exceeds {FrameSerializer.MaxLineBytes} bytes");
            begun.Write(part.Span);
            if (end < 0)
                yield break;
            bytes = bytes[(end + 1)..];
            var line = Encoding.UTF8.GetString(begun.WrittenSpan).TrimEnd('\r');
            begun.ResetWrittenCount();
            yield return line;
        }
    }
}
