/*
 * Completes partial classes of the interface with members that return at once or give zero; only
 * TextField keeps state here, as both ways of setting its text meet in SetText.
 */
using System.Numerics;

namespace Salon.Engine;

// Filled by the interface's own files.
static class InterfaceEvents
{
    public static void Pointer() { }
    public static void Keyboard() { }
}

static class InterfaceLayout
{
    public static void Settle() { }
}

public abstract partial class Control
{
    protected void StateChanged() { }
}

public sealed partial class TextField
{
    void SetText(string value, bool tell)
    {
        // Stored before the listeners are told, so one that reads Text gets the new value. Unlike
        // Toggle.On, an equal value is told again.
        text = value;
        if (tell)
            Changed.Invoke(value);
    }

    public void BeginEdit() => Editing = true;
    public void EndEdit() => Editing = false;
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
