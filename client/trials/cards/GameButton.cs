using Salon.Engine;

namespace Salon.Client.Trials;

/// Sends its message to the game above it as soon as it is pressed.
public sealed class GameButton : Component, IPointerDown, ISubmit
{
    public string Message = "";

    public void OnSubmit() => Node.GetInParents<CardGame>()!.OnButton(Message);

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            OnSubmit();
    }
}
