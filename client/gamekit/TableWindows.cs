using Salon.Engine;

namespace Salon.Client.GameKit;

/// The windows that open over a table, one at a time. Anything in their way is hidden in the meantime.
public sealed class TableWindows(Node? interfaceCamera = null, Action? putAside = null, Action? bringBack = null)
{
    Node? open;

    public bool IsOpen => open is not null;

    public void Open(Node window)
    {
        Close();
        open = window;
        window.Active = true;
        putAside?.Invoke();
        SetDepth(2);
    }

    public void Close()
    {
        if (open is null)
            return;
        open.Active = false;
        open = null;
        bringBack?.Invoke();
        SetDepth(1);
    }

    /// Does nothing if another window has replaced this one: a window can still be clicked while it fades out.
    public void Close(Node window)
    {
        if (open == window)
            Close();
    }

    void SetDepth(float depth)
    {
        if (interfaceCamera?.Get<Camera>() is { } camera)
            camera.Depth = depth;
    }
}
