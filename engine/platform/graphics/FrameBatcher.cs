using System.Numerics;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Collects a whole frame's quads, uploads them together and draws them run by run.
sealed unsafe class FrameBatcher
{
    struct Run
    {
        public RunState State;
        public int First, Count;
    }

    readonly QuadBuffers buffers = new();
    readonly QuadShaders shaders = new();
    Run[] runs = new Run[512];
    int runCount, quads;
    Vector4 view;

    /// `origin` is the picture's upper left corner in the target, in pixels, y downwards. Texture targets have their first row
    /// at the top, like painted textures.
    public void Begin(Vector2 target, Vector2 origin, bool toTexture = false)
    {
        var up = toTexture ? 1 : -1;
        view = new(2 / target.X, up * 2 / target.Y, 2 * origin.X / target.X - 1, up * (2 * origin.Y / target.Y - 1));
        runCount = quads = 0;
    }

    public void Add(in RunState state, ReadOnlySpan<ScreenVertex> vertices)
    {
        while (vertices.Length > 0)
        {
            var count = Math.Min(QuadBuffers.Capacity - quads, vertices.Length / 4);
            Append(state, vertices[..(count * 4)], count);
            vertices = vertices[(count * 4)..];
        }
    }

    void Append(in RunState state, ReadOnlySpan<ScreenVertex> vertices, int count)
    {
        if (runCount == 0 || runs[runCount - 1].State != state)
        {
            if (runCount == runs.Length)
                Array.Resize(ref runs, runCount * 2);
            runs[runCount++] = new() { State = state, First = quads };
        }
        runs[runCount - 1].Count += count;
        buffers.Write(quads, vertices);
        quads += count;
        if (quads == QuadBuffers.Capacity)
            End();
    }

    /// Draws what has been collected.
    public void End()
    {
        if (runCount == 0)
            return;
        buffers.Upload(quads);
        shaders.Forget();

        var texture = 0;
        for (var i = 0; i < runCount; i++)
        {
            ref readonly var run = ref runs[i];
            shaders.Use(run.State, view);
            if (run.State.Texture != texture)
                Gl.BindTexture(Gl.Texture2D, texture = run.State.Texture);
            QuadBuffers.Draw(run.First, run.Count);
        }
        runCount = quads = 0;
    }
}
