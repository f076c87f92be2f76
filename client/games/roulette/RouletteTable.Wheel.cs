using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// The wheel from start to stop, and its results.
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

    /// The number that the house has drawn, until the wheel starts for it.
    protected int? arrivedNumber;

    /// The number on which this round's ball stops. Null if the house's message was lost.
    protected int? m_sBallPos;

    /// The result of the player's bets, from its arrival until it is settled.
    protected HandResult? arrivedHand;

    float aspect;

    /// For how long the close-up stays on after the wheel has stopped. Null if it stays until the next spin.
    protected abstract double? CloseCameraSeconds { get; }

    void StartWheel()
    {
        ballManager = ballPosition.GetInParents<RouletteBall>() ?? Find.ByType<RouletteBall>()!;
        closeCamera = Node.Get<RouletteCamera>();
    }

    void FitWheelToScreen()
    {
        if (aspect == Screen.Aspect)
            return;
        aspect = Screen.Aspect;
        SetWheelPosition();
    }

    public void SetWheelPosition() => wheelPanel?.LocalPosition = new(panelPlace.At(aspect), -3.8f, 1.2f);

    /// Starts the ball and the wheel. DestFinalWheelPosition then sets where they stop.
    public virtual void StartWheelRotation()
    {
        closeCamera?.LookAway();
        LastResult.CompleteStrip();
        if (Kind.Spin.MiddleRests)
            baseWheel.KeepRotating = false;
        PlaySpinSound();
        Round = RouletteRound.Spinning;
        ballManager.OnBallAddVelocity();
        baseWheel.StartRotating();
        prevBetTotal = totalBet;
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

    /// Returns null if the wheel has no such pocket.
    protected int? NumberOf(string? text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && Kind.Cloth.Numbers.Contains(number)
            ? number
            : null;

    /// Reads the number that the house has drawn. The table can't go on without it.
    protected int? ReadNumber(string? text)
    {
        var number = NumberOf(text);
        if (number is null)
        {
            Log.Warning($"\"{text}\" is no number of this wheel");
            checkNetWork1();
        }
        return number;
    }

    /// Sends the wheel and the ball to the number that the house has drawn.
    protected virtual void SpinTo(int number)
    {
        StopRoutine(nameof(stopCloseCam));
        closeCamera?.SwitchOn();
        StartWheelRotation();
        DestFinalWheelPosition(number);
    }

    /// Returns true only the first time that it is called for a hand.
    protected bool IsNewHand(string hand) => handslist.Add(hand);

    /// Ends the session if the house sends a hand a second time.
    protected bool IsRepeatedHand(string hand)
    {
        if (!HandResult.IsNumber(hand) || IsNewHand(hand))
            return false;
        ShowTweenLabel("Network Disconnected");
        checkNetWork1();
        return true;
    }

    /// Settles the round. Called by the wheel when it has stopped and shown its number.
    public abstract void CheckIfWheelHasStop();

    /// Turns the camera to the pocket, and switches it off soon after.
    protected void EndCloseLook()
    {
        closeCamera?.SetCamPosition();
        if (CloseCameraSeconds is { } seconds)
            StartRoutine(stopCloseCam(seconds));
    }

    IEnumerator<Wait> stopCloseCam(double seconds)
    {
        yield return Wait.Seconds(seconds);
        closeCamera?.SwitchOff();
    }

    /// staked: null if it isn't known.
    protected void ShowWin(double won, double? staked)
    {
        winLabel.ShowOutcome(won, staked);
        SoundWin(won, staked ?? 1);
    }
}
