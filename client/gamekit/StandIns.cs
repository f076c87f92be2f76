using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

// Hold the places of the session and of the sounds until those are here.

public class NetworkManager : Component
{
    public NetClient netServer = new(false);
    public string userID = "";
    public double dRealChips;
    public int timeValue = -1;
    public List<string> gamePastResult = [];

    public virtual void reLoadLoginScreen() { }
    public virtual void OnApplicationQuit() { }

    protected override void OnStep() => netServer.ProcessEvents();
}

public sealed class AudioClip(string name)
{
    public string Name => name;
}

public sealed class AudioSource : Component
{
    public AudioClip? Clip { get; set; }
    public bool Loop { get; set; }
    public void Play() { }
    public void Stop() { }
}
