using System.Numerics;

namespace Salon.Engine;

public enum Direction { Up, Down, Left, Right }

/// Finds the control that Tab or an arrow key moves to.
static class Navigator
{
    public static void Step(Key key, bool backwards)
    {
        var from = Selection.Current?.Get<Control>();
        var to = key switch
        {
            Key.Tab => AlongTheTree(from, backwards),
            _ when from is null => AlongTheTree(null, backwards: false),
            Key.Up => from.Neighbor(Direction.Up),
            Key.Down => from.Neighbor(Direction.Down),
            Key.Left => from.Neighbor(Direction.Left),
            _ => from.Neighbor(Direction.Right),
        };
        if (to is null)
            return;
        Selection.Select(to.Node, byKeys: true);
        to.Node.GetInParents<ScrollView>()?.Reveal(to.Rect);
    }

    /// Tab follows an explicit neighbour below or above if there is one, otherwise the order of the tree, wrapping around at the end.
    static Control? AlongTheTree(Control? from, bool backwards)
    {
        if (from is { Navigation: { Automatic: false } way } && (backwards ? way.Up : way.Down) is { CanInteract: true } given)
            return given;
        var all = Reachable(from);
        if (all.Count == 0)
            return null;
        var at = from is null ? -1 : all.IndexOf(from);
        if (at < 0)
            return backwards ? all[^1] : all[0];
        return all[(at + (backwards ? all.Count - 1 : 1)) % all.Count];
    }

    /// The nearest control that is roughly in this direction.
    public static Control? Nearest(Control from, Direction direction)
    {
        var ahead = direction switch
        {
            Direction.Up => Vector2.UnitY,
            Direction.Down => -Vector2.UnitY,
            Direction.Left => -Vector2.UnitX,
            _ => Vector2.UnitX,
        };
        var start = Middle(from.Rect);
        Control? best = null;
        var least = float.MaxValue;
        foreach (var control in Reachable())
        {
            var way = Middle(control.Rect) - start;
            var along = Vector2.Dot(way, ahead);
            var beside = (way - ahead * along).Length();
            if (control == from || along <= 0.5f || beside > along * 2)
                continue;
            var distance = along + beside * 2;
            if (distance < least)
                (best, least) = (control, distance);
        }
        return best;
    }

    /// All controls that can be used and aren't covered, in tree order. `from` is always included, so that navigation can
    /// continue from a button that was disabled by pressing it.
    static List<Control> Reachable(Control? from = null)
    {
        var found = new List<Control>();
        GraphicOrder.Refresh();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.RootList)
                Collect(root, from, found);
        return found;
    }

    static void Collect(Node node, Control? from, List<Control> found)
    {
        if (!node.Active || !node.Alive)
            return;
        if (node.Get<Control>() is { } control && (control == from || CanBeReached(control)))
            found.Add(control);
        foreach (var child in node.ChildList)
            Collect(child, from, found);
    }

    static bool CanBeReached(Control control) =>
        control is { CanInteract: true, Navigation.Reachable: true } && !IsCovered(control);

    static bool IsCovered(Control control)
    {
        var met = HitTest.Find(Middle(control.Rect));
        if (IsWithin(control.Node, met))
            return false;
        // A control that is scrolled out of view can still be reached, unless the whole list is covered.
        return control.Node.GetInParents<ScrollView>() is { } list
            ? HitTest.Find(Middle(list.Window)) is { } over && !IsWithin(list.Node, over)
            : met is not null;
    }

    static bool IsWithin(Node node, Node? met)
    {
        while (met is not null && met != node)
            met = met.Parent;
        return met is not null;
    }

    static Vector2 Middle(NodeRect rect)
    {
        var middle = rect.Node.ToWorld(new(rect.Area.Center, 0));
        return rect.Node.GetInParents<Canvas>()?.ToScreen(middle) ?? new(middle.X, middle.Y);
    }
}
