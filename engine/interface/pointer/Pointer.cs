using System.Numerics;

namespace Salon.Engine;

/// The mouse or a finger: what it is over, what it presses and what it drags.
sealed class Pointer(bool isTouch)
{
    const double DoubleClickSeconds = 0.4;

    /// A finger hits the same place less exactly than the mouse.
    readonly float reach = isTouch ? 4 : 1;

    readonly List<Node> over = [], wasOver = [];
    readonly PointerEvent hover = new() { IsTouch = isTouch };
    readonly PressedButton?[] pressed = new PressedButton?[3];
    Vector2 place = new(-1, -1);
    (Node, MouseButton)? lastClicked;
    Vector2 lastClickPlace;
    double lastClickAt = double.NegativeInfinity;
    int clicks;
    (Node? Node, Vector2 Place, double At) lastLetGo;

    public void MoveTo(Vector2 to)
    {
        place = to;
        Hover();
        foreach (var button in pressed)
            button?.Move(to);
    }

    /// Sends exit and enter events to the nodes it has left or entered, from the hit node outwards.
    public void Hover()
    {
        var met = HitTest.Find(place);
        if (met == hover.Met && (met is null || met.Alive))
            return;
        hover.Met = met;
        hover.Position = place;
        wasOver.Clear();
        wasOver.AddRange(over);
        over.Clear();
        for (var node = met; node is not null; node = node.Parent)
            over.Add(node);
        foreach (var node in wasOver)
            if (!over.Contains(node))
                PointerEvents.Send<IPointerExit>(node, target => target.OnPointerExit(hover));
        for (var i = 0; i < over.Count; i++)
            if (!wasOver.Contains(over[i]))
                PointerEvents.Send<IPointerEnter>(over[i], target => target.OnPointerEnter(hover));
    }

    public void Leave()
    {
        place = new(-1, -1);
        Hover();
    }

    public void Press(MouseButton button)
    {
        // The last release may have gone elsewhere, for example if the player switched to another window.
        Release(button, clicks: false);
        Hover();
        if (button == MouseButton.Left && IsRestOfDoubleClick)
            return;
        var met = hover.Met;
        if (button == MouseButton.Left && PointerEvents.Taker<ISelected>(met) != Selection.Current && !Selection.StaysOnClicks)
            Selection.Select(null, byKeys: false);
        pressed[(int)button] = new(new() { Button = button, IsTouch = isTouch, Position = place, PressPosition = place, Met = met });
    }

    public void Release(MouseButton button, bool clicks = true)
    {
        var press = pressed[(int)button];
        pressed[(int)button] = null;
        if (press is null)
            return;
        lastLetGo = (press.Event.Pressed ?? press.Event.Met, place, Time.RealNow);
        Hover();
        press.Event.Met = hover.Met;
        press.Release(clicks ? node => Clicked(node, button) : null);
    }

    /// Releases all buttons without a click.
    public void LetGo()
    {
        for (var button = MouseButton.Left; button <= MouseButton.Middle; button++)
            Release(button, clicks: false);
    }

    /// If the first click hid its target, the second isn't meant for whatever is there now.
    bool IsRestOfDoubleClick => lastLetGo.Node is { Shown: false } or { Alive: false } && Follows(lastLetGo.Place, lastLetGo.At);

    bool Follows(Vector2 before, double at) =>
        Time.RealNow - at <= DoubleClickSeconds && Vector2.Distance(place, before) < reach * Selection.DragThreshold;

    int Clicked(Node node, MouseButton button)
    {
        var again = (node, button) == lastClicked && Follows(lastClickPlace, lastClickAt);
        clicks = again ? clicks + 1 : 1;
        (lastClicked, lastClickAt, lastClickPlace) = ((node, button), Time.RealNow, place);
        return clicks;
    }

    public void Scroll(Vector2 turned)
    {
        Hover();
        if (PointerEvents.Taker<IScroll>(hover.Met) is not { } taker)
            return;
        var pointer = new PointerEvent { Position = place, Scroll = turned, Met = hover.Met };
        PointerEvents.Send<IScroll>(taker, target => target.OnScroll(pointer));
    }
}
