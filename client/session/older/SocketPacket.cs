/*
 * Puts text on a socket as frames and takes it off again. A frame is two big-endian integers of 4
 * bytes, sequence and length, then the Base64 letters in ASCII. Receive reads the header first to
 * learn how much text follows. It shares one buffer between its reads, so a second Receive must
 * not start before the first has ended.
 */
using System.Buffers.Binary;
using System.Net.Sockets;
using System.Text;

namespace Salon.Client.Session.Older;

/// Writes and reads frames: a sequence number, a length, and that many characters, however the network splits them.
public sealed class SocketPacket(Socket thisSocket, Base64 code)
{
    const int Header = 8, LongestText = 1 << 20;

    readonly byte[] dataBuffer = new byte[8192];

    public void Send(int sequence, string payload)
    {
        var text = code.Encode(payload);
        var frame = new byte[Header + text.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame, sequence);
        BinaryPrimitives.WriteInt32BigEndian(frame.AsSpan(4), text.Length);
        Encoding.ASCII.GetBytes(text, frame.AsSpan(Header));
        thisSocket.Send(frame);
    }

    /// Null when the server has closed the connection.
    public async Task<string?> Receive()
    {
        if (await Read(Header).ConfigureAwait(false) is not { } header)
            return null;
        // The sequence number in the first 4 bytes is not read. The length is checked before any
        // text is awaited.
        var totalToRead = BinaryPrimitives.ReadInt32BigEndian(header.AsSpan(4));
        if (totalToRead is < 0 or > LongestText)
            throw new InvalidDataException($"A response of {totalToRead} bytes was announced");
        var text = await Read(totalToRead).ConfigureAwait(false);
        return text is null ? null : Encoding.UTF8.GetString(code.Decode(Encoding.ASCII.GetString(text)));
    }

    async Task<byte[]?> Read(int count)
    {
        var all = new MemoryStream();
        while (all.Length < count)
        {
            // Never asks for more than the rest of this frame, so the start of the next one stays
            // in the socket. A count of 0 skips the loop and gives an empty array, not null.
            var room = dataBuffer.AsMemory(0, Math.Min(dataBuffer.Length, count - (int)all.Length));
            var read = await thisSocket.ReceiveAsync(room).ConfigureAwait(false);
            if (read == 0)
                return null;
            all.Write(dataBuffer, 0, read);
        }
        return all.ToArray();
    }
}
