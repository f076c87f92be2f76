using Salon.Net;

namespace Salon.Client.GameKit;

/// What the round-timer kit asks of a game.
public interface IGameManager
{
    /// The game holds a fresh second from the house.
    bool bUpdateTheTimer { get; set; }

    /// The player sat down between two rounds. dataObject: the room's state.
    void DoTheWaitingGamePlay(INetObject? dataObject);

    void DoTheNormalGamePlay(INetObject? dataObject);

    /// Asks the house for the second of the round.
    void GetTime();

    /// The second at which the new countdown starts.
    float SetTime();

    /// The room told no clock.
    void CloseApp();

    /// The room's state can't be read.
    void ShowAlert();

    /// Once a second for each zone: its name if it applies, else "NormalZone". timeValue: the seconds left.
    void SetUpZoneRelatedProcess(string name, float timeValue);

    /// A countdown has started after a wait.
    void Reset();
}
