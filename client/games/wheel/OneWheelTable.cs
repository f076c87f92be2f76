using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// A table with one wheel, a spot for each of its fields and perhaps some for groups. This file covers how a result is read and shown.
public abstract partial class OneWheelTable : WheelTable
{
    public WheelSpin baseWheel = null!;

    /// The spot for each number.
    public WheelSpot[] betRegions = [];

    /// All spots by bet type.
    public ILookup<int, WheelSpot> dictBetRegions = null!;

    public WheelResults? results;

    /// Shown with a result: the lit field of the wheel, its lamps and, after a bonus, the rays behind it.
    public Node? highlightBG, LightAnimation, BonusLightAnimation;

    public WheelWinScreen? winScreen, bonusWinScreen;

    /// A number as the sign and the strip show it.
    public Func<int, Tablet> TabletOf = number => new($"{number}", SkiaSharp.SKColors.Black);

    WheelWinScreen? m_currentWinScreen;

    public abstract Board Board { get; }

    /// The values of the chips in the tray, in ascending order.
    public abstract int[] chipsAmount { get; }

    /// The values that have their own chip design on the board.
    protected virtual int[] ChipFaces => chipsAmount;

    /// The key in "MR" that holds the number.
    protected virtual string ResultKey => IsTimed ? "wheelresult" : "innerwheelresult";

    /// Whether the history names each result next to its picture.
    public virtual bool NamesResults => false;

    /// Whether a result whose field isn't a number is treated as a lost connection.
    protected virtual bool DistrustsGarbledResults => false;

    public virtual string getResultName(int no) => $"{no}";

    /// Returns whether the table knows this "bonus" from the house.
    protected virtual bool IsBonus(int bonus) => bonus < bonusStrings.Length;

    protected bool HasBonus(int bonus) => bonus > 0;

    protected bool IsNumber(int number) => number < baseWheel.childObjects.Length;

    protected override void OnStart()
    {
        base.OnStart();
        EndResult();
        if (IsTimed)
            pastResult();
        StartKit();
    }

    protected override WheelResult? Read(NetObject message)
    {
        var hand = TextOf(message, "handid") ?? WheelResult.NoHand;
        var bonus = WholeOf(message, "bonus") ?? 0;
        if (TellsFailure(message) || WholeOf(message, ResultKey) is not (>= 0 and var number)
            || !IsNumber(number) || bonus < 0 || !IsBonus(bonus))
            return null;
        var win = message.AmountInText("winamount");
        return new WheelResult([number], bonus, win, message.AmountInText("realchips"), hand)
        {
            BonusWin = BonusShare(win, bonus, (WholeOf(message, "bonusamount") ?? 0) + (WholeOf(message, "bonuscomboamount") ?? 0)),
            Stake = AmountOf(message, "totalbet"),
        };
    }

    /// Returns the part of the win that came from the bonus. The house sends it in whole chips; if that agrees with the
    /// multiplier, the exact amount is used.
    double BonusShare(double win, int bonus, int whole)
    {
        var share = Math.Round(win - win / TimesOf(bonus), 2);
        return (int)share == whole ? share : whole;
    }

    /// Returns what a bonus multiplies every win by.
    protected virtual int TimesOf(int bonus) => bonus + 1;

    protected virtual bool TellsFailure(NetObject message) =>
        IsTimed ? TextOf(message, "comment") is not (null or "0") : TextOf(message, "handid") is null or WheelResult.NoHand;

    protected override void Fail(NetObject message)
    {
        base.Fail(message);
        if (DistrustsGarbledResults && !TellsFailure(message) && message.ContainsKey(ResultKey) && WholeOf(message, ResultKey) is null)
            checkNetWork1();
    }

    protected override void Turn(WheelResult result)
    {
        baseWheel.NumberToStop = result.Number;
        baseWheel.StartRotating();
    }

    protected override void Settle(WheelResult result)
    {
        lastWin?.ShowResult(TabletOf(result.Number));
        UpdateHistoryBar(result.Number, result.Bonus);
        PlayResultAnimation(result);
        if (result.Number < betRegions.Length)
            blinkBetRegion(betRegions[result.Number].Light);
        Sound("ModernUI/Audio/mirel_settle");
        if (!result.HasHand)
            return;
        HistoryContent(result);
        SetWinAmount(result);
    }

    void PlayResultAnimation(WheelResult result)
    {
        highlightBG?.Active = true;
        LightAnimation?.Active = true;
        BonusLightAnimation?.Active = HasBonus(result.Bonus);
    }

    protected virtual void blinkBetRegion(SpotLight? light) => light?.Blink(0.3, 0.3);

    void stopBlinkResult()
    {
        foreach (var spot in betRegions)
            spot.Light?.StopBlinking();
    }

    /// Shows the player what the hand has won.
    protected virtual void SetWinAmount(WheelResult result)
    {
        var stake = StakeOf(result);
        lastWin?.ShowOutcome(result.Win, stake);
        SoundResult(result);
        if (result.Win <= 0)
            return;
        HideAlertBox();
        var hasBonus = HasBonus(result.Bonus);
        m_currentWinScreen = hasBonus ? bonusWinScreen : winScreen;
        m_currentWinScreen?.SetWinAmount(result.Win, stake, hasBonus ? BonusText(result.Bonus) : "");
        m_currentWinScreen?.TellOnPlate(result.BonusWin, getResultName(result.Number));
        m_currentWinScreen?.Play(true);
    }

    protected virtual void SoundResult(WheelResult result) => SoundWin(result.Win, Math.Max(1, StakeOf(result)));

    double StakeOf(WheelResult result) => result.Stake ?? prevBetTotal;

    protected override void HideWin() => m_currentWinScreen?.Play(false);

    protected override void EndResult()
    {
        base.EndResult();
        HideWin();
        results?.ClearBet();
        highlightBG?.Active = false;
        LightAnimation?.Active = false;
        BonusLightAnimation?.Active = false;
        stopBlinkResult();
    }
}
