using System.Buffers;
using System.Text;

namespace Salon.Net;

internal sealed class LineReader(Func<byte[], int> read)
{
    readonly byte[] buffer = new byte[8_192];
    readonly ArrayBufferWriter<byte> lineBuffer = new();
    int bufferLen;
    int bufferPos;

    /// Null at the end of the stream.
    public string? ReadLine()
    {
        lineBuffer.ResetWrittenCount();
        while (true)
        {
            if (bufferPos == bufferLen && !Refill())
                return lineBuffer.WrittenCount == 0 ? null : Assembled();
            var rest = buffer.AsSpan(bufferPos, bufferLen - bufferPos);
            var end = rest.IndexOf((byte)'\n');
            Append(end < 0 ? rest : rest[..end]);
            bufferPos += end < 0 ? rest.Length : end + 1;
            if (end >= 0)
                return Assembled();
        }
    }

    bool Refill()
    {
        bufferPos = 0;
        bufferLen = read(buffer);
        return bufferLen > 0;
    }

    void Append(ReadOnlySpan<byte> part)
    {
        if (lineBuffer.WrittenCount + part.Length > FrameSerializer.MaxLineBytes)
            throw new WireFormatException(FrameSerializer.LineTooLong);
        lineBuffer.Write(part);
    }

    string Assembled() => Encoding.UTF8.GetString(lineBuffer.WrittenSpan);
}
