using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// The wheel from its start to its stop, and the results that it has brought.
public abstract partial class RouletteTable
{
    internal const int ResultsInStrip = 15;

    static readonly AspectBand panelPlace = new(0.8f, (1.7f, 0.97f), (1.6f, 0.9f), (1.5f, 0.86f));

    readonly Queue<string> pr = new();

    public Node? wheelPanel;
    public Node ballPosition = null!;
    public WheelTurner innerWheel = null!;
    public WheelTurner baseWheel = null!;

    protected RouletteBall ballManager = null!;
    protected RouletteCamera? closeCamera;

    /// Result of the round as the house told it, for the history.
    protected string m_sBallPos = "";

    float aspect;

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
        if (wheelPanel is not null)
            wheelPanel.LocalPosition = new(panelPlace.At(aspect), -3.8f, 1.2f);
    }

    /// Starts ball and wheel. Where they stop is told next.
    public virtual void StartWheelRotation()
    {
        closeCamera?.LookAway();
        baseWheel.KeepRotating = false;
        PlaySpinSound();
        isWheelRotating = true;
        ballManager.OnBallAddVelocity();
        baseWheel.StartRotating();
        prevBetTotal = totalBet;
        bIsnewBet = false;
    }

    void PlaySpinSound()
    {
        if (Node.Get<AudioSource>() is not { } source)
            return;
        source.Clip = SpinSounds;
        source.Loop = true;
        source.Play();
    }

    /// Sends wheel and ball to a number. An error is raised where it is none.
    public void DestFinalWheelPosition(string result)
    {
        var number = int.Parse(result, NumberStyles.None, CultureInfo.InvariantCulture);
        ballManager.SetPosition(number);
        innerWheel.SetResult(number);
        m_sBallPos = result;
    }

    /// The same for what the house told. Without a number there is no going on.
    protected void StopAt(string result)
    {
        try
        {
            DestFinalWheelPosition(result);
        }
        catch (Exception error) when (error is FormatException or OverflowException or KeyNotFoundException)
        {
            Log.Warning($"\"{result}\" is no number of this wheel");
            checkNetWork1();
        }
    }

    /// Settles the round. The wheel calls it when it has stopped and shown its number.
    public abstract void CheckIfWheelHasStop();

    protected void SwitchCloseCameraOffLater() => After(CloseCameraSeconds, () => closeCamera?.SwitchOff());

    protected void ShowWin(double won)
    {
        var text = " You Won  : " + NumberText.Of(won);
        winLabel.Text = won > 0 ? $"<color=#11F02EFF>{text}</color>" : text;
        if (totalBet > 0)
            Sign.ShowWin(won);
        SoundWin(won, totalBet);
    }

    void ForgetWin()
    {
        winLabel.Text = "";
        Sign.ClearWin();
    }

    /// Adds the line that the results display has made last.
    protected void AddToStrip()
    {
        if (pr.Count == ResultsInStrip)
            pr.Dequeue();
        pr.Enqueue(results.previewsResult);
        previousResultsLabel.Text = string.Concat(pr);
        if (results.LastTablet is { } tablet)
            Strip.Add(tablet);
    }
}
