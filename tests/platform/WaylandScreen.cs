using System.Diagnostics;

namespace Salon.Platform.Tests;

/// A Wayland desktop on a virtual screen, whose mouse and keyboard it takes over.
sealed class WaylandScreen : IDisposable
{
    readonly VirtualScreen screen = new();
    readonly string folder = Directory.CreateTempSubdirectory("wayland").FullName;
    readonly Process desktop;

    /// With hasDense, there is a second display of twice the density, behind the usual one.
    public WaylandScreen(bool hasDense = false, int width = 1920, int height = 1080)
    {
        var settings = Path.Combine(folder, "weston.ini");
        File.WriteAllText(settings, hasDense ? "[output]\nname=X1\nmode=1280x720\nscale=2\n[output]\nname=X2\nmode=1920x1080\n" : "");
        var displays = hasDense ? "--output-count=2" : $"--width={width} --height={height}";
        var start = new ProcessStartInfo("weston", $"--backend=x11-backend.so --socket=desktop --config={settings} {displays}")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["DISPLAY"] = Outside;
        start.Environment["XDG_RUNTIME_DIR"] = folder;
        desktop = Process.Start(start)!;
        desktop.BeginOutputReadLine();
        desktop.BeginErrorReadLine();
        while (!File.Exists(Path.Combine(folder, "desktop")) && !desktop.HasExited)
            Thread.Sleep(10);
    }

    /// The X11 display around it.
    public string Outside => screen.Name;

    /// The environment of programs on it.
    public (string Name, string? Value)[] Settings =>
        [("DISPLAY", null), ("SDL_VIDEO_DRIVER", null), ("WAYLAND_DISPLAY", "desktop"), ("XDG_RUNTIME_DIR", folder)];

    public void Die()
    {
        desktop.Kill();
        desktop.WaitForExit();
    }

    public void Dispose()
    {
        if (!desktop.HasExited)
            Process.Start("kill", [$"{desktop.Id}"]).WaitForExit();
        desktop.WaitForExit();
        desktop.Dispose();
        screen.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
