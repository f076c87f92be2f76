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

    /// The values of the chips in the tray, in ascending order.
    public abstract int[] chipsAmount { get; }

    /// The values that have their own chip design on the board.
    protected virtual int[] ChipFaces => chipsAmount;

    protected virtual ResultFormat Format => IsTimed ? ResultFormat.Timed : ResultFormat.Plain;

    /// Whether the history names each result next to its picture.
    public virtual bool NamesResults => false;

    public virtual string getResultName(int no) => $"{no}";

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

    /// Whether the house keeps the chips that are just leaving the spot.
    public bool HasLost(WheelSpot spot) =>
        Shown is { } result ? !IsPaid(spot, result) : Turning is not null && BetStage == BetStage.Played;

    protected virtual bool IsPaid(WheelSpot spot, WheelResult result) => spot.Covers.Contains(result.Number);

    protected override WheelResult? Read(NetObject message) => Format.Read(message, baseWheel.childObjects.Length, bonusStrings.Length);

    protected override void Fail(NetObject message)
    {
        base.Fail(message);
        if (Format.IsGarbled(message))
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
