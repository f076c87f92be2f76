using Salon.Net;

namespace Salon.Client.GameKit;

/// A table on KitRounds. A TableLogic that names this adds Kit, and of IGameManager only what it does differently.
public interface IKitTable : IGameManager, ITimedTable
{
    KitRounds Kit { get; }

    NetworkManager Session => Engine.Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;

    string loadLevelLabel { get; }

    bool IsLeaving { get; }

    /// It takes a "TIME" whatever room that names.
    bool TakesAnyTime => false;

    void LevelSelect();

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
