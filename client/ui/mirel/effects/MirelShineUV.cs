using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Tells the shine over letters where each of their corners lies, such as in the badge.
public sealed class MirelShineUV : MeshEffect
{
    Vector2 origin;

    public Vector2 Origin
    {
        get => origin;
        set
        {
            origin = value;
            MeshChanged();
        }
    }

    protected override void Change(MeshBuilder mesh)
    {
        for (int i = 0; i < mesh.VertexCount; i++)
            mesh[i] = mesh[i] with { Uv2 = origin + mesh[i].Place };
    }
}
