using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Trials;

public abstract class CGameManager : Component
{
    public NetworkManager? networkManager;

    public abstract void OnGameMoveResponse(BaseEvent evt);
}

/// The skeleton of a table's logic. It receives no messages until Init is called.
public class CGameLogic : CGameManager
{
    public Label playerName = null!;
    public Label? balanceLabel, betLabel, winLabel, handIdLabel;
    public GameHistory history = null!;
    public GameRules? rules;
    public double totalBetPlaced, minTotalBetLimit = 1, maxTotalBetLimit = 10000;

    public void Init()
    {
        networkManager = Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;
        networkManager.NetServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);
        playerName.Rich = false;
        playerName.Text = networkManager.Player.PlayerName;
        HideHistory();
    }

    public override void OnGameMoveResponse(BaseEvent evt) => Log.Info("CGameLogic: OnGameMoveResponse()");

    public virtual void LeaveRoom()
    {
        Log.Info("Leave Table");
        networkManager?.LeaveRoom();
    }

    public void ShowHistory() => history.Node.Active = true;
    public void HideHistory() => history.Node.Active = false;

    protected override void OnDestroy() => networkManager?.NetServer.RemoveEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);
}
