namespace Salon.Engine.Audio;

/// Plays one clip at a time; a new clip stops the old one.
public sealed class AudioSource : Component
{
    const float StageWidth = 1280;
    const float Spread = 0.35f;

    [NotCopied] Voice? voice;
    AudioClip? clip;
    bool loop;
    float volume = 1;
    float rate = 1;
    float pan;

    public AudioClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    /// If it is switched off during playback, the current pass still plays to its end.
    public bool Loop
    {
        get => loop;
        set
        {
            loop = value;
            if (voice is not null)
                voice.Loop = value;
        }
    }

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (voice is not null)
                voice.Volume = value;
        }
    }

    /// Speed and pitch; 1 is the original.
    public float Rate
    {
        get => rate;
        set
        {
            rate = value;
            if (voice is not null)
                voice.Rate = value;
        }
    }

    /// From −1 (left) to 1 (right).
    public float Pan
    {
        get => pan;
        set
        {
            pan = value;
            if (voice is not null)
                voice.Pan = value;
        }
    }

    /// Starts playing whenever its node is shown.
    public bool PlayWhenShown { get; set; }

    public bool IsPlaying => voice is { IsPlaying: true };

    /// The position in the clip, in seconds. Can be set during playback.
    public double Time
    {
        get => IsPlaying ? voice!.Time : 0;
        set
        {
            if (IsPlaying)
                Play(from: Math.Max(0, value));
        }
    }

    /// Starts from the beginning, even if it is already playing.
    public void Play() => Play(from: 0);

    public void Stop() => voice?.Stop();

    /// Plays a clip on top of the current one, at its original rate. It can't be stopped.
    public void PlayOnce(AudioClip clip, float volume = 1)
    {
        if (Running)
            Speakers.Mixer.Play(clip, volume * this.volume, pan);
    }

    /// Pans a sound to where it happens: x is the position on the stage, from 0 to 1280.
    public void PanTo(float x) => Pan = Spread * (2 * x / StageWidth - 1);

    protected override void OnEnable()
    {
        if (PlayWhenShown)
            Play();
    }

    protected override void OnDisable() => Stop();

    void Play(double from)
    {
        if (clip is not null && Running)
            voice = Speakers.Mixer.Play(clip, volume, pan, rate, loop, from: from, replaces: voice);
    }
}
