using System.Runtime.InteropServices;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Room for one frame's quads, here and on the card. Indices have 16 bits, so one draw reaches 16,384 quads: the buffer is
/// cut into chunks of as many. A ring of buffers lets the card read the last frames while the next is written.
sealed unsafe class QuadBuffers
{
    public const int ChunkQuads = 16384;
    const int Chunks = 4, Ring = 3;

    readonly uint[,] arrays = new uint[Ring, Chunks];
    readonly uint[] buffers = new uint[Ring];
    readonly ScreenVertex* vertices = (ScreenVertex*)NativeMemory.AlignedAlloc((nuint)(Capacity * 4 * sizeof(ScreenVertex)), 64);
    int current;

    public QuadBuffers()
    {
        var stride = sizeof(ScreenVertex);
        uint indices = 0;
        for (var ring = 0; ring < Ring; ring++)
        {
            Rlgl.DisableVertexArray();
            buffers[ring] = Rlgl.LoadVertexBuffer(null, Capacity * 4 * stride, true);
            for (var chunk = 0; chunk < Chunks; chunk++)
            {
                arrays[ring, chunk] = Rlgl.LoadVertexArray();
                Rlgl.EnableVertexArray(arrays[ring, chunk]);
                Rlgl.EnableVertexBuffer(buffers[ring]);
                var from = chunk * ChunkQuads * 4 * stride;
                Attribute(0, 2, Gl.Float, false, from);
                Attribute(1, 4, Gl.UnsignedByte, true, from + 8);
                Attribute(2, 2, Gl.Float, false, from + 12);
                Attribute(3, 2, Gl.Float, false, from + 20);
                if (indices == 0)
                    indices = LoadIndices();
                else
                    Rlgl.EnableVertexBufferElement(indices);
            }
        }
        Rlgl.DisableVertexArray();

        void Attribute(uint index, int size, int type, bool normalized, int offset)
        {
            Rlgl.SetVertexAttribute(index, size, type, normalized, stride, offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }

    public static int Capacity => ChunkQuads * Chunks;

    public void Write(int firstQuad, ReadOnlySpan<ScreenVertex> quads) => quads.CopyTo(new(vertices + firstQuad * 4, quads.Length));

    /// Sends what was written to the next buffer of the ring.
    public void Upload(int quads)
    {
        current = (current + 1) % Ring;
        Rlgl.UpdateVertexBuffer(buffers[current], vertices, quads * 4 * sizeof(ScreenVertex), 0);
    }

    public void UseChunk(int chunk) => Rlgl.EnableVertexArray(arrays[current, chunk]);

    public static void Draw(int firstQuad, int count) => Rlgl.DrawVertexArrayElements(firstQuad % ChunkQuads * 6, count * 6, null);

    static uint LoadIndices()
    {
        var indices = new ushort[ChunkQuads * 6];
        for (var quad = 0; quad < ChunkQuads; quad++)
        {
            ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + corners[i]);
        }
        fixed (ushort* all = indices)
            return Rlgl.LoadVertexBufferElement(all, indices.Length * sizeof(ushort), false);
    }
}
