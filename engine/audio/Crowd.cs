namespace Salon.Engine.Audio;

/// All sounds that are playing, and the rules that keep them from becoming noise.
sealed class Crowd
{
    const int MaxOfOneClip = 3;
    const int MaxInAll = 24;
    const double Patience = 0.15;
    const double Breath = 0.3;

    readonly List<Voice> voices = new(2 * MaxInAll);

    public List<Voice> Voices => voices;

    /// Seconds until the clip may start, or null if that would be too late.
    public double? Delay(AudioClip clip, double asked)
    {
        double delay = asked;
        foreach (var voice in voices)
            if (voice.Clip == clip && voice.IsPlaying)
                delay = Math.Max(delay, clip.Behavior.Spacing - voice.Age);
        if (delay > asked + Patience)
            return null;
        return clip.Behavior.WaitsItsTurn ? Math.Max(delay, Silence()) : delay;
    }

    /// Starts the sounds that are due. If there are too many, the oldest is stopped.
    public void Begin(int frames)
    {
        for (int i = 0; i < voices.Count; i++)
            if (voices[i].IsDue(frames))
            {
                voices[i].TakeOver();
                MakeRoom(voices[i]);
            }
    }

    public void RemoveEnded() => voices.RemoveAll(static voice => voice.Ended);

    double Silence()
    {
        double silence = 0;
        foreach (var voice in voices)
            if (voice.Clip.Behavior.Bus == AudioBus.Voice && voice.IsPlaying && voice.SpeaksFor + Breath > 0)
                silence = Math.Max(silence, voice.SpeaksFor + Breath);
        return silence;
    }

    void MakeRoom(Voice next)
    {
        Voice? oldest = null;
        Voice? oldestAlike = null;
        int count = 0;
        int alike = 0;
        foreach (var voice in voices)
        {
            if (voice == next || !voice.IsPlaying || voice.StartsIn > 0)
                continue;
            count++;
            if (!voice.Loop && (oldest == null || voice.Age > oldest.Age))
                oldest = voice;
            if (voice.Clip == next.Clip)
            {
                alike++;
                if (oldestAlike == null || voice.Age > oldestAlike.Age)
                    oldestAlike = voice;
            }
        }
        if (alike >= MaxOfOneClip)
            oldestAlike!.Stop();
        else if (count >= MaxInAll)
            oldest?.Stop();
    }
}
