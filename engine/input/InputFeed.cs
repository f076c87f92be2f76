using System.Numerics;

namespace Salon.Engine;

/// Input since the last frame, in order, written by hosts and tests. Positions are in device pixels of the window, y upwards.
public static class InputFeed
{
    internal enum Kinds { Move, Button, Wheel, Key, Repeat, Text, Touch, FocusLost }

    internal readonly record struct Event(Kinds Kind, Vector2 Place, int Code, bool Down, TouchPhase Phase)
    {
        /// Whether the game has to react to it before it sees any later input.
        public bool IsAction => Kind switch
        {
            Kinds.Button or Kinds.Repeat or Kinds.Text => true,
            Kinds.Key => Down,
            Kinds.Touch => Phase is not (TouchPhase.Moved or TouchPhase.Resting),
            _ => false,
        };

        /// Whether something begins with it. Modifiers don't count, as they do nothing by themselves.
        public bool IsPress => Kind switch
        {
            Kinds.Button => Down,
            Kinds.Key => Down && (Key)Code is not (Engine.Key.Shift or Engine.Key.Control or Engine.Key.Alt or Engine.Key.Command),
            Kinds.Touch => Phase == TouchPhase.Began,
            Kinds.Wheel or Kinds.Repeat or Kinds.Text => true,
            _ => false,
        };
    }

    internal static readonly Queue<Event> Waiting = new();

    /// Whether there is input that no frame has seen yet.
    public static bool HasNew => Waiting.Count > 0;

    static InputFeed() => Statics.OnReset(Waiting.Clear);

    /// Forgets what the player has begun but no frame has seen. Moves and releases stay.
    internal static void DropPresses()
    {
        for (var count = Waiting.Count; count > 0; count--)
            if (Waiting.Dequeue() is { IsPress: false } next)
                Waiting.Enqueue(next);
    }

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
