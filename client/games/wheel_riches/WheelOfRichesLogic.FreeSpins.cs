using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// The series of free spins. The house is asked for each one while the wheel is already turning.
public sealed partial class WheelOfRichesLogic
{
    const double PauseBeforeFreeSpin = 2;

    /// The free spin that the wheel is turning to or has stopped on.
    WheelResult? freeSpin;

    public WheelOfRichesFreeSpinsLogic FreeSpinsLogic = null!;
    public Node freeSpinsTitle = null!;
    public FreeSpinsCounter widgetFreeSpinsRemaining = null!;

    /// Whether free spins have been granted, but their number hasn't been shown yet.
    public bool bFreeSpins { get; private set; }

    /// Whether the series is running.
    public bool bfsWheel { get; private set; }

    public int freeSpinsRemaining { get; private set; }

    /// Called when the small wheel has shown how many there are.
    public void OnFreeSpinsStop(int spinsCount)
    {
        FreeSpinsLogic.ActivateFreeSpins(false, 0);
        FreeSpinsLogic.Node.Active = bFreeSpins = false;
        if (spinsCount <= 0)
        {
            SetWinAmount();
            return;
        }
        WriteRow(Turning!.Hand, Turning.Number, null);
        ShowSeries(true);
        widgetFreeSpinsRemaining.Show(freeSpinsRemaining);
        StartRoutine(FreeSpinsRotation());
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command == "MRFS")
            HandleFreeSpin(message);
        else
            base.Handle(command, message);
    }

    /// The balance sent with the next free spin includes the top-up.
    protected override void OnTopUp(NetObject message)
    {
        if (IsReady || freeSpinsRemaining == 0)
            base.OnTopUp(message);
    }

    /// A free spin's win is shown for its full time, though the next spin starts sooner.
    protected override void HideWin()
    {
        if (!bfsWheel)
            base.HideWin();
    }

    protected override void SoundResult(WheelResult result) => SoundWin(result.Win, prevBetTotal);

    /// If the small wheel doesn't have the count, it isn't turned.
    void OfferFreeSpins()
    {
        if (!FreeSpinsLogic.freeSpins.Has(freeSpinsRemaining))
        {
            OnFreeSpinsStop(freeSpinsRemaining);
            return;
        }
        FreeSpinsLogic.Node.Active = true;
        FreeSpinsLogic.ActivateFreeSpins(true, freeSpinsRemaining);
    }

    IEnumerator<Wait> FreeSpinsRotation()
    {
        yield return Wait.Seconds(PauseBeforeFreeSpin);
        if (IsLeaving)
            yield break;
        EndResult();
        baseWheel.AwaitsNumber = true;
        AwaitAnswer();
        sendFreeSpinsDetail();
        baseWheel.StartRotating();
    }

    void sendFreeSpinsDetail()
    {
        var asked = new NetObject();
        asked.PutBool("freespin", true);
        var all = new NetArray();
        all.AddNetObject(asked);
        var move = new NetObject();
        move.PutNetArray("MDOS", all);
        Send("MD", move);
    }

    void HandleFreeSpin(NetObject message)
    {
        if (!baseWheel.AwaitsNumber)
            return;
        if (message.WholeOf("freespinresult") is not (>= 0 and < RichesBoard.Pockets and var pocket))
        {
            checkNetWork1();
            return;
        }
        var remaining = CountOf(message, "remainingspins");
        var isRepeat = remaining == freeSpinsRemaining && pocket == freeSpin?.Number;
        if (isRepeat)
            return;
        var (win, balance) = (message.AmountInText("freespinwin"), message.AmountInText("realchips"));
        Answered();
        freeSpin = new WheelResult([pocket], 0, win, balance, Turning!.Hand) { Stake = 0 };
        arrivedBalance = balance;
        freeSpinsRemaining = remaining;
        widgetFreeSpinsRemaining.Show(freeSpinsRemaining);
        baseWheel.NumberToStop = pocket;
        baseWheel.AwaitsNumber = false;
    }

    void EndFreeSpin()
    {
        if (freeSpinsRemaining > 0)
        {
            TakeBalance(arrivedBalance);
            Settle(Turning!);
            After(Pace.Win, base.HideWin);
            StartRoutine(FreeSpinsRotation());
            return;
        }
        SetWinAmount();
        ShowSeries(false);
    }

    void ShowSeries(bool runs) => bfsWheel = freeSpinsTitle.Active = widgetFreeSpinsRemaining.Node.Active = runs;
}
