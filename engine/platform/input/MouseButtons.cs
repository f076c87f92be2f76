using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform;

/// Passes presses and releases on to the game, including clicks that are too short for Raylib to notice.
sealed class MouseButtons(XServer? server)
{
    static readonly Raylib_cs.MouseButton[] buttons =
        [Raylib_cs.MouseButton.Left, Raylib_cs.MouseButton.Right, Raylib_cs.MouseButton.Middle];

    readonly bool[] down = new bool[buttons.Length];
    readonly int[] told = new int[buttons.Length], counted = new int[buttons.Length], sure = new int[buttons.Length];
    readonly PressCounter? counter = PressCounter.Open(server);

    public bool AnyDown => down[0] || down[1] || down[2];

    /// Call it before Raylib polls: Raylib will then know of every press counted here.
    public void Count()
    {
        counter?.Look();
        for (var i = 0; i < buttons.Length; i++)
            counted[i] = counter?[(Engine.MouseButton)i] ?? 0;
    }

    /// Call it after Raylib has polled.
    public void Collect()
    {
        var ours = Raylib.IsCursorOnScreen();
        for (var i = 0; i < buttons.Length; i++)
        {
            var isDown = Raylib.IsMouseButtonDown(buttons[i]);
            if (isDown && !down[i])
                told[i]++;
            if (isDown != down[i])
                Tell(i, isDown);
            if (!ours)
                told[i] = counted[i];
            if (!isDown && told[i] < counted[i])
                TellMissed(i);
        }
    }

    /// Raylib's own connection may lag behind, and a click must never count twice. So a missed click is only passed on after
    /// syncing with the server and one more poll, when Raylib can no longer report it.
    void TellMissed(int button)
    {
        for (; told[button] < sure[button]; told[button]++)
        {
            Tell(button, true);
            Tell(button, false);
        }
        if (sure[button] == counted[button])
            return;
        counter!.Settle();
        sure[button] = counted[button];
    }

    void Tell(int button, bool isDown)
    {
        down[button] = isDown;
        InputFeed.Button((Engine.MouseButton)button, isDown);
    }
}
