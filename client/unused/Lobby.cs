/*
 * Takes the user's id and chips from the NetworkManager found by tag in OnStart, and redraws the
 * balance whenever the server's response carries the command "refreshChips". The listener added
 * there is removed in OnDestroy.
 */
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// An older, simpler lobby, which no scene uses: name, balance, two buttons with a hover effect, and an exit.
public sealed class Lobby : Component
{
    public Label playerName = null!, realChips = null!;

    NetworkManager networkManager = null!;
    /// <summary>
    /// Null until OnStart, so OnDestroy has to allow for a lobby that never started.
    /// </summary>
    NetClient? netServer;
    Node? icon, icon1;

    public void Exit()
    {
        networkManager.OnApplicationQuit();
        Game.Quit();
    }

    public void EnterIcon() => Hover(icon, true);

    public void ExitIcon() => Hover(icon, false);

    public void EnterIcon1() => Hover(icon1, true);

    public void ExitIcon1() => Hover(icon1, false);

    /// <summary>
    /// A button that isn't found stays null, and Hover then does nothing.
    /// </summary>
    protected override void OnCreate() => (icon, icon1) = (Find.ByName("BtnTop"), Find.ByName("BtnTop1"));

    protected override void OnStart()
    {
        networkManager = Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;
        netServer = networkManager.netServer;
        netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);
        playerName.Text = networkManager.userID;
        ShowBalance();
    }

    protected override void OnDestroy() => netServer?.RemoveEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);

    static void Hover(Node? button, bool isOver) => button?.Get<Animator>()?.SetFlag("PointerEnter", isOver);

    void OnGameMoveResponse(BaseEvent evt)
    {
        // Other extension responses arrive here too and are ignored.
        if ((string)evt.Params["cmd"] == "refreshChips")
            ShowBalance();
    }

    void ShowBalance() => realChips.Text = NumberText.Of(networkManager.dRealChips);
}
