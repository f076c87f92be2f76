using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Session;

public static class HelperClass
{
    /// A copy at a position in its new parent.
    public static Node GetCloneObj(Node template, float x, float y, float z, Node parent)
    {
        var copy = template.Copy(parent);
        copy.LocalPosition = new(x, y, z);
        copy.LocalScale = Vector3.One;
        return copy;
    }
}
