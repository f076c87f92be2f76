using System.Diagnostics;

namespace Salon.Client.GameKit;

public static class WebPage
{
    /// Opens the address in the player's browser. Returns false if it isn't the address of a web page.
    public static bool Open(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
            return false;
        var start = OperatingSystem.IsLinux()
            ? new ProcessStartInfo("xdg-open", [address.AbsoluteUri])
            : new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true };
        try
        {
            Process.Start(start)?.Dispose();
        }
        catch (Exception error) when (error is System.ComponentModel.Win32Exception or FileNotFoundException)
        {
            Engine.Log.Warning("No browser: " + error.Message);
        }
        return true;
    }
}
