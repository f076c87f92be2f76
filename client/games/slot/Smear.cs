using Salon.Engine;

namespace Salon.Client.Slot;

/// Blurs a moving picture vertically, by drawing shifted copies on top of it.
sealed class Smear : MeshEffect
{
    const int MaxCopies = 8;
    const float Apart = 3;

    public float Length
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Graphic?.MeshChanged();
        }
    }

    protected override void Change(MeshBuilder mesh)
    {
        var copies = Math.Min(MaxCopies, (int)(Length / Apart) / 2 * 2);
        var (vertices, indices) = (mesh.VertexCount, mesh.Indices.Count);
        for (var copy = 1; copy <= copies; copy++)
        {
            var first = mesh.VertexCount;
            var moved = (copy + 1) / 2 * (copy % 2 == 0 ? -1 : 1) * Length / copies;
            for (var i = 0; i < vertices; i++)
            {
                // This way, all copies have the same weight in the end.
                var vertex = mesh[i] with { Color = Color.White.WithAlpha(1f / (copy + 1)) };
                mesh.Add(vertex with { Place = vertex.Place with { Y = vertex.Place.Y + moved } });
            }
            for (var i = 0; i < indices; i += 3)
                mesh.AddTriangle(first + mesh.Indices[i], first + mesh.Indices[i + 1], first + mesh.Indices[i + 2]);
        }
    }
}
