using System.Numerics;

namespace Salon.Engine;

/// What a player does and reads. A name stands for the first visible node of that name that the pointer can hit.
public partial class TestHost
{
    /// Clicks in the middle of a node, or wherever the pointer can hit it; otherwise, the error says what is in the way.
    public void Click(string name, MouseButton button = MouseButton.Left) => Click(PlaceOf(name), button);

    public void Click(Node node, MouseButton button = MouseButton.Left) =>
        Click(PlaceOn(node) ?? throw new InvalidOperationException(WhyNot(node)), button);

    /// If true, the player clicks with a finger instead of the mouse.
    public bool Taps { get; set; }

    /// In pixels of the screen, y upwards.
    public void Click(Vector2 onScreen, MouseButton button = MouseButton.Left)
    {
        if (Taps && button == MouseButton.Left)
        {
            Touch(onScreen, seconds: 0);
            return;
        }
        Point(onScreen);
        InputFeed.Button(button, true);
        Step();
        InputFeed.Button(button, false);
        Step();
    }

    /// A click so quick that a single frame sees all of it.
    public void ClickAtOnce(Node node)
    {
        Point(PlaceOn(node) ?? throw new InvalidOperationException(WhyNot(node)));
        InputFeed.Button(MouseButton.Left, true);
        InputFeed.Button(MouseButton.Left, false);
        Step();
    }

    public void Hover(string name)
    {
        Point(PlaceOf(name));
        Step();
    }

    public void Drag(string name, Vector2 by, int frames = 10)
    {
        var from = PlaceOf(name);
        Point(from);
        InputFeed.Button(MouseButton.Left, true);
        Step();
        for (var i = 1; i <= frames; i++)
        {
            Point(from + by * i / frames);
            Step();
        }
        InputFeed.Button(MouseButton.Left, false);
        Step();
    }

    public void Wheel(string name, float steps)
    {
        Point(PlaceOf(name));
        InputFeed.Wheel(new(0, steps));
        Step();
    }

    /// Presses a node with a finger for a number of seconds of game time.
    public void Touch(string name, double seconds = 0) => Touch(PlaceOf(name), seconds);

    void Touch(Vector2 onScreen, double seconds)
    {
        var place = onScreen + new Vector2(Screen.Area.X, Screen.Area.Y);
        InputFeed.Touch(0, TouchPhase.Began, place);
        Step();
        Seconds(seconds);
        InputFeed.Touch(0, TouchPhase.Ended, place);
        Step();
    }

    /// Types into the focused field; the matching keys go down as well.
    public void Type(string text)
    {
        foreach (var character in text)
        {
            Feed(character);
            Step();
        }
    }

    /// Types and presses Enter while the window is frozen, so that all of it arrives in one frame. A tab moves to the next field.
    public void TypeAndEnterAtOnce(string text) => WhileFrozen(() =>
    {
        Type(text);
        Press(Key.Enter);
    });

    /// Presses a key while holding others: `Press(Key.Tab, Key.Shift)`.
    public void Press(Key key, params Key[] held)
    {
        foreach (var other in held)
            InputFeed.Key(other, true);
        InputFeed.Key(key, true);
        Step();
        InputFeed.Key(key, false);
        foreach (var other in held)
            InputFeed.Key(other, false);
        Step();
    }

    /// The text of a visible field or label: the named node, or the first label below it.
    public static string Text(string name) => Shown(name) is var node && node.Get<TextField>() is { } field ? field.Text
        : node.GetAllInChildren<Label>().Find(label => label.Enabled)?.Text
            ?? throw new InvalidOperationException($"There is no text on {name}");

    public static bool Sees(string name) => Find.ByName(name) is not null;

    public static Node Shown(string name) => Find.ByName(name) ?? throw new InvalidOperationException($"There is no {name} on the screen");

    static void Feed(char character)
    {
        var key = KeyOf(character);
        if (key != Key.None)
            InputFeed.Key(key, true);
        if (key != Key.Tab)
            InputFeed.Text(character);
        if (key != Key.None)
            InputFeed.Key(key, false);
    }

    static Key KeyOf(char character) => character switch
    {
        >= 'a' and <= 'z' => Key.A + (character - 'a'),
        >= 'A' and <= 'Z' => Key.A + (character - 'A'),
        >= '0' and <= '9' => Key.Digit0 + (character - '0'),
        ' ' => Key.Space,
        '.' => Key.PadPoint,
        '\t' => Key.Tab,
        _ => Key.None,
    };

    static void Point(Vector2 onScreen) => InputFeed.Move(onScreen + new Vector2(Screen.Area.X, Screen.Area.Y));

    /// Where the pointer hits a visible node of that name, in pixels of the screen, y upwards.
    public static Vector2 PlaceOf(string name)
    {
        var first = Shown(name);
        foreach (var node in Find.AllByName(name))
            if (PlaceOn(node) is { } place)
                return place;
        throw new InvalidOperationException(WhyNot(first));
    }

    /// The position closest to the node's centre where the pointer hits the node or something in it.
    static Vector2? PlaceOn(Node node)
    {
        if (node.Rect is not { } rect || node.GetInParents<Canvas>() is not { } canvas)
            return null;
        GraphicOrder.Refresh();
        foreach (var fraction in fractions)
        {
            var place = canvas.ToScreen(node.ToWorld(new(rect.Area.Center + fraction * rect.Size, 0)));
            for (var met = HitTest.Find(place); met is not null; met = met.Parent)
                if (met == node)
                    return place;
        }
        return null;
    }

    static readonly Vector2[] fractions =
        [.. from x in Enumerable.Range(-4, 9) from y in Enumerable.Range(-4, 9) orderby x * x + y * y select new Vector2(x, y) / 9];

    static string WhyNot(Node node)
    {
        if (!node.Shown)
            return $"{node.Name} is hidden";
        if (node.Rect is not { } rect || node.GetInParents<Canvas>() is not { } canvas)
            return $"{node.Name} isn't part of the interface";
        var place = canvas.ToScreen(node.ToWorld(new(rect.Area.Center, 0)));
        var reason = HitTest.Find(place) is { } met ? PathOf(met) + " is in the way" : "it doesn't take the pointer there";
        return $"The pointer can't hit {node.Name} at {place}: {reason}";
    }

    static string PathOf(Node node) => node.Parent is null ? node.Name : $"{PathOf(node.Parent)}/{node.Name}";
}
