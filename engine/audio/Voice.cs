/*
 * Plays one clip, from waiting to fading out. Crowd calls TakeOver in the step in which the voice
 * falls due; the mixer then calls Step, which picks a take through Start once the waiting time is
 * over, reads it with the playhead and adds it to the output. Gains run linearly from the values
 * at the end of one step to those of the next, so property changes don't click. Stop only sets a
 * flag: Step does the fade and then sets ended, after which Crowd removes the voice.
 */
namespace Salon.Engine.Audio;

/// A clip that is playing or about to. The game sets the properties, and the mixer reads them in its next step.
public sealed class Voice
{
    /// Fade-out of a stopped sound, in seconds: too short to notice, long enough not to click.
    const double Leaving = 0.012;
    const double LastPassFade = 0.25;
    const double TooLate = 0.15;
    const double VolumeStep = 0.016;
    /// <summary>
    /// Keeps the rate above zero, because Playhead.Read divides by it.
    /// </summary>
    const float Slowest = 0.01f;

    readonly double from;
    readonly double rateVariation;
    readonly float levelVariation;

    Voice? replaced;
    AudioTake? take;
    Playhead head;
    /// <summary>
    /// In frames, negative while waiting: a delay of 0.5 s starts at −24,000.
    /// </summary>
    long age;
    Glide presence = new(1);
    Glide left;
    Glide right;
    volatile bool stopped;
    volatile bool ended;

    internal Voice(AudioClip clip, double delay, double from, Voice? replaced, double rateVariation, double levelVariation)
    {
        Clip = clip;
        age = -(long)Math.Round(delay * AudioTake.Rate);
        this.from = from;
        this.replaced = replaced;
        this.rateVariation = rateVariation;
        this.levelVariation = (float)levelVariation;
    }

    public AudioClip Clip { get; }
    public float Volume { get; set; } = 1;
    public float Rate { get; set; } = 1;

    /// From −1 (left) to 1 (right).
    public float Pan { get; set; }

    /// If it is switched off, the current pass still plays to its end.
    public bool Loop { get; set; }

    public bool IsPlaying => !stopped && !ended;

    /// Seconds until it starts: it may have to wait until a voice has finished speaking.
    public double StartsIn => Math.Max(0, -(double)Interlocked.Read(ref age) / AudioTake.Rate);

    /// The position in the clip, in seconds.
    public double Time => take == null ? from : head.Position / AudioTake.Rate;

    internal double Age => (double)age / AudioTake.Rate;
    internal bool Ended => ended;
    /// <summary>
    /// Negative after the last note. Without a take the last note counts as 0, so a waiting voice
    /// gives its remaining delay.
    /// </summary>
    internal double SpeaksFor => (take?.LastNote ?? 0) - Age;

    public void Stop()
    {
        // A voice stopped while waiting never becomes due, so TakeOver won't stop the sound it was
        // to replace; that has to happen here.
        stopped = true;
        replaced?.Stop();
    }

    /// Whether it starts within the next frames. The sound that it replaces stops at that moment.
    internal bool IsDue(int frames) => !stopped && age <= 0 && age + frames > 0;

    internal void TakeOver()
    {
        replaced?.Stop();
        replaced = null;
    }

    internal void Step(Span<float> output, Span<float> scratch, int frames, float busBefore, float busAfter)
    {
        // The silent frames at the start of this step: at age −100, a step of 128 frames has 100
        // silent ones and 28 with sound.
        int waiting = (int)Math.Clamp(-age, 0, frames);
        bool untouched = age <= 0;
        age += frames;
        // Nothing has been heard yet, so there is nothing to fade out.
        if (stopped && (untouched || take == null))
        {
            ended = true;
            return;
        }
        // Without a ready take, Start is tried again in each step. Lateness is the age at the
        // first frame that could sound: 0 if the take is there on time.
        if (waiting == frames || (take == null && !Start(late: Age - (double)(frames - waiting) / AudioTake.Rate)))
            return;
        frames -= waiting;
        double rate = Math.Max(Slowest, Rate) * rateVariation;
        ComeAndGo(rate);

        float leftBefore = left.Value * presence.Value * busBefore;
        float rightBefore = right.Value * presence.Value * busBefore;
        Balance(VolumeStep);
        left.Advance(frames);
        right.Advance(frames);
        presence.Advance(frames);

        int read = head.Read(output.IsEmpty ? default : scratch, frames, rate, wraps: Loop || take!.Loops);
        if (!output.IsEmpty)
        {
            // The bus gain is part of the ramp, so ducking is smooth within a step too.
            float leftStep = (left.Value * presence.Value * busAfter - leftBefore) / frames;
            float rightStep = (right.Value * presence.Value * busAfter - rightBefore) / frames;
            Add(scratch[..(2 * read)], output[(2 * waiting)..], leftBefore, leftStep, rightBefore, rightStep);
        }
        // The target counts as well, since a fade-in also begins at 0.
        ended = read < frames || (presence.Value == 0 && presence.Target == 0);
    }

    bool Start(double late)
    {
        take = Clip.NextTake();
        if (take == null)
            return false;
        // These enter where they would be by now if they had started on time. Others play from
        // their starting position, or not at all if they are more than TooLate behind.
        bool joins = take.Loops || Clip.Behavior.KeepsTime;
        if (late > TooLate && !joins)
        {
            ended = true;
            return false;
        }
        double place = joins ? from + late : from;
        head = new Playhead(take, Math.Round(place * AudioTake.Rate));
        // Starting in the middle of the sound would click without a fade-in.
        if (place > 0)
        {
            presence = new Glide(0);
            presence.To(1, Math.Clamp(late, Leaving, LastPassFade));
        }
        // With no time to glide, Advance(0) jumps to the target. Otherwise the first step would
        // ramp up from 0 and soften the attack.
        Balance(seconds: 0);
        left.Advance(0);
        right.Advance(0);
        return true;
    }

    void ComeAndGo(double rate)
    {
        if (stopped)
        {
            presence.To(0, Leaving);
            return;
        }
        if (Loop || !take!.Loops)
        {
            presence.To(1, Leaving);
            return;
        }
        // A looping take wraps even when Loop is off, so only this fade ends it. Later steps
        // repeat the target, which leaves the fade's timing as it was.
        double passLeft = (take.Frames - head.Position) / rate / AudioTake.Rate;
        if (passLeft <= LastPassFade)
            presence.To(0, Math.Max(passLeft, Leaving));
    }

    void Balance(double seconds)
    {
        // Both sides together keep the same power: the centre gives 0.707 · √2 = 1 on each side,
        // and far right gives 0 and 1.414.
        var (toRight, toLeft) = Math.SinCos((Pan + 1) * Math.PI / 4);
        double level = Volume * levelVariation * Math.Sqrt(2);
        left.To((float)(toLeft * level), seconds);
        right.To((float)(toRight * level), seconds);
    }

    static void Add(ReadOnlySpan<float> sound, Span<float> output, float left, float leftStep, float right, float rightStep)
    {
        for (int i = 0; i < sound.Length; i += 2)
        {
            output[i] += sound[i] * left;
            output[i + 1] += sound[i + 1] * right;
            left += leftStep;
            right += rightStep;
        }
    }
}
