namespace Salon.Engine.Audio;

/// The game's sound output: a host with a sound card pulls the samples from here.
public static class Speakers
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(0.5);

    static volatile bool pulled;
    static TimeSpan unheard;
    static double owed;

    static Speakers() => Statics.OnReset(() =>
    {
        Mixer = NewMixer();
        pulled = false;
        unheard = patience;
        owed = 0;
    });

    public static Mixer Mixer { get; private set; } = NewMixer();

    /// Writes the next frames, interleaved. May be called on any thread.
    public static void Fill(Span<float> output)
    {
        pulled = true;
        Mixer.Fill(output);
    }

    /// If no sound card pulls samples, sounds still advance in real time, silently.
    internal static void PassTime(TimeSpan elapsed)
    {
        Mixer.Listening = AudioListener.Anywhere;
        Mixer.Volume = AudioListener.Volume;
        unheard = pulled ? TimeSpan.Zero : unheard + elapsed;
        pulled = false;
        if (unheard < patience)
            return;
        owed += elapsed.TotalSeconds * Mixer.Rate;
        var frames = (int)owed;
        owed -= frames;
        Mixer.Skip(frames);
    }

    static Mixer NewMixer() => new(work => Workers.Run(() => { work(); return true; }, _ => { }));
}
