using System.Numerics;

namespace Salon.Engine;

/// Input since the last frame, in order, written by hosts and tests. Positions are in device pixels of the window, y upwards.
public static class InputFeed
{
    internal enum Kinds { Move, Button, Wheel, Key, Repeat, Text, Touch, FocusLost }

    internal readonly record struct Event(Kinds Kind, Vector2 Place, int Code, bool Down, TouchPhase Phase);

    internal static readonly Queue<Event> Waiting = new();

    /// Whether there is input that no frame has seen yet.
    public static bool HasNew => Waiting.Count > 0;

    static InputFeed() => Statics.OnReset(Waiting.Clear);

    public static void Move(Vector2 place) => Waiting.Enqueue(new(Kinds.Move, place, 0, false, default));
    public static void Button(MouseButton button, bool down) => Waiting.Enqueue(new(Kinds.Button, default, (int)button, down, default));
    public static void Wheel(Vector2 turned) => Waiting.Enqueue(new(Kinds.Wheel, turned, 0, false, default));
    public static void Key(Key key, bool down) => Waiting.Enqueue(new(Kinds.Key, default, (int)key, down, default));
    /// The automatic repeat of a held key.
    public static void Repeat(Key key) => Waiting.Enqueue(new(Kinds.Repeat, default, (int)key, true, default));
    public static void Text(char character) => Waiting.Enqueue(new(Kinds.Text, default, character, true, default));
    public static void Touch(int id, TouchPhase phase, Vector2 place) => Waiting.Enqueue(new(Kinds.Touch, place, id, false, phase));
    /// The player has switched to another window: held buttons and fingers end without a click.
    public static void FocusLost() => Waiting.Enqueue(new(Kinds.FocusLost, default, 0, false, default));
}
