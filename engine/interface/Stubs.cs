using System.Numerics;

namespace Salon.Engine;

// Filled by the interface's own files.
static class InterfaceLayout
{
    public static void Settle() { }
}

public sealed partial class ScrollView
{
    Vector2 ReadPosition() => default;
    void WritePosition(Vector2 position) { }
}

public sealed partial class LineLayout
{
    public override Vector2 PreferredSize => default;
    protected internal override void Arrange() { }
}

public sealed partial class GridLayout
{
    public override Vector2 PreferredSize => default;
    protected internal override void Arrange() { }
}
