using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// What every table has, whatever game is played there: the player's session, the messages from the house, and the way back
/// to the lobby. Balance and messages have files of their own.
public abstract partial class TableLogic : Component
{
    const double UsualAnswer = 2, LongestAnswer = 30, LongestLeave = 15;

    int id;
    bool linkLost;
    DelayedCall? answerDue;
    double slowFrom;

    static TableLogic() => Statics.OnReset(() => HashId = -1);

    /// Identifies the table that started last. Only that one receives the house's messages.
    public static int HashId { get; private set; } = -1;

    public NetworkManager networkManager = null!;
    public NetClient netServer = null!;

    public Label playerIDLabel = null!;

    /// The name of the table's room and scene.
    public abstract string loadLevelLabel { get; }

    /// True once the player is leaving or the table is about to open anew: nothing is sent or staked any more.
    public bool IsLeaving { get; private set; }

    /// True if no stake is paid, no answer is outstanding, and no win or top-up waits: the balance shown is the one that
    /// the house has.
    public abstract bool IsAtRest { get; }

    /// The clock of a timed table.
    protected IRounds? Rounds { get; set; }

    protected bool IsLive => id == HashId && Scenes.Active.Name == loadLevelLabel;

    protected override void OnStart()
    {
        networkManager = Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;
        netServer = networkManager.netServer;
        netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);
        id = ++HashId;
        playerIDLabel.Rich = false;
        playerIDLabel.Text = networkManager.userID;
        StartBalance();
        StartAlerts();
    }

    protected override void OnStep()
    {
        checkNetWork();
        if (!IsLeaving)
            Rounds?.Step();
    }

    protected override void OnDestroy() => reset();

    /// Stops listening to the house.
    public void reset() => netServer?.RemoveEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);

    /// Receives the house's messages. They are only queued here; the next frame handles them.
    void OnGameMoveResponse(BaseEvent evt)
    {
        if (!IsLive || IsLeaving)
            return;
        var command = (string)evt.Params["cmd"];
        var message = (NetObject)evt.Params["params"];
        HandleMessage(command, () =>
        {
            if (IsRepeatedTopUp(command, message))
                return;
            Rounds?.Handle(command, message);
            Handle(command, message);
        });
    }

    /// Handles a message, or reports it as unreadable.
    protected void HandleMessage(string command, Action handle)
    {
        try
        {
            handle();
        }
        catch (Exception error) when (error is InvalidCastException or FormatException or OverflowException)
        {
            Log.Warning($"Unreadable {command}: {error.Message}");
            OnUnreadable(command);
        }
    }

    /// The meaning of the message is unknown, so the balance may be wrong: signing in again corrects it.
    protected virtual void OnUnreadable(string command) => checkNetWork1();

    /// Starts waiting for an answer. due: in how many seconds the house will send it. Unless Answered() is called soon after
    /// that, the sign says that the house is slow; half a minute after, the connection counts as lost.
    protected void AwaitAnswer(double due = 0) => AwaitAnswer(due, LongestAnswer);

    void AwaitAnswer(double due, double longest)
    {
        answerDue?.Cancel();
        answerDue = After(due + longest, checkNetWork1);
        slowFrom = Time.Now + due + UsualAnswer;
    }

    /// For a player who returns to a round in which the house already has his bets. If he returns in the last second before
    /// the draw, some rooms don't send him the result, and a win reaches him as a top-up.
    protected void AwaitEarlierResult(Rules.RoundCycle cycle)
    {
        if (networkManager.betSent == "1" && networkManager.timeValue >= 0 && networkManager.timeValue < cycle.DrawAt - 1)
            AwaitAnswer(cycle.DrawAt - networkManager.timeValue);
    }

    protected bool IsAnswerPending => answerDue is { Waiting: true };

    /// Whether an answer is overdue.
    public bool IsHouseSlow => IsAnswerPending && Time.Now >= slowFrom;

    protected void Answered() => answerDue?.Cancel();

    protected abstract void Handle(string command, NetObject parameters);

    protected void Send(string command, NetObject parameters) =>
        netServer.Send(new ExtensionRequest(command, parameters, netServer.LastJoinedRoom));

    /// Returns to the lobby, which opens once the house has sent the balance.
    public virtual void LevelSelect()
    {
        if (IsLeaving)
            return;
        netServer.Send(new LeaveRoomRequest());
        netServer.Send(new ExtensionRequest("getchips", new NetObject()));
        reset();
        Leave("Returning to the lobby ...");
    }

    /// Called when the session has joined the room again. Its state opens the table anew, without the bets that weren't sent.
    public void WaitToReopen()
    {
        if (!IsLeaving)
            Leave("Returning to the table ...");
    }

    void Leave(string notice)
    {
        IsLeaving = true;
        After(1, () => Alerts.Show(notice, AlertKind.Waiting, heading: "One moment"));
        AwaitAnswer(0, LongestLeave);
    }

    protected void checkNetWork()
    {
        if (!netServer.IsConnected)
            checkNetWork1();
    }

    /// Without a connection, or if the house's messages can't be read, the table can't go on: shows the network alert and
    /// then the sign-in, once.
    public void checkNetWork1()
    {
        if (linkLost)
            return;
        linkLost = true;
        OnLinkLost();
    }

    protected abstract void OnLinkLost();
}
