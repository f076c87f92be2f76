using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Has everything repainted when the player has resized the window.
public sealed class Sharpness : Component
{
    const float SettledAfter = 0.3f;

    float height, changedFor;

    /// Called at start-up.
    public static void Install()
    {
        var node = new Node("Sharpness");
        node.KeepAcrossScenes();
        node.Add<Sharpness>();
    }

    protected override void OnFrame()
    {
        changedFor = Screen.Height == height ? 0 : changedFor + Time.RealDelta;
        if (changedFor < SettledAfter)
            return;
        height = Screen.Height;
        Painted.Sharpen();
    }
}
