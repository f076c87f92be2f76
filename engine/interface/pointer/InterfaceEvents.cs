/*
 * Feeds queued input to two long-lived pointers, one for the mouse and one for touch, which do the
 * hit tests and send the events. Pointer goes through the queue in order and then checks whether
 * the interface has changed under a mouse that didn't move. Keyboard input is handled by a
 * separate call.
 */
namespace Salon.Engine;

/// Sends the input since the last frame to the interface, in order.
static class InterfaceEvents
{
    static Pointer mouse = null!, finger = null!;
    static (int, int, int) hoveredAt;

    static InterfaceEvents() => Statics.OnReset(() =>
    {
        (mouse, finger) = (new(isTouch: false), new(isTouch: true));
        hoveredAt = default;
    });

    public static void Pointer()
    {
        // The pointers' hit tests use the graphic order as it stands, so it has to be refreshed
        // first.
        GraphicOrder.Refresh();
        for (var i = 0; i < Input.Events.Count; i++)
            Take(Input.Events[i], i);
        // Something may have moved under a resting mouse.
        if (Input.Touches.Count > 0 || hoveredAt == InterfaceLayout.State)
            return;
        // Stored before Hover, so changes made by enter or exit handlers cause another check next
        // time.
        hoveredAt = InterfaceLayout.State;
        mouse.Hover();
    }

    static void Take(in InputFeed.Event next, int index)
    {
        switch (next.Kind)
        {
            // Of Move, Move, Button, only the second move is sent; the first matches no case and
            // is dropped.
            case InputFeed.Kinds.Move when !IsFollowedByMove(index):
                mouse.MoveTo(next.Place);
                break;
            // Only presses are dropped while the scene isn't seen; releases still get through, so
            // a held button can end.
            case InputFeed.Kinds.Button when next.Down && !Scenes.IsSeen:
                break;
            case InputFeed.Kinds.Button when next.Down:
                mouse.Press((MouseButton)next.Code);
                break;
            case InputFeed.Kinds.Button:
                mouse.Release((MouseButton)next.Code);
                break;
            case InputFeed.Kinds.Wheel:
                mouse.Scroll(next.Place);
                break;
            case InputFeed.Kinds.Touch:
                TakeTouch(next);
                break;
            case InputFeed.Kinds.FocusLost:
                mouse.LetGo();
                finger.LetGo();
                finger.Leave();
                break;
        }
    }

    static void TakeTouch(in InputFeed.Event touch)
    {
        // Moving first puts the finger over its target before the press.
        finger.MoveTo(touch.Place);
        if (touch.Phase == TouchPhase.Began && Scenes.IsSeen)
            finger.Press(MouseButton.Left);
        if (touch.Phase is not (TouchPhase.Ended or TouchPhase.Cancelled))
            return;
        // A cancelled touch is released without a click. Leave must come afterwards, because it
        // moves the finger off the screen and the release needs its last place.
        finger.Release(MouseButton.Left, clicks: touch.Phase == TouchPhase.Ended);
        finger.Leave();
    }

    /// The mouse reports many moves in a frame; only the last one before a press or release matters.
    static bool IsFollowedByMove(int index) => index + 1 < Input.Events.Count && Input.Events[index + 1].Kind == InputFeed.Kinds.Move;

    public static void Keyboard() => KeyboardEvents.Run();
}
