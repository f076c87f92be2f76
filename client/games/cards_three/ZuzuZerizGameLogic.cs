/*
 * Runs the player's side of the three-card table by messages. OnStart builds the table and the
 * seat ring and asks for a seat; from then on Handle passes the house's messages to the methods
 * that update tableref, seats and controls. The player's buttons end in sendRequest, which takes
 * them away until ShowActions offers a new set. An empty set of actions marks the end of a hand
 * and clears the felt.
 */
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

/// The three-card table: who sits where, whose turn it is, and the player's own actions.
public sealed partial class ZuzuZerizGameLogic : CardTable
{
    const string AwaitingPlayers = "WAITING FOR PLAYERS", AwaitingADeal = "WAITING FOR A DEAL";

    public TurnControls controls = null!;

    /// The parameters of the last bet; a show sends them again.
    NetObject obj = new();
    /// <summary>
    /// Set when a hand opens with the player's own turn, and not cleared afterwards, so StartGame
    /// sends the automatic play request only once per table.
    /// </summary>
    bool hasSentBlind;

    public ZuzuZerizTable tableref { get; private set; } = null!;

    public int currentTurnPosition { get; private set; } = -1;

    public string currentTurnUser { get; private set; } = "";

    public bool selfTurn { get; private set; }

    public int[] vactions { get; private set; } = [];

    public override string loadLevelLabel => ThreeCardRules.Room;

    public override bool IsAtRest => true;

    /// <summary>
    /// Has the same form as the keys of PlayerDetails, so the player's own entry and the house's
    /// entry for that name are one and the same.
    /// </summary>
    string loggedUser => PokerTable.KeyOf(networkManager.userID);

    protected override void OnStart()
    {
        base.OnStart();
        // The lobby leaves the chosen id in this static member. The table and the ring have to
        // exist before RequestSeat, because TakeSeat uses both for the answer.
        tableref = new ZuzuZerizTable(NetworkManager.tableid);
        initAnimationRelatedCode();
        controls.Offer([], AwaitingPlayers);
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
        // Actions up to PACK build new parameters. Later ones reuse obj, which is empty if no bet
        // has been made yet.
        if (action <= ThreeCardAction.PACK)
            obj = ThreeCardRequests.Bet(tableref, isBlind: action == ThreeCardAction.BLIND);
        if (action == ThreeCardAction.PACK)
            seats.Fold(tableref.SelfPosition);
        controls.Offer([], "PLEASE WAIT");
        AwaitAnswer();
        Send(command, obj);
    }

    protected override void Handle(string command, NetObject parameters)
    {
        switch (command)
        {
            case "JOIN_RES":
                TakeSeat(parameters);
                break;
            case "TIR":
                FillPlayers(parameters);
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
                (tableref.Minbet, tableref.Maxbet) = (parameters.Amount("minb"), parameters.Amount("maxb"));
                BeginTurn(parameters.GetInt("cutp"), parameters.GetUtfString("ut") ?? "");
                break;
            case "VAC":
                ShowActions(parameters.GetIntArray("acs") ?? [], parameters.GetUtfString("name"));
                break;
            case "TOP":
                ShowTimeOut(parameters.GetInt("cutp"));
                break;
            case "refreshChips":
                TakeTopUp(parameters);
                break;
        }
    }

    /// The other messages at this table don't affect any chips.
    protected override void OnUnreadable(string command)
    {
        if (command == "refreshChips")
            base.OnUnreadable(command);
    }

    void StartGame(NetObject message)
    {
        Play();
        try
        {
            BeginTurn(message.GetInt("cutp"), tableref.getPlayerNameByPosition(message.GetInt("cutp")));
            if (selfTurn && !hasSentBlind)
                sendPlayRequest();
            hasSentBlind |= selfTurn;
        }
        finally
        {
            // Sent even if reading or starting the turn throws; the exception still goes on to the
            // caller.
            Send("VC", new());
        }
    }

    void BeginTurn(int position, string user)
    {
        currentTurnPosition = position;
        currentTurnUser = user;
        selfTurn = position == tableref.SelfPosition;
        seats.MarkTurn(position);
    }

    void ShowActions(int[] actions, string? name)
    {
        Answered();
        vactions = actions;
        // KeyOf evens out spaces and case before the names are compared. On another player's turn
        // the actions are kept in vactions, but no button is offered.
        var isOwn = actions.Length > 0 && PokerTable.KeyOf(name) == loggedUser;
        controls.Offer(isOwn ? actions : [], isOwn ? "YOUR MOVE" : actions.Length > 0 ? "PLEASE WAIT" : AwaitingADeal);
        if (actions.Length == 0)
            ClearTable();
    }

    void ShowTimeOut(int position)
    {
        Log.Info($"USER TIMEDOUT {position} {tableref.getPlayerNameByPosition(position)}");
        seats.Fold(position);
        if (position == tableref.SelfPosition)
            ShowTweenLabel("Your time is up");
    }
}
