/*
 * Keeps one solid's vertices and indices in OpenGL buffers, with a vertex array that remembers
 * their layout. Of creates them on first use and stores them in the mesh, so later calls return
 * the same object. Dispose and the finalizer only queue it, because finalizers run on a thread
 * without an OpenGL context; FreeUnused does the deleting and belongs on the drawing thread.
 */
using System.Collections.Concurrent;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// A solid's mesh on the graphics card.
sealed unsafe class GpuMesh : IDisposable
{
    static readonly ConcurrentQueue<GpuMesh> unused = new();

    readonly int array, vertices, indices;
    readonly int count;

    GpuMesh(SolidMesh mesh)
    {
        count = mesh.Indices.Length;
        Gl.BindVertexArray(array = Gl.New(Gl.GenVertexArrays));
        fixed (SolidVertex* all = mesh.Vertices)
            vertices = Gl.NewBuffer(Gl.ArrayBuffer, all, mesh.Vertices.Length * sizeof(SolidVertex), Gl.StaticDraw);
        // Offsets are in bytes: three floats of position, three of normal from 12, two of uv from
        // 24. They have to match SolidVertex and the locations in SolidShader.
        Attribute(0, 3, 0);
        Attribute(1, 3, 12);
        Attribute(2, 2, 24);
        // The vertex array also records the index buffer, so Draw binds nothing else.
        fixed (int* all = mesh.Indices)
            indices = Gl.NewBuffer(Gl.ElementArrayBuffer, all, count * sizeof(int), Gl.StaticDraw);

        static void Attribute(int index, int size, int offset)
        {
            Gl.VertexAttribPointer(index, size, Gl.Float, 0, sizeof(SolidVertex), offset);
            Gl.EnableVertexAttribArray(index);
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
        Gl.BindVertexArray(array);
        Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedInt, 0);
    }

    public static void FreeUnused()
    {
        while (unused.TryDequeue(out var mesh))
        {
            var (array, vertices, indices) = (mesh.array, mesh.vertices, mesh.indices);
            Gl.DeleteVertexArrays(1, &array);
            Gl.DeleteBuffers(1, &vertices);
            Gl.DeleteBuffers(1, &indices);
        }
    }

    public void Dispose()
    {
        // Otherwise the finalizer would queue the mesh again, and its names would be deleted
        // twice, perhaps when new objects already had them.
        GC.SuppressFinalize(this);
        unused.Enqueue(this);
    }

    ~GpuMesh() => unused.Enqueue(this);
}
