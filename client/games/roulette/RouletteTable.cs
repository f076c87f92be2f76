using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Net;

namespace Salon.Client.Roulette;

/// What every roulette table has: a session, a balance, bets on a cloth, a wheel and its results.
public abstract partial class RouletteTable : Component
{
    /// Stands for a hand without bets.
    protected const string NoHand = "-----";

    int id;
    double keptTopUp;

    static RouletteTable() => Statics.OnReset(() => HashId = -1);

    /// Tells the table that started last. Only that one hears the house.
    public static int HashId { get; private set; } = -1;

    public NetworkManager networkManager = null!;
    public NetClient netServer = null!;

    public Label balanceLabel = null!;
    public Label totalBetLabel = null!;
    public Label winLabel = null!;
    public Label hid = null!;
    public Label? paidAmt;
    public Label playerIDLabel = null!;
    public Label previousResultsLabel = null!;

    public Node clearButton = null!;
    public Node doubleButton = null!;
    public Node rebetButton = null!;
    public Node RefreshButton = null!;
    public Button ButtonHistory = null!;
    public Button ButtonRules = null!;

    public AudioClip? clipSound;
    public AudioClip? SpinSounds;

    /// Holds the scene's pictures.
    public Node? otherScript;

    protected Purse Purse { get; } = new();

    protected TopUpOffer TopUps { get; private set; } = null!;

    protected RouletteResults results = null!;

    /// Room and scene of the table.
    public abstract string loadLevelLabel { get; }

    public double dBalance => Purse.Whole;

    public double getDBalance() => dBalance;

    /// A top-up waits to be taken; until then no bet moves.
    public bool isRefreshChips => TopUps.IsWaiting;

    /// The player is on the way out: nothing is sent or staked any more.
    public bool IsLeaving { get; private set; }

    protected bool IsLive => id == HashId && Scenes.Active.Name == loadLevelLabel;

    protected override void OnStart()
    {
        results = Find.ByType<RouletteResults>()!;
        networkManager = Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;
        netServer = networkManager.netServer;
        netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);
        id = ++HashId;

        placement = Find.ByTag("BetRegion")!;
        TopUps = new TopUpOffer(this, RefreshButton, otherScript?.Get<BingoAtlas>());
        StartSceneActions();
        StartAlerts();
        StartWindows();
        StartWheel();
        HideActions();
        rebetButton.Active = false;
        playerIDLabel.Rich = hid.Rich = false;
        playerIDLabel.Text = networkManager.userID;
        After(0.01, GetBalance);
    }

    protected override void OnDestroy() => reset();

    /// Stops hearing the house.
    public void reset() => netServer?.RemoveEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);

    void GetBalance() => HoldBalance(networkManager.dRealChips);

    protected void HoldBalance(double balance)
    {
        Purse.Hold(balance);
        ShowBalance();
    }

    protected void Credit(double chips)
    {
        Purse.Whole += chips;
        ShowBalance();
    }

    void ShowBalance() => balanceLabel.Text = Purse.Text;

    public void RefreshChips() => HoldBalance(Purse.Total + TopUps.Take());

    /// Not offered yet: the balance that comes with the next result will contain it.
    protected void KeepTopUp(double amount) => keptTopUp += amount;

    /// There will be no such result.
    protected void OfferKeptTopUp()
    {
        if (keptTopUp > 0)
            TopUps.Add(keptTopUp);
        keptTopUp = 0;
    }

    /// Takes over the balance that came with a result, and with it all top-ups before.
    protected void SettleBalance(double balance)
    {
        keptTopUp = 0;
        TopUps.Take();
        HoldBalance(balance);
    }

    /// Listens to the house. What comes is only noted here; the next frame acts on it.
    void OnGameMoveResponse(BaseEvent evt)
    {
        if (IsLive && !IsLeaving)
            Hear((string)evt.Params["cmd"], (NetObject)evt.Params["params"]);
    }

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
    }
}
