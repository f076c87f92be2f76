using System.Runtime.InteropServices;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Buffers for quads that are drawn together, in memory and on the graphics card. The card can read the last frames from
/// one buffer of the ring while the next frame is written to another.
sealed unsafe class QuadBuffers
{
    /// The limit of 16-bit indices.
    public const int Capacity = 16384;

    const int Ring = 3;

    readonly int[] arrays = new int[Ring], buffers = new int[Ring];
    readonly ScreenVertex* vertices = (ScreenVertex*)NativeMemory.AlignedAlloc((nuint)(Capacity * 4 * sizeof(ScreenVertex)), 64);
    int current;

    public QuadBuffers()
    {
        var indices = 0;
        for (var ring = 0; ring < Ring; ring++)
        {
            Gl.BindVertexArray(arrays[ring] = Gl.New(Gl.GenVertexArrays));
            buffers[ring] = Gl.NewBuffer(Gl.ArrayBuffer, null, Capacity * 4 * sizeof(ScreenVertex), Gl.DynamicDraw);
            Attribute(0, 2, Gl.Float, 0);
            Attribute(1, 4, Gl.UnsignedByte, 8);
            Attribute(2, 2, Gl.Float, 12);
            Attribute(3, 2, Gl.Float, 20);
            if (indices == 0)
                indices = LoadIndices();
            else
                Gl.BindBuffer(Gl.ElementArrayBuffer, indices);
        }

        static void Attribute(int index, int size, int type, int offset)
        {
            Gl.VertexAttribPointer(index, size, type, type == Gl.UnsignedByte ? 1 : 0, sizeof(ScreenVertex), offset);
            Gl.EnableVertexAttribArray(index);
        }
    }

    public void Write(int firstQuad, ReadOnlySpan<ScreenVertex> quads) => quads.CopyTo(new(vertices + firstQuad * 4, quads.Length));

    /// Uploads the quads to the next buffer of the ring and selects it for drawing.
    public void Upload(int quads)
    {
        current = (current + 1) % Ring;
        Gl.BindBuffer(Gl.ArrayBuffer, buffers[current]);
        Gl.BufferSubData(Gl.ArrayBuffer, 0, quads * 4 * sizeof(ScreenVertex), vertices);
        Gl.BindVertexArray(arrays[current]);
    }

    public static void Draw(int firstQuad, int count) =>
        Gl.DrawElements(Gl.Triangles, count * 6, Gl.UnsignedShort, firstQuad * 6 * sizeof(ushort));

    static int LoadIndices()
    {
        var indices = new ushort[Capacity * 6];
        for (var quad = 0; quad < Capacity; quad++)
        {
            ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + corners[i]);
        }
        fixed (ushort* all = indices)
            return Gl.NewBuffer(Gl.ElementArrayBuffer, all, indices.Length * sizeof(ushort), Gl.StaticDraw);
    }
}
