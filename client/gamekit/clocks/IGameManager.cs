using Salon.Net;

namespace Salon.Client.GameKit;

/// What the round-timer kit needs from a game.
public interface IGameManager
{
    /// True if the game has received a new second from the house.
    bool bUpdateTheTimer { get; set; }

    /// Called if the player sat down between two rounds. dataObject: the room's state.
    void DoTheWaitingGamePlay(INetObject? dataObject);

    void DoTheNormalGamePlay(INetObject? dataObject);

    /// Asks the house for the second of the round.
    void GetTime();

    /// The second at which the new countdown starts.
    float SetTime();

    /// Called if the room sent no clock.
    void CloseApp();

    /// Called if the room's state can't be read.
    void ShowAlert();

    /// Called once a second for each zone: with its name if it applies, else with "NormalZone". timeValue: the seconds
    /// left.
    void SetUpZoneRelatedProcess(string name, float timeValue);

    /// Called when a countdown has started after a wait.
    void Reset();
}
