using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

/// The three-card table: who sits where, whose turn it is, and the player's own actions.
public sealed partial class ZuzuZerizGameLogic : CardTable
{
    const int WishedSeat = 4;

    /// Each is shown while its action is valid for the player.
    public Dictionary<ThreeCardAction, Node> buttons = [];

    /// The parameters of the last bet; a show sends them again.
    NetObject obj = new();
    bool hasSentBlind;

    public ZuzuZerizTable tableref { get; private set; } = null!;

    public int currentTurnPosition { get; private set; } = -1;

    public string currentTurnUser { get; private set; } = "";

    public bool selfTurn { get; private set; }

    public int[] vactions { get; private set; } = [];

    public override string loadLevelLabel => ThreeCardRules.Room;

    public override bool IsAtRest => true;

    string loggedUser => PokerTable.KeyOf(playerIDLabel.Text);

    protected override void OnStart()
    {
        base.OnStart();
        tableref = new ZuzuZerizTable(NetworkManager.tableid);
        initAnimationRelatedCode();
        ShowActions([], "AWAITING PLAYERS");
        RequestSeat();
    }

    public void sendPlayRequest() => sendRequest(1);

    public void sendDealRequest() => sendRequest(2);

    public void sendFoldRequest() => sendRequest(3);

    public void sendDoubleRequest() => sendRequest(4);

    public void sendClearRequest() => sendRequest(5);

    public void sendRequest(int number)
    {
        var action = (ThreeCardAction)number;
        if (ThreeCardRules.CommandOf(action) is not { } command)
            return;
        if (action <= ThreeCardAction.PACK)
            obj = action == ThreeCardAction.BLIND ? Bets(tableref.Minbet, 1) : Bets(tableref.Maxbet, 2);
        ShowActions([], "PLEASE WAIT");
        Send(command, obj);
    }

    protected override void Hear(string command, NetObject parameters)
    {
        switch (command)
        {
            case "JOIN_RES":
                TakeSeat(parameters);
                break;
            case "TIR":
                foreach (INetObject player in parameters.GetNetArray("playersinfo") ?? new NetArray())
                    Seat(player, "userid", "position", "realchips");
                break;
            case "NEWJOIN":
                Seat(parameters, "newplayer", "newplayerpos", "newplayerchips");
                Send("TI", new());
                break;
            case "BI":
                InitBtn([.. (parameters.GetNetArray("BI") ?? new NetArray()).Cast<INetObject>().Select(seat => seat.GetInt("pos"))]);
                break;
            case "SG":
                StartGame(parameters);
                break;
            case "CT":
                tableref.Minbet = parameters.GetDouble("minb");
                tableref.Maxbet = parameters.GetDouble("maxb");
                BeginTurn(parameters.GetInt("cutp"), parameters.GetUtfString("ut") ?? "");
                break;
            case "VAC":
                TakeActions(parameters.GetIntArray("acs") ?? [], parameters.GetUtfString("name"));
                break;
            case "TOP":
                TellTimeOut(parameters.GetInt("cutp"));
                break;
            case "refreshChips":
                HoldBalance(networkManager.dRealChips);
                break;
        }
    }

    /// No chips hang on a message here.
    protected override void OnUnreadable(string command)
    {
    }

    void RequestSeat()
    {
        if (string.IsNullOrWhiteSpace(tableref.getTableId()))
        {
            Log.Warning("Oops tableid is null");
            return;
        }
        tableref.SelfPosition = WishedSeat;
        var request = new NetObject();
        request.PutUtfString("tid", tableref.getTableId());
        request.PutInt("pos", WishedSeat);
        AwaitAnswer();
        Send("JOIN", request);
    }

    void TakeSeat(NetObject told)
    {
        Answered();
        if (!told.ContainsKey("comment") || told.GetInt("status") != ThreeCardRules.Seated)
        {
            tableref.SelfPosition = -1;
            Alerts.Show("There is no free seat at this table", AlertKind.Waiting);
            return;
        }
        tableref.SelfPosition = told.GetInt("allotedseat");
        TurnTableTo(tableref.SelfPosition);
        Show(tableref.Seat(loggedUser, tableref.SelfPosition, 0));
        if (told.GetIntArray("acs")?.Length > 0)
            Send("TI", new());
    }

    void Seat(INetObject told, string name, string position, string chips)
    {
        try
        {
            Show(tableref.Seat(told.GetUtfString(name), told.GetInt(position), told.GetDouble(chips)));
        }
        catch (InvalidCastException error)
        {
            Log.Warning("*******Exception" + error.Message);
        }
    }

    void StartGame(NetObject told)
    {
        Play();
        try
        {
            BeginTurn(told.GetInt("cutp"), tableref.getPlayerNameByPosition(told.GetInt("cutp")));
            if (selfTurn && !hasSentBlind)
                sendPlayRequest();
            hasSentBlind |= selfTurn;
        }
        finally
        {
            Send("VC", new());
        }
    }

    void BeginTurn(int position, string user)
    {
        currentTurnPosition = position;
        currentTurnUser = user;
        selfTurn = position == tableref.SelfPosition;
        MarkTurn(position);
    }

    void TakeActions(int[] actions, string? name)
    {
        vactions = actions;
        var isOwn = actions.Length > 0 && PokerTable.KeyOf(name) == loggedUser;
        ShowActions(isOwn ? actions : [], isOwn ? "YOUR MOVE" : actions.Length > 0 ? "PLEASE WAIT" : "AWAITING A DEAL");
        if (actions.Length == 0)
            MarkTurn(-1);
    }

    void TellTimeOut(int position)
    {
        Log.Info($"USER TIMEDOUT {position} {tableref.getPlayerNameByPosition(position)}");
        if (position == tableref.SelfPosition)
            ShowTweenLabel("Your time is up");
    }

    void ShowActions(int[] actions, string words)
    {
        sign.OpenWords = words;
        foreach (var (action, button) in buttons)
            button.Active = actions.Contains((int)action);
    }

    NetObject Bets(double amount, int type)
    {
        var bet = new NetObject();
        bet.PutInt("bpos", tableref.SelfPosition);
        bet.PutDouble("ba", amount);
        bet.PutInt("bt", type);
        var bets = new NetArray();
        bets.AddNetObject(bet);
        var request = new NetObject();
        request.PutNetArray("bets", bets);
        return request;
    }
}
