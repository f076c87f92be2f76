using System.Diagnostics;

namespace Salon.Platform.Tests;

/// A virtual screen with a window manager: windows have borders and can be switched, as on a desktop.
public sealed class ManagedScreen : IDisposable
{
    readonly VirtualScreen screen = new();
    readonly Process manager;

    public ManagedScreen()
    {
        var start = new ProcessStartInfo("openbox") { RedirectStandardError = true };
        start.Environment["DISPLAY"] = Name;
        manager = Process.Start(start)!;
    }

    public string Name => screen.Name;

    public void Dispose()
    {
        manager.Kill();
        manager.Dispose();
        screen.Dispose();
    }
}
