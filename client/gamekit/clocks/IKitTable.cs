using Salon.Net;

namespace Salon.Client.GameKit;

/// A table that uses KitRounds. A TableLogic that implements this adds Kit, and only those members of IGameManager that it
/// handles differently.
public interface IKitTable : IGameManager, ITimedTable
{
    KitRounds Kit { get; }

    NetworkManager Session => Engine.Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;

    string loadLevelLabel { get; }

    bool IsLeaving { get; }

    /// Whether the table accepts a "TIME" for any room.
    bool TakesAnyTime => false;

    void LevelSelect();

    void checkNetWork1();

    void showAlertBox(string msg, AlertKind type);

    bool IGameManager.bUpdateTheTimer { get => Kit.canUpdateTimer; set => Kit.canUpdateTimer = value; }

    void IGameManager.DoTheWaitingGamePlay(INetObject? dataObject)
    {
    }

    void IGameManager.DoTheNormalGamePlay(INetObject? dataObject)
    {
    }

    void IGameManager.GetTime() => Kit.GetTime();

    float IGameManager.SetTime() => Kit.SetTime();

    void IGameManager.CloseApp() => LevelSelect();

    void IGameManager.ShowAlert()
    {
        showAlertBox("SomeThing Went Wrong,Please Try Again!", AlertKind.Notice);
        LevelSelect();
    }

    void IGameManager.SetUpZoneRelatedProcess(string name, float timeValue) => Kit.SetUpZoneRelatedProcess(name, timeValue);

    void IGameManager.Reset() => Kit.Reset();
}
