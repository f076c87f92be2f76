using System.Numerics;
using Salon.Client.Roulette;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

/// The flat wheel. Numbers and ball turn in opposite directions and slow down in four phases, until the ball meets its number.
public sealed class RotateCoroutine : SpiralStart
{
    const float stoppingDurationStart = 4, stoppingDurationMid = 2, LongestSpin = 19.5f;

    /// The cosine of the angle within which the wheel slows gently.
    const float Near = 0.7895f;

    static readonly Vector3 onTrack = new(1.3f, 1.3f, 1);

    public Node innerWheel = null!;

    /// Indexed by number: a mark on each field, and the lit field.
    public List<Node> allNumbers = [], allNumbersHighLight = [];

    /// Its parent is shown with the result.
    public Node HighLightBorder = null!;
    public Label HighLightText = null!;
    public Node innerWheelOverlay = null!;

    public RouletteTable gameLogicTimer = null!;
    public RouletteResults result = null!;

    public int numberToStop;

    /// Steps a second for each ring, but at most one a frame.
    public float speed = 100;

    /// Degrees a step.
    public float angleAxis = 15;

    float turned, borderTurned, elapsed;
    bool rotateBorder;

    public Signal<int> Stopped { get; } = new();

    /// Degrees that the ball and the number still have to move towards each other.
    public float Ahead
    {
        get
        {
            var place = allNumbers[numberToStop].LocalPosition;
            var ahead = (float.RadiansToDegrees(MathF.Atan2(place.X, place.Y)) - 2 * turned) % 360;
            return ahead < 0 ? ahead + 360 : ahead;
        }
    }

    protected override AudioSource? SpinSound => gameLogicTimer.Node.Get<AudioSource>();

    float Step => angleAxis * Math.Clamp(speed * Time.Delta, 0, 1);

    /// The angle between the ball and the number, the shorter way round.
    int Angle => (int)Math.Min(Ahead, 360 - Ahead);

    public void Reset()
    {
        StopRoutines();
        speed = 100;
        angleAxis = 15;
        turned = 0;
        Turn(0);
        Tweens.Kill(ballCircle);
        ballCircle.LocalScale = onTrack;
        rotateBorder = HighLightBorder.Parent!.Active = innerWheelOverlay.Active = false;
        allNumbersHighLight.ForEach(field => field.Active = false);
    }

    public override IEnumerator<Wait> Rotate()
    {
        for (elapsed = 0; elapsed <= stoppingDurationStart; elapsed += Time.Delta)
        {
            Turn(Step);
            Slow(stepBy: 1, speedBy: 20);
            yield return Wait.Frame;
        }
        StartRoutine(FinalRotation());
    }

    IEnumerator<Wait> FinalRotation()
    {
        for (var until = elapsed + stoppingDurationMid; elapsed <= until; elapsed += Time.Delta)
        {
            Turn(Step);
            Slow(stepBy: 0.75f, speedBy: 5);
            yield return Wait.Frame;
        }
        StartRoutine(ToBall());
    }

    IEnumerator<Wait> ToBall()
    {
        do
        {
            Turn(Step);
            Slow(stepBy: 0.75f, speedBy: 5);
            yield return Wait.Frame;
            elapsed += Time.Delta;
        }
        while (Angle is < 80 or > 100 && speed > 1);
        StartRoutine(ToBallSlow(Angle));
    }

    /// However slow the rings have become, they move fast enough to meet in time, and no step carries them past each other.
    IEnumerator<Wait> ToBallSlow(int angle)
    {
        SpinSound?.Loop = false;
        for (; ; elapsed += Time.Delta)
        {
            var left = Ahead / 2;
            var step = Math.Max(Step, left * Time.Delta / Math.Max(LongestSpin - elapsed, 1e-3f));
            Turn(Math.Min(step, left));
            if (step >= left - 0.01f)
                break;
            HearFrets(2 * left);
            var isNear = MathF.Cos(float.DegreesToRadians(Ahead)) > Near;
            var by = !isNear && speed > 4.5f ? angle > 85 ? 7 : 3 : isNear && speed is >= 1.5f and <= 4.5f ? 1.75f : 0;
            Slow(by, by);
            yield return Wait.Frame;
        }
        setResult();
        ShowHighLightAndResult();
    }

    void Slow(float stepBy, float speedBy)
    {
        angleAxis -= stepBy * Time.Delta;
        speed -= speedBy * Time.Delta;
        SpinSound?.Rate = Roulette.BallSounds.RollRate(speed / 100);
    }

    void Turn(float degrees)
    {
        turned = (turned + degrees) % 360;
        innerWheel.LocalRotation = Maths.Turn(turned, Vector3.UnitZ);
        ballCircle.LocalRotation = Maths.Turn(-turned, Vector3.UnitZ);
    }

    void HearFrets(float aheadBefore)
    {
        var pocket = 360f / allNumbers.Count;
        if (MathF.Round(aheadBefore / pocket) != MathF.Round(Ahead / pocket))
            Play("Table/fret");
    }

    void Play(string path)
    {
        if (Resources.Load<AudioClip>(path) is { } clip)
            SpinSound?.PlayOnce(clip);
    }

    void setResult() => HighLightText.Text = $"{numberToStop}";

    void ShowHighLightAndResult()
    {
        Play("ModernUI/Audio/mirel_settle");
        result.ShowNumber(numberToStop);
        Stopped.Invoke(numberToStop);
        rotateBorder = HighLightBorder.Parent!.Active = allNumbersHighLight[numberToStop].Active = innerWheelOverlay.Active = true;
        gameLogicTimer.CheckIfWheelHasStop();
    }

    protected override void OnFrame()
    {
        if (!rotateBorder)
            return;
        borderTurned = (borderTurned + 20 * Time.Delta) % 360;
        HighLightBorder.LocalRotation = Maths.Turn(borderTurned, Vector3.UnitZ);
    }
}
