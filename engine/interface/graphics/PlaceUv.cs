using System.Numerics;

namespace Salon.Engine;

/// Gives each vertex's position to shaders that work across a whole graphic, such as TextShine.
public class PlaceUv : MeshEffect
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

    protected internal override void Change(MeshBuilder mesh)
    {
        for (int i = 0; i < mesh.VertexCount; i++)
            mesh[i] = mesh[i] with { Uv2 = origin + mesh[i].Place };
    }
}
