namespace Salon.Engine;

/// Sends keys to the selected node: text to a field that is being edited, otherwise navigation, submit and cancel.
static class KeyboardEvents
{
    public static void Run()
    {
        // Game code may already have moved the selection in response to the same key.
        var moved = Selection.ChangedInFrame;
        foreach (ref readonly var next in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Input.Events))
        {
            if (next.Kind is not (InputFeed.Kinds.Key or InputFeed.Kinds.Repeat or InputFeed.Kinds.Text))
                continue;
            if (Selection.Current?.Get<TextField>() is { Editing: true } field && Offer(field, next))
                continue;
            if (next.Kind == InputFeed.Kinds.Text)
                // A Space alone may have pressed a control.
                TextField.IsTypedOn |= next.Code != ' ';
            else if (next.Down && !(moved && IsStep((Key)next.Code)))
                Press((Key)next.Code, isRepeat: next.Kind == InputFeed.Kinds.Repeat);
        }
    }

    static bool Offer(TextField field, in InputFeed.Event next)
    {
        try
        {
            return field.TakeKey(next);
        }
        catch (Exception e)
        {
            Log.Error($"Typing in {field.Name}: {e}");
            return true;
        }
    }

    static bool IsStep(Key key) => key is Key.Tab or Key.Up or Key.Down or Key.Left or Key.Right;

    static void Press(Key key, bool isRepeat)
    {
        if (IsStep(key))
            Navigator.Step(key, backwards: Input.Held(Key.Shift));
        else if (isRepeat || Selection.Current is not { } node)
            return;
        else if (key == Key.Space ? Selection.ByKeys : key is Key.Enter or Key.PadEnter && Selection.TakesEnter)
            PointerEvents.Send<ISubmit>(node, target => target.OnSubmit());
        else if (key == Key.Escape)
            PointerEvents.Send<ICancel>(node, target => target.OnCancel());
    }
}
