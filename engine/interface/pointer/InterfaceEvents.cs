namespace Salon.Engine;

/// Sends the input since the last frame to the interface, in order.
static class InterfaceEvents
{
    const int Mouse = -1;

    static readonly Dictionary<int, Pointer> pointers = [];
    static (int, int, int) hoveredAt;

    static InterfaceEvents() => Statics.OnReset(() =>
    {
        pointers.Clear();
        hoveredAt = default;
    });

    public static void Pointer()
    {
        GraphicOrder.Refresh();
        for (var i = 0; i < Input.Events.Count; i++)
            Take(Input.Events[i], i);
        // Something may have moved under a resting mouse.
        if (Input.Touches.Count > 0 || hoveredAt == InterfaceLayout.State)
            return;
        hoveredAt = InterfaceLayout.State;
        Of(Mouse).Hover();
    }

    static void Take(in InputFeed.Event next, int index)
    {
        switch (next.Kind)
        {
            case InputFeed.Kinds.Move when !IsFollowedByMove(index):
                Of(Mouse).MoveTo(next.Place);
                break;
            case InputFeed.Kinds.Button when next.Down && !Scenes.IsSeen:
                break;
            case InputFeed.Kinds.Button when next.Down:
                Of(Mouse).Press((MouseButton)next.Code);
                break;
            case InputFeed.Kinds.Button:
                Of(Mouse).Release((MouseButton)next.Code);
                break;
            case InputFeed.Kinds.Wheel:
                Of(Mouse).Scroll(next.Place);
                break;
            case InputFeed.Kinds.Touch:
                TakeTouch(next);
                break;
            case InputFeed.Kinds.FocusLost:
                foreach (var (id, pointer) in pointers)
                {
                    pointer.LetGo();
                    if (id != Mouse)
                        LiftFinger(id);
                }
                break;
        }
    }

    static void TakeTouch(in InputFeed.Event touch)
    {
        if (touch.Phase != TouchPhase.Began && !pointers.ContainsKey(touch.Code))
            return;
        var finger = Of(touch.Code);
        finger.MoveTo(touch.Place);
        if (touch.Phase == TouchPhase.Began)
            finger.Press(MouseButton.Left);
        if (touch.Phase is not (TouchPhase.Ended or TouchPhase.Cancelled))
            return;
        finger.Release(MouseButton.Left, clicks: touch.Phase == TouchPhase.Ended);
        LiftFinger(touch.Code);
    }

    static void LiftFinger(int id)
    {
        Of(id).Leave();
        pointers.Remove(id);
    }

    static Pointer Of(int id)
    {
        if (!pointers.TryGetValue(id, out var pointer))
            pointers[id] = pointer = new(isTouch: id != Mouse);
        return pointer;
    }

    /// The mouse reports many moves in a frame; only the last one before a press or release matters.
    static bool IsFollowedByMove(int index) => index + 1 < Input.Events.Count && Input.Events[index + 1].Kind == InputFeed.Kinds.Move;

    public static void Keyboard() => KeyboardEvents.Run();
}
