using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// A round at the wheel of riches. If the wheel brings the bonus or free spins, the round continues, and its bets stay on the
/// board, until they have been played.
public sealed partial class WheelOfRichesLogic : WheelOfRichesGameManager
{
    /// The pocket shown, until it is added to the strip.
    int? unlisted;

    /// The number of paid rounds in the history.
    int count;

    /// True from the end of a round until Rebet is offered.
    bool isResultOnShow;

    public WheelOfRichesBonusLogic BonusLogic = null!;

    public override string loadLevelLabel => "WheelOfRiches";

    public override bool NamesResults => true;

    public bool bBonus { get; private set; }

    public string bonusValue { get; private set; } = "";

    /// The pocket that the wheel is turning to or has stopped on.
    public string? WoR_Result => (freeSpin ?? Turning ?? Shown)?.Number.ToString();

    public override string getResultName(int no) => no switch
    {
        RichesBoard.FreeSpins => $"Free Spins: {freeSpinsRemaining}",
        RichesBoard.Bonus => "Bonus: x" + bonusValue,
        _ => $"{no}",
    };

    /// While the wheel stands still between the parts of a round, a spot says nothing.
    public override bool RefusesAtSpot(bool isRemoval) => (!IsReady && !baseWheel.IsTurning) || base.RefusesAtSpot(isRemoval);

    public override void CheckIfWheelHasStop()
    {
        if (Turning is not { } round)
            return;
        var pocket = baseWheel.NumberToStop;
        HideAlertBox();
        if (round.HasHand)
            HandIdLabel.Text = round.Hand;
        if (bfsWheel)
            EndFreeSpin();
        else if (bFreeSpins)
            OfferFreeSpins();
        else if (bBonus)
            OfferBonus();
        else
            SetWinAmount();
        unlisted = pocket;
        highlightBG?.Active = true;
        lastWin?.ShowResult(TabletOf(pocket));
    }

    /// Ends the round.
    public void SetWinAmount()
    {
        base.CheckIfWheelHasStop();
        IsReady = isResultOnShow = true;
        BonusLogic.Node.Active = bBonus = false;
        bonusValue = "";
    }

    protected override void OnStart()
    {
        base.OnStart();
        Alerts.IsSilenced = () => isResultOnShow;
        Alerts.Refusing += HideWin;
    }

    protected override WheelResult? Read(NetObject message)
    {
        var hand = message.HandOf();
        var isRefused = hand == WheelResult.NoHand && message.TextOf("comment") is not (null or "" or "0");
        if (isRefused || message.WholeOf("wheelresult") is not (>= 0 and < RichesBoard.Pockets and var pocket))
            return null;
        var (win, balance) = (message.AmountInText("winamount"), message.AmountInText("realchips"));
        var hasFreeSpins = message.GetBool("freespin");
        if (pocket == RichesBoard.FreeSpins && !message.ContainsKey("freespin"))
            throw new FormatException("Nobody knows whether there are free spins.");
        freeSpinsRemaining = hasFreeSpins ? CountOf(message, "freespincount") : 0;
        bFreeSpins = hasFreeSpins;
        bBonus = !bFreeSpins && message.GetBool("bonus");
        bonusValue = bBonus ? message.TextOf("bonusvalue") ?? "" : "";
        return new WheelResult([pocket], 0, win, balance, hand);
    }

    static int CountOf(NetObject message, string key) =>
        message.GetClass(key) is int count and >= 0 ? count : throw new FormatException($"{key} is no count.");

    protected override void Turn(WheelResult result)
    {
        freeSpin = null;
        IsReady = !bFreeSpins && !bBonus;
        base.Turn(result);
    }

    /// The bonus pays for every chip.
    protected override bool IsPaid(WheelSpot spot, WheelResult result) =>
        result.Number == RichesBoard.Bonus ? result.Win > 0 : base.IsPaid(spot, freeSpin ?? result);

    protected override void Fail(NetObject message)
    {
        base.Fail(message);
        if (message.HandOf() != WheelResult.NoHand)
            checkNetWork1();
    }

    /// A series ends with its last spin, not with the hand that granted it.
    protected override void Settle(WheelResult result)
    {
        var last = freeSpin ?? result;
        ShowChips(true);
        if (last.Number < betRegions.Length)
            betRegions[last.Number].Light?.Blink(double.MaxValue, 0);
        if (!result.HasHand)
            return;
        WriteRow(freeSpin is null ? result.Hand : null, last.Number, last.Win);
        SetWinAmount(last);
    }

    /// The chips stay as long as the win is shown.
    protected override void ActivateRebet()
    {
        isResultOnShow = false;
        ShowChips(false);
        base.ActivateRebet();
    }

    protected override bool PayAgain()
    {
        HandIdLabel.Text = "";
        return base.PayAgain();
    }

    protected override void EndResult()
    {
        AppendPrevResult();
        base.EndResult();
    }

    void OfferBonus()
    {
        BonusLogic.Node.Active = true;
        BonusLogic.SetBonusValue(bonusValue);
        BonusLogic.ActivateBonus(true);
    }

    void AppendPrevResult()
    {
        if (unlisted is not { } pocket)
            return;
        unlisted = null;
        m_prevResults?.Add(TabletOf(pocket));
    }

    /// A free spin has no hand and no stake; the hand that grants free spins has no win of its own.
    void WriteRow(string? hand, int pocket, double? won)
    {
        RowCell number = "", stake = "-";
        if (hand is not null)
            (number, stake) = ($"{++count}", prevBetTotal);
        var name = pocket < RichesBoard.Numbers ? "" : getResultName(pocket);
        RowCell win = won is { } amount ? amount : "-";
        history.Add(number, hand ?? "", TabletOf(pocket), name, stake, win);
    }
}
