using Salon.Engine;

namespace Salon.Client.GameKit;

/// The windows that open over a table, one at a time. What would stand in their way is put aside meanwhile.
public sealed class TableWindows(Node? interfaceCamera, Action putAside, Action bringBack)
{
    Node? open;

    public bool IsOpen => open is not null;

    public void Open(Node window)
    {
        Close();
        open = window;
        window.Active = true;
        putAside();
        SetDepth(2);
    }

    public void Close()
    {
        if (open is null)
            return;
        open.Active = false;
        open = null;
        bringBack();
        SetDepth(1);
    }

    void SetDepth(float depth)
    {
        if (interfaceCamera?.Get<Camera>() is { } camera)
            camera.Depth = depth;
    }
}
