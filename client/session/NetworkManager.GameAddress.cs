using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// Games that run in the system's browser.
public sealed partial class NetworkManager
{
    const string ParametersMark = "clientParams=";

    bool gl;

    /// Opens the address that a game-launch request returns.
    public IEnumerator<Wait> GetRequest(string uri)
    {
        using var answer = Download.FromWeb(uri);
        yield return answer.Done;
        if (answer.Error is not null)
        {
            Log.Error($"{uri[(uri.LastIndexOf('/') + 1)..]}: Error: {answer.Error}");
            yield break;
        }
        var url = GameLuncher.CreateFromJSON(answer.Text).gameUrl;
        var mark = url.IndexOf(ParametersMark, StringComparison.Ordinal);
        if (mark >= 0)
        {
            var from = mark + ParametersMark.Length;
            url = url[..from] + Uri.EscapeDataString(url[from..]);
        }
        finalGameLunch(url);
    }

    /// Works once per session. The server's address must be a web page.
    public void finalGameLunch(string url)
    {
        if (gl)
            return;
        gl = WebPage.Open(url);
        if (!gl)
            Log.Error("This is no address of a game: " + url);
    }
}
