namespace Salon.Engine.Audio;

/// <summary>
/// Mixes all that sounds. It knows no sound card and no clock: whoever asks for frames moves it on, on any thread.
/// </summary>
/// <param name="background">Runs work on another thread: samples that must be made first.</param>
public sealed class Mixer(Action<Action> background)
{
    public const int Rate = AudioTake.Rate;

    const int StepFrames = 128;
    const int SilentStepFrames = 1024;
    const float Unfocused = 0.25f;

    readonly Lock gate = new();
    readonly Crowd crowd = new();
    readonly BusLevels buses = new();
    readonly Random chance = new(1);
    readonly float[] scratch = new float[2 * StepFrames];
    Glide listener = new(1);
    Glide focus = new(1);

    /// <summary>Whether anybody listens. What plays goes on unheard.</summary>
    public bool Listening { get; set; } = true;

    public double Volume { get; set; } = 1;

    /// <summary>Whether the player looks at the window. Sound steps back while not.</summary>
    public bool Focused { get; set; } = true;

    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="from">Seconds into the clip.</param>
    /// <param name="replaces">Leaves when this one begins.</param>
    /// <returns>The new voice, or the one that stays where one more would be too much.</returns>
    public Voice? Play(AudioClip clip, double volume = 1, double pan = 0, double rate = 1, bool loop = false,
        double delay = 0, double from = 0, Voice? replaces = null)
    {
        if (!clip.IsReady)
        {
            background(clip.Prepare);
        }
        lock (gate)
        {
            if ((from > 0 ? delay : crowd.Delay(clip, delay)) is not { } wait)
            {
                return replaces;
            }
            var (rateVariation, levelVariation) = clip.Manner.Varies ? Vary() : (1, 1);
            var voice = new Voice(clip, wait, from, replaces, rateVariation, levelVariation)
            {
                Volume = volume,
                Pan = pan,
                Rate = rate,
                Loop = loop,
            };
            crowd.Voices.Add(voice);
            return voice;
        }
    }

    /// <summary>Writes the next frames, left and right by turns.</summary>
    public void Fill(Span<float> output)
    {
        output.Clear();
        lock (gate)
        {
            while (output.Length > 1)
            {
                int frames = Math.Min(StepFrames, output.Length / 2);
                Step(output[..(2 * frames)], frames);
                output = output[(2 * frames)..];
            }
        }
    }

    /// <summary>Lets time pass without a sound, for a machine that has no sound card.</summary>
    public void Skip(int frames)
    {
        lock (gate)
        {
            for (; frames > 0; frames -= SilentStepFrames)
            {
                Step(default, Math.Min(SilentStepFrames, frames));
            }
        }
    }

    void Step(Span<float> output, int frames)
    {
        float before = listener.Value * focus.Value;
        listener.To(Listening ? (float)Volume : 0, 0.012);
        focus.To(Focused ? 1 : Unfocused, Focused ? 0.4 : 4);
        listener.Advance(frames);
        focus.Advance(frames);
        float after = listener.Value * focus.Value;
        if (before == 0 && after == 0)
        {
            output = default;
        }

        crowd.Begin(frames);
        float music = buses[AudioBus.Music];
        float loops = buses[AudioBus.Loops];
        buses.Advance(crowd.Voices, frames);
        foreach (var voice in crowd.Voices)
        {
            var bus = voice.Clip.Manner.Bus;
            float busBefore = bus == AudioBus.Music ? music : bus == AudioBus.Loops ? loops : 1;
            voice.Step(output, scratch, frames, busBefore, buses[bus]);
        }
        crowd.RemoveEnded();

        for (int i = 0; i < output.Length; i += 2)
        {
            float gain = before + (after - before) * i / output.Length;
            output[i] *= gain;
            output[i + 1] *= gain;
        }
    }

    (double Rate, double Level) Vary() =>
        (1 + 0.02 * (2 * chance.NextDouble() - 1), Math.Pow(10, 1.5 / 20 * (2 * chance.NextDouble() - 1)));
}
