namespace Salon.Engine.Audio;

/// Mixes all sounds. It has no sound card and no clock: it advances when frames are requested, on any thread.
/// Samples that have to be made first are made in the background.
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
    Glide musicUnderStream = new(1);

    /// If false, everything keeps playing, but silently.
    public bool Listening { get; set; } = true;

    public float Volume { get; set; } = 1;

    /// Whether the window has the focus. Without it, the sound is turned down.
    public bool Focused { get; set; } = true;

    /// Sound that is generated during playback, such as a video's. Music is silent meanwhile.
    public ISoundStream? Stream { get; set; }

    /// `delay` and `from` (the position in the clip) are in seconds. `replaces` is stopped when the new sound starts.
    /// If the clip can't start in time, nothing changes and `replaces` is returned.
    public Voice? Play(AudioClip clip, float volume = 1, float pan = 0, float rate = 1, bool loop = false,
        double delay = 0, double from = 0, Voice? replaces = null)
    {
        if (!clip.IsReady)
            background(clip.Prepare);
        lock (gate)
        {
            if ((from > 0 ? delay : crowd.Delay(clip, delay)) is not { } wait)
                return replaces;
            var (rateVariation, levelVariation) = clip.Behavior.Varies ? Vary() : (1, 1);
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

    /// Whether nothing is playing or about to.
    public bool IsSilent
    {
        get
        {
            lock (gate)
                return crowd.Voices.Count == 0 && Stream is null;
        }
    }

    /// Seconds until the last waiting sound starts, such as a win while a number is being called.
    public double SecondsUntilTurn
    {
        get
        {
            lock (gate)
            {
                var longest = 0.0;
                foreach (var voice in crowd.Voices)
                    if (voice.Clip.Behavior.WaitsItsTurn && voice.IsPlaying)
                        longest = Math.Max(longest, voice.StartsIn);
                return longest;
            }
        }
    }

    /// Writes the next frames, interleaved.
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

    /// Advances without producing sound, for a machine without a sound card.
    public void Skip(int frames)
    {
        lock (gate)
        {
            for (; frames > 0; frames -= SilentStepFrames)
                Step(default, Math.Min(SilentStepFrames, frames));
        }
    }

    void Step(Span<float> output, int frames)
    {
        float before = listener.Value * focus.Value;
        listener.To(Listening ? Volume : 0, 0.012);
        focus.To(Focused ? 1 : Unfocused, Focused ? 0.4 : 4);
        listener.Advance(frames);
        focus.Advance(frames);
        float after = listener.Value * focus.Value;
        if (before == 0 && after == 0)
            output = default;

        crowd.Begin(frames);
        float music = buses[AudioBus.Music] * musicUnderStream.Value;
        musicUnderStream.To(Stream is null ? 1 : 0, 0.3);
        musicUnderStream.Advance(frames);
        float loops = buses[AudioBus.Loops];
        buses.Advance(crowd.Voices, frames);
        foreach (var voice in crowd.Voices)
        {
            var bus = voice.Clip.Behavior.Bus;
            float busBefore = bus == AudioBus.Music ? music : bus == AudioBus.Loops ? loops : 1;
            voice.Step(output, scratch, frames, busBefore, buses[bus] * (bus == AudioBus.Music ? musicUnderStream.Value : 1));
        }
        crowd.RemoveEnded();
        Stream?.Mix(output, frames);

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
