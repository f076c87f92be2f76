/*
 * Turns the values held by a NetworkManager into one of four outcomes: an alert, a wait for the
 * next round, closing the app, or a countdown that starts at once. A countdown is started on the
 * TimerControllerModule before the manager is told which play to begin. Intialize stores the
 * manager and the timer that WaitTimerController uses, so it has to run first.
 */
using System.Globalization;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// Decides, when a player sits down, whether he joins the running round or waits for the next.
public sealed class TimerGameModule : Component
{
    public int tot;
    public float timerLimit;
    public int shouldWaitFlag;

    /// In milliseconds.
    public float actualWaitingTimeForNextHandStart;

    IGameManager gameManager = null!;
    TimerControllerModule timeController = null!;

    public TimerGameModule()
    {
    }

    public TimerGameModule(NetworkManager networkManager, float timerLimit, IGameManager manager, TimerControllerModule timerModule) =>
        Intialize(networkManager, timerLimit, manager, timerModule, 0);

    public void Intialize(NetworkManager networkManager, float timerLimit, IGameManager manager, TimerControllerModule timerModule,
        int delay)
    {
        tot = networkManager.timeValue;
        this.timerLimit = timerLimit;
        gameManager = manager;
        timeController = timerModule;
        // A failed parse leaves 0 in shouldWaitFlag, which would otherwise read as waiting, so the
        // result of the parse is tested first.
        if (!int.TryParse(networkManager.shouldWait, CultureInfo.InvariantCulture, out shouldWaitFlag))
        {
            manager.ShowAlert();
        }
        else if (shouldWaitFlag == 0)
        {
            WaitTimerController(networkManager.dataobject, timerLimit, networkManager.nextHandStart);
            manager.DoTheWaitingGamePlay(networkManager.dataobject);
        }
        else if (tot < 0)
        {
            manager.CloseApp();
        }
        else
        {
            timerModule.StartTimer(tot, false, timerLimit, manager);
            manager.DoTheNormalGamePlay(networkManager.dataobject);
        }
    }

    public void WaitTimerController(INetObject? data, float timerLimit, string? nextHandStartTime)
    {
        // TryParse also accepts Infinity, with which the wait would never ask for the time, hence
        // the test for a finite value. A text of 4500 gives a wait of 4.5 seconds.
        var isNumber = float.TryParse(nextHandStartTime, CultureInfo.InvariantCulture, out actualWaitingTimeForNextHandStart);
        if (isNumber && float.IsFinite(actualWaitingTimeForNextHandStart))
            timeController.StartTimer(actualWaitingTimeForNextHandStart / 1000, true, timerLimit, gameManager);
        else
            gameManager.ShowAlert();
    }
}
