using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Cards;

/// The keys that all tables agree on: Enter plays, C clears and D doubles. Each presses its button, if that is there.
public sealed class ButtonKeys : Component
{
    /// The buttons that share the main place.
    public Node[] Main = [];
    public Node? Clear, Double;

    /// No key counts behind a window.
    public Func<bool> IsWindowOpen = () => false;

    protected override void OnFrame()
    {
        var button = PlayKey.WentDown ? Array.Find(Main, main => main.Active)
            : Input.WentDown(Key.C) ? Clear
            : Input.WentDown(Key.D) ? Double
            : null;
        if (button is not null && !IsWindowOpen())
            button.Get<Button>()!.Press();
    }
}
