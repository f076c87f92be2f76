/*
 * Gives interface tests a running scene and short helpers for filling it. The constructor
 * registers the test's delegate as a scene, opens it and runs two frames, so a test starts with
 * its nodes already built and laid out.
 */
namespace Salon.Engine.Tests;

/// A scene with one canvas, built by the test, with a window size that the test chooses.
sealed class InterfaceScene : TestHost
{
    public InterfaceScene(Action<Node> build, int width = 1280, int height = 720)
    {
        // Set before the scene opens, so that building and the first frames see this size.
        Screen.Window = new(width, height);
        Scenes.Register("Interface", () => build(Canvas()));
        Open("Interface");
        Frames(2);
    }

    public static Node Canvas(string name = "Canvas", int order = 0)
    {
        var node = Node.WithRect(name);
        node.Add<CanvasScaler>();
        node.Add<Canvas>(canvas => canvas.SortingOrder = order);
        return node;
    }

    public override void Dispose()
    {
        base.Dispose();
        // The window is static state and would otherwise carry over to the next test.
        Screen.Window = new(1280, 720);
    }
}

static class Building
{
    /// Adds a node with a rectangle, positioned from the upper left.
    public static Node At(this Node parent, string name, float x, float y, float width, float height)
    {
        var node = Node.WithRect(name, parent);
        node.Rect!.At(x, y, width, height);
        return node;
    }

    public static Picture Box(this Node parent, string name, float x, float y, float width, float height, Color color) =>
        parent.At(name, x, y, width, height).Add<Picture>(picture => picture.Color = color);

    /// <summary>
    /// The text also becomes the node's name, so tests can look the node up by it.
    /// </summary>
    public static Label Text(
        this Node parent, string text, float x, float y, float width, float height, string font = "Montserrat-Medium", float size = 16) =>
        parent.At(text, x, y, width, height).Add<Label>(label =>
        {
            label.Text = text;
            label.Font = Resources.Load<Font>(font);
            label.Size = size;
        });
}

static class Setting
{
    /// <summary>
    /// Returns the component, so that settings fit into a single expression.
    /// </summary>
    public static T Set<T>(this T component, Action<T> values) where T : Component
    {
        values(component);
        return component;
    }
}
