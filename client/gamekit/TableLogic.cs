using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// What every table has, whatever is played there: its player's session, what the house says to it, and the way back to
/// the lobby. Balance and messages have files of their own.
public abstract partial class TableLogic : Component
{
    public const double LongestAnswer = 30;
    const double LongestLeave = 15;

    int id;
    bool linkLost;
    DelayedCall? answerDue;

    static TableLogic() => Statics.OnReset(() => HashId = -1);

    /// Tells the table that started last. Only that one hears the house.
    public static int HashId { get; private set; } = -1;

    public NetworkManager networkManager = null!;
    public NetClient netServer = null!;

    public Label playerIDLabel = null!;

    /// Room and scene of the table.
    public abstract string loadLevelLabel { get; }

    /// The player is on the way out: nothing is sent or staked any more.
    public bool IsLeaving { get; private set; }

    /// No stake is paid, no answer is owed, and no win or top-up waits: the balance shown is the one that the house holds.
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

    /// Stops hearing the house.
    public void reset() => netServer?.RemoveEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);

    /// Listens to the house. What comes is only noted here; the next frame acts on it.
    void OnGameMoveResponse(BaseEvent evt)
    {
        if (!IsLive || IsLeaving)
            return;
        var command = (string)evt.Params["cmd"];
        var told = (NetObject)evt.Params["params"];
        Understand(command, () =>
        {
            if (IsRepeatedTopUp(command, told))
                return;
            Rounds?.Hear(command, told);
            Hear(command, told);
        });
    }

    /// Reads and follows a message, or finds it unreadable.
    protected void Understand(string command, Action hear)
    {
        try
        {
            hear();
        }
        catch (Exception error) when (error is InvalidCastException or FormatException or OverflowException)
        {
            Log.Warning($"Unreadable {command}: {error.Message}");
            OnUnreadable(command);
        }
    }

    /// Nobody knows what the house meant, so the balance may be wrong: signing in again puts it right.
    protected virtual void OnUnreadable(string command) => checkNetWork1();

    /// Without Answered() in that time, the link counts as lost.
    protected void AwaitAnswer(double seconds = LongestAnswer)
    {
        answerDue?.Cancel();
        answerDue = After(seconds, checkNetWork1);
    }

    /// For a player who comes back to a round in which the house has his bets. In the last second before the draw he comes
    /// too late for the result, and hears of a win as of a top-up.
    protected void AwaitEarlierResult(Rules.RoundCycle cycle)
    {
        if (networkManager.betSent == "1" && networkManager.timeValue >= 0 && networkManager.timeValue < cycle.DrawAt - 1)
            AwaitAnswer(cycle.DrawAt - networkManager.timeValue + LongestAnswer);
    }

    protected bool IsAnswerOwed => answerDue is { Waiting: true };

    protected void Answered() => answerDue?.Cancel();

    protected abstract void Hear(string command, NetObject parameters);

    protected void Send(string command, NetObject parameters) =>
        netServer.Send(new ExtensionRequest(command, parameters, netServer.LastJoinedRoom));

    /// Leaves for the lobby, which opens when the house has told the balance.
    public virtual void LevelSelect()
    {
        IsLeaving = true;
        netServer.Send(new LeaveRoomRequest());
        netServer.Send(new ExtensionRequest("getchips", new NetObject()));
        reset();
        After(1, () => Alerts.Show("Returning to the lobby ...", AlertKind.Waiting, heading: "One moment"));
        AwaitAnswer(LongestLeave);
    }

    protected void checkNetWork()
    {
        if (!netServer.IsConnected)
            checkNetWork1();
    }

    /// Without a link, or a house that can be understood, there is no table: the network alert and the sign-in, once.
    public void checkNetWork1()
    {
        if (linkLost)
            return;
        linkLost = true;
        OnLinkLost();
    }

    protected abstract void OnLinkLost();
}
