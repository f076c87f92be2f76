using System.Collections.Concurrent;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// A solid's mesh on the graphics card.
sealed unsafe class GpuMesh : IDisposable
{
    static readonly ConcurrentQueue<GpuMesh> unused = new();

    readonly uint array, vertices, indices;
    readonly int count;

    GpuMesh(SolidMesh mesh)
    {
        count = mesh.Indices.Length;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (SolidVertex* all = mesh.Vertices)
            vertices = Rlgl.LoadVertexBuffer(all, mesh.Vertices.Length * sizeof(SolidVertex), false);
        Attribute(0, 3, 0);
        Attribute(1, 3, 12);
        Attribute(2, 2, 24);
        fixed (int* all = mesh.Indices)
            indices = Rlgl.LoadVertexBufferElement(all, count * sizeof(int), false);
        Rlgl.DisableVertexArray();

        static void Attribute(uint index, int size, int offset)
        {
            Rlgl.SetVertexAttribute(index, size, Gl.Float, false, sizeof(SolidVertex), offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }

    public static GpuMesh Of(SolidMesh mesh)
    {
        if (mesh.OnGpu is not GpuMesh ready)
            mesh.OnGpu = ready = new(mesh);
        return ready;
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Gl.DrawTriangles(count);
    }

    public static void FreeUnused()
    {
        while (unused.TryDequeue(out var mesh))
        {
            Rlgl.UnloadVertexArray(mesh.array);
            Rlgl.UnloadVertexBuffer(mesh.vertices);
            Rlgl.UnloadVertexBuffer(mesh.indices);
        }
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        unused.Enqueue(this);
    }

    ~GpuMesh() => unused.Enqueue(this);
}
