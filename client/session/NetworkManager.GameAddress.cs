using System.Diagnostics;
using Salon.Engine;

namespace Salon.Client.Session;

// Games that run in the system's browser.
public sealed partial class NetworkManager
{
    const string ParametersMark = "clientParams=";

    bool gl;

    /// Opens the address that a game-launch request answers with.
    public IEnumerator<Wait> GetRequest(string uri)
    {
        using var http = new HttpClient();
        var answer = http.GetStringAsync(uri);
        yield return Wait.Until(() => answer.IsCompleted);
        if (!answer.IsCompletedSuccessfully)
        {
            Log.Error($"{uri[(uri.LastIndexOf('/') + 1)..]}: Error: {answer.Exception?.InnerException?.Message}");
            yield break;
        }
        var url = GameLuncher.CreateFromJSON(answer.Result).gameUrl;
        var mark = url.IndexOf(ParametersMark, StringComparison.Ordinal);
        if (mark >= 0)
        {
            var from = mark + ParametersMark.Length;
            url = url[..from] + Uri.EscapeDataString(url[from..]);
        }
        finalGameLunch(url);
    }

    /// Once a session. What comes from a server may name a web page and nothing else.
    public void finalGameLunch(string url)
    {
        if (gl)
            return;
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
        {
            Log.Error("This is no address of a game: " + url);
            return;
        }
        gl = true;
        var start = OperatingSystem.IsLinux()
            ? new ProcessStartInfo("xdg-open", [address.AbsoluteUri])
            : new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true };
        Try("No browser: ", () => Process.Start(start)?.Dispose());
    }
}
