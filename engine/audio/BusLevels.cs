/*
 * Keeps one decibel glide for music and one for loops. In each mixer step, Advance aims them at
 * the lowest ducking levels asked for by voices that are still speaking, or at 0, and the indexer
 * turns the levels into factors.
 */
namespace Salon.Engine.Audio;

/// Lowers music and loops while a voice is speaking.
sealed class BusLevels
{
    const double Fall = 0.06;

    Glide music;
    Glide loops;
    double rise = 0.7;

    public void Advance(List<Voice> voices, int frames)
    {
        float musicDown = 0;
        float loopsDown = 0;
        foreach (var voice in voices)
            if (voice.Clip.Behavior.Ducking is { } ducking && voice.IsPlaying && voice.Age >= 0 && voice.SpeaksFor > 0)
            {
                musicDown = Math.Min(musicDown, ducking.Music);
                loopsDown = Math.Min(loopsDown, ducking.Loops);
                rise = ducking.Rise;
            }
        // Going down takes Fall. Recovery takes the rise time of the last voice that ducked, kept
        // because none may be speaking by then.
        music.To(musicDown, musicDown < music.Value ? Fall : rise);
        loops.To(loopsDown, loopsDown < loops.Value ? Fall : rise);
        music.Advance(frames);
        loops.Advance(frames);
    }

    public float this[AudioBus bus] => bus switch
    {
        AudioBus.Music => Gain(music.Value),
        AudioBus.Loops => Gain(loops.Value),
        _ => 1,
    };

    static float Gain(float decibels) => decibels == 0 ? 1 : MathF.Pow(10, decibels / 20);
}
