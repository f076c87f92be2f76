using System.Runtime.InteropServices;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Buffers for quads that are drawn together, in memory and on the graphics card. The card can read the last frames from
/// one buffer of the ring while the next frame is written to another.
sealed unsafe class QuadBuffers
{
    /// The limit of 16-bit indices.
    public const int Capacity = 16384;

    const int Ring = 3;

    readonly uint[] arrays = new uint[Ring], buffers = new uint[Ring];
    readonly ScreenVertex* vertices = (ScreenVertex*)NativeMemory.AlignedAlloc((nuint)(Capacity * 4 * sizeof(ScreenVertex)), 64);
    int current;

    public QuadBuffers()
    {
        var stride = sizeof(ScreenVertex);
        uint indices = 0;
        for (var ring = 0; ring < Ring; ring++)
        {
            arrays[ring] = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(arrays[ring]);
            buffers[ring] = Rlgl.LoadVertexBuffer(null, Capacity * 4 * stride, true);
            Attribute(0, 2, Gl.Float, false, 0);
            Attribute(1, 4, Gl.UnsignedByte, true, 8);
            Attribute(2, 2, Gl.Float, false, 12);
            Attribute(3, 2, Gl.Float, false, 20);
            if (indices == 0)
                indices = LoadIndices();
            else
                Rlgl.EnableVertexBufferElement(indices);
        }
        Rlgl.DisableVertexArray();

        void Attribute(uint index, int size, int type, bool normalized, int offset)
        {
            Rlgl.SetVertexAttribute(index, size, type, normalized, stride, offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }

    public void Write(int firstQuad, ReadOnlySpan<ScreenVertex> quads) => quads.CopyTo(new(vertices + firstQuad * 4, quads.Length));

    /// Uploads the quads to the next buffer of the ring and selects it for drawing.
    public void Upload(int quads)
    {
        current = (current + 1) % Ring;
        Rlgl.UpdateVertexBuffer(buffers[current], vertices, quads * 4 * sizeof(ScreenVertex), 0);
        Rlgl.EnableVertexArray(arrays[current]);
    }

    public static void Draw(int firstQuad, int count) => Rlgl.DrawVertexArrayElements(firstQuad * 6, count * 6, null);

    static uint LoadIndices()
    {
        var indices = new ushort[Capacity * 6];
        for (var quad = 0; quad < Capacity; quad++)
        {
            ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + corners[i]);
        }
        fixed (ushort* all = indices)
            return Rlgl.LoadVertexBufferElement(all, indices.Length * sizeof(ushort), false);
    }
}
