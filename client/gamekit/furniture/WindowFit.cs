using Salon.Engine;

namespace Salon.Client.GameKit;

/// Has all that is painted painted anew, once the window has got another size and kept it for a moment.
public sealed class WindowFit : Component
{
    const float SettledAfter = 0.3f;

    float height, changedFor;

    public Signal Fitted { get; } = new();

    protected override void OnCreate() => height = Screen.Height;

    protected override void OnFrame()
    {
        changedFor = Screen.Height == height ? 0 : changedFor + Time.RealDelta;
        if (changedFor < SettledAfter)
            return;
        height = Screen.Height;
        Painted.FitWindow();
        Fitted.Invoke();
    }
}
