using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// The wheel from its start to its stop, and the results that it has brought.
public abstract partial class RouletteTable
{
    static readonly AspectBand panelPlace = new(0.8f, (1.7f, 0.97f), (1.6f, 0.9f), (1.5f, 0.86f));

    readonly HashSet<string> handslist = [];

    public Node? wheelPanel;
    public Node ballPosition = null!;
    public WheelTurner innerWheel = null!;
    public WheelTurner baseWheel = null!;

    protected RouletteBall ballManager = null!;
    protected RouletteCamera? closeCamera;

    /// Where the ball of this round goes. None, if the house's word of it was lost.
    protected int? m_sBallPos;

    float aspect;
    bool stripIsBehind;

    /// The number that the bets on the cloth have won or lost by, as long as it is on show.
    public int? WinningNumber { get; protected set; }

    /// The hand that was settled last, as long as its result is on show.
    protected string Hand { get; set => hid.Text = field = value; } = "";

    protected abstract double CloseCameraSeconds { get; }

    void StartWheel()
    {
        ballManager = ballPosition.GetInParents<RouletteBall>() ?? Find.ByType<RouletteBall>()!;
        closeCamera = Node.Get<RouletteCamera>();
    }

    protected void FitWheelToScreen()
    {
        if (aspect == Screen.Aspect)
            return;
        aspect = Screen.Aspect;
        SetWheelPosition();
    }

    public void SetWheelPosition() => wheelPanel?.LocalPosition = new(panelPlace.At(aspect), -3.8f, 1.2f);

    /// Starts ball and wheel. Where they stop is told next.
    public virtual void StartWheelRotation()
    {
        closeCamera?.LookAway();
        AppendPrevResult();
        if (Kind.Spin.MiddleRests)
            baseWheel.KeepRotating = false;
        PlaySpinSound();
        isWheelRotating = true;
        ballManager.OnBallAddVelocity();
        baseWheel.StartRotating();
        prevBetTotal = totalBet;
        bIsnewBet = false;
    }

    protected virtual void PlaySpinSound()
    {
        if (Node.Get<AudioSource>() is not { } source)
            return;
        source.Clip = SpinSounds;
        source.Loop = true;
        source.Play();
    }

    public virtual void DestFinalWheelPosition(int number)
    {
        ballManager.SetPosition(number);
        innerWheel.SetResult(number);
        results.PrepareCallOut(number);
        m_sBallPos = number;
    }

    /// None, if the wheel has no such pocket.
    protected int? NumberOf(string? result) =>
        int.TryParse(result, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && Kind.Cloth.Numbers.Contains(number)
            ? number
            : null;

    /// Sends wheel and ball to what the house told. Without a number there is no going on.
    protected void SpinTo(string result)
    {
        if (NumberOf(result) is not { } number)
        {
            Log.Warning($"\"{result}\" is no number of this wheel");
            checkNetWork1();
            return;
        }
        closeCamera?.SwitchOn();
        StartWheelRotation();
        DestFinalWheelPosition(number);
    }

    protected static bool IsNoHand(string hand) => hand is "" or "0";

    /// True once for each hand.
    protected bool IsNewHand(string hand) => handslist.Add(hand);

    /// A hand that is told a second time ends the session. "0", or none, is no hand.
    protected bool IsRepeatedHand(string hand)
    {
        if (IsNoHand(hand) || IsNewHand(hand))
            return false;
        ShowTweenLabel("Network Disconnected");
        checkNetWork1();
        return true;
    }

    /// Settles the round. The wheel calls it when it has stopped and shown its number.
    public abstract void CheckIfWheelHasStop();

    /// The camera turns to the pocket, and goes off soon after.
    protected virtual void EndCloseLook()
    {
        closeCamera?.SetCamPosition();
        StartRoutine(stopCloseCam());
    }

    IEnumerator<Wait> stopCloseCam()
    {
        yield return Wait.Seconds(CloseCameraSeconds);
        closeCamera?.SwitchOff();
    }

    /// staked: none if it isn't known.
    protected void ShowWin(double won, double? staked)
    {
        if (!Texts.AlwaysSaysWon)
            winLabel.ShowOutcome(won, staked);
        else if (staked != 0 || won > 0)
            winLabel.ShowWin(won);
        SoundWin(won, staked ?? 1);
    }

    protected void ForgetWin() => winLabel.ClearWin();

    /// The result that the display has shown last goes to the strip, now or when the player turns to the next round.
    protected void AppendPrevResultHere()
    {
        stripIsBehind = true;
        if (Kind.StripWaits)
            previousResultsLabel.FallBehind();
        else
            AppendPrevResult();
    }

    protected void AppendPrevResult()
    {
        if (stripIsBehind)
            AppendPrevPastResult();
        stripIsBehind = false;
    }

    protected void AppendPrevPastResult()
    {
        if (results.LastTablet is { } tablet)
            previousResultsLabel.Add(tablet);
    }
}
