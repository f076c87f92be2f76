using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

// Holds the place of the session until that is here.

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
