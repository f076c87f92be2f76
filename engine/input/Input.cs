using System.Numerics;

namespace Salon.Engine;

/// Keys, mouse and touches for game code. A pressed key is seen by every frame hook in one run and by exactly one physics
/// step, even if frames and steps don't coincide. The first finger also counts as the mouse; the mouse never counts as a touch.
/// A letter or digit pressed with Control, Alt or Command is a shortcut, and doesn't count as pressed.
public static class Input
{
    static readonly HashSet<Key> held = [];
    static readonly HashSet<Key> downInFrame = [], upInFrame = [], downForStep = [], upForStep = [];
    static readonly bool[] buttons = new bool[3], buttonDown = new bool[3], buttonUp = new bool[3];
    static readonly List<Touch> touches = [];
    static readonly Vector2 outside = new(-1, -1);
    static Vector2 mouse = outside;
    static int? firstFinger;
    static int waiting;

    static Input() => Statics.OnReset(() =>
    {
        foreach (var set in new[] { held, downInFrame, upInFrame, downForStep, upForStep })
            set.Clear();
        foreach (var flags in new[] { buttons, buttonDown, buttonUp })
            Array.Clear(flags);
        touches.Clear();
        Events.Clear();
        KeyCatcher = null;
        firstFinger = null;
        Pointer = mouse = outside;
        Turned = default;
    });

    /// This frame's events in order, for the interface. It sees no finger but the first.
    internal static readonly List<InputFeed.Event> Events = [];

    /// In pixels of the screen, y upwards.
    public static Vector2 Pointer { get; private set; } = outside;
    /// How far the wheel was turned in this frame.
    public static Vector2 Turned { get; private set; }
    public static IReadOnlyList<Touch> Touches => touches;

    /// If set, it receives the keys that go down in each frame, and nothing else sees them.
    public static List<Key>? KeyCatcher { get; set; }

    public static bool Held(Key key) => held.Contains(key);
    public static bool WentDown(Key key) => (Game.InStep ? downForStep : downInFrame).Contains(key);
    public static bool WentUp(Key key) => (Game.InStep ? upForStep : upInFrame).Contains(key);
    public static bool Held(MouseButton button) => buttons[(int)button];
    public static bool WentDown(MouseButton button) => buttonDown[(int)button];
    public static bool WentUp(MouseButton button) => buttonUp[(int)button];

    /// The frame takes only what is waiting now.
    internal static void Begin() => waiting = InputFeed.Waiting.Count;

    /// Whether there is another press, release or key for this frame.
    internal static bool HasMore => waiting > 0 && InputFeed.Waiting.Take(waiting).Any(static next => next.IsAction);

    /// Takes the input up to the next press, release or key.
    internal static void Collect()
    {
        downInFrame.Clear();
        upInFrame.Clear();
        Array.Clear(buttonDown);
        Array.Clear(buttonUp);
        Events.Clear();
        Turned = default;
        AgeTouches();
        KeyCatcher?.Clear();
        for (var isOver = false; waiting > 0 && !isOver; waiting--)
        {
            var next = InputFeed.Waiting.Dequeue();
            // A text belongs to the key before it.
            isOver = next.IsAction && !(InputFeed.Waiting.TryPeek(out var after) && after.Kind == InputFeed.Kinds.Text);
            if (IsCaught(next))
                continue;
            Take(ref next);
            if (next.Kind != InputFeed.Kinds.Touch || next.Code == firstFinger)
                Events.Add(next);
        }
    }

    static bool IsCaught(in InputFeed.Event next)
    {
        if (KeyCatcher is null || !next.Down || next.Kind is not (InputFeed.Kinds.Key or InputFeed.Kinds.Repeat or InputFeed.Kinds.Text))
            return false;
        if (next.Kind == InputFeed.Kinds.Key)
            KeyCatcher.Add((Key)next.Code);
        return true;
    }

    static void Take(ref InputFeed.Event next)
    {
        switch (next.Kind)
        {
            case InputFeed.Kinds.Move:
                next = next with { Place = ToScreen(next.Place) };
                Pointer = mouse = next.Place;
                break;
            case InputFeed.Kinds.Wheel:
                Turned += next.Place;
                break;
            case InputFeed.Kinds.Button when buttons[next.Code] != next.Down:
                buttons[next.Code] = next.Down;
                (next.Down ? buttonDown : buttonUp)[next.Code] = true;
                break;
            case InputFeed.Kinds.Key:
                var key = (Key)next.Code;
                if (next.Down && IsShortcut(key))
                    break;
                if (next.Down ? !held.Add(key) : !held.Remove(key))
                    break;
                (next.Down ? downInFrame : upInFrame).Add(key);
                (next.Down ? downForStep : upForStep).Add(key);
                break;
            case InputFeed.Kinds.Touch:
                next = next with { Place = ToScreen(next.Place) };
                TakeTouch(next);
                break;
            case InputFeed.Kinds.FocusLost:
                held.Clear();
                Array.Clear(buttons);
                for (var i = 0; i < touches.Count; i++)
                    touches[i] = touches[i] with { Phase = TouchPhase.Cancelled };
                (firstFinger, Pointer) = (null, mouse);
                break;
        }
    }

    static bool IsShortcut(Key key) => key is >= Key.A and <= Key.Pad9 && (Held(Key.Control) || Held(Key.Alt) || Held(Key.Command));

    static Vector2 ToScreen(Vector2 inWindow) => inWindow - new Vector2(Screen.Area.X, Screen.Area.Y);

    static void AgeTouches()
    {
        touches.RemoveAll(touch => touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled);
        if (firstFinger is not null && !touches.Exists(touch => touch.Id == firstFinger))
            (firstFinger, Pointer) = (null, mouse);
        for (var i = 0; i < touches.Count; i++)
            touches[i] = touches[i] with { Phase = TouchPhase.Resting, Movement = default };
    }

    static void TakeTouch(InputFeed.Event next)
    {
        var at = touches.FindIndex(touch => touch.Id == next.Code);
        if (next.Phase == TouchPhase.Began && at < 0)
            touches.Add(new(next.Code, TouchPhase.Began, next.Place, default));
        else if (at >= 0)
            touches[at] = new(next.Code, next.Phase, next.Place, next.Place - touches[at].Position);
        if (next.Phase == TouchPhase.Began)
            firstFinger ??= next.Code;
        if (next.Code == firstFinger)
            MoveMouse(next);
    }

    /// A cancelled touch lets go of the button, but that isn't seen as a release.
    static void MoveMouse(InputFeed.Event finger)
    {
        const int left = (int)MouseButton.Left;
        Pointer = finger.Place;
        buttons[left] = finger.Phase is not (TouchPhase.Ended or TouchPhase.Cancelled);
        buttonDown[left] |= finger.Phase == TouchPhase.Began;
        buttonUp[left] |= finger.Phase == TouchPhase.Ended;
    }

    internal static void StepSeen()
    {
        downForStep.Clear();
        upForStep.Clear();
    }
}
