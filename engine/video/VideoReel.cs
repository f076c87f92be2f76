using Salon.Engine.Audio;

namespace Salon.Engine;

/// Pictures and sound on their way from the decoder to the player. The only clock is the amount of sound that the mixer
/// has taken, so the two can't drift apart, and the clock stops while the video is paused or buffering.
public sealed class VideoReel(int width, int height) : ISoundStream
{
    public const int Rate = 48_000, PicturesASecond = 30;

    const int MaxPictures = 8, SoundFrames = 2 * Rate;

    readonly object gate = new();
    readonly Queue<byte[]> pictures = new();
    readonly Stack<byte[]> spare = new();
    readonly float[] sound = new float[2 * SoundFrames];
    byte[]? due;
    long played, soundWritten, soundlessUntil, picturesPassed;
    bool finished;

    public int Width => width;
    public int Height => height;
    public bool Paused { get; set; }
    public double Time => (double)played / Rate;
    public string? Trouble { get; private set; }

    public bool HasEnded
    {
        get
        {
            lock (gate)
                return finished && pictures.Count == 0 && played >= soundWritten;
        }
    }

    public void Mix(Span<float> into, int frames)
    {
        lock (gate)
        {
            var starved = Math.Max(soundWritten, soundlessUntil) < played + frames && !finished;
            if (Paused || starved || HasEnded)
                return;
            var samples = Math.Min(into.Length, 2 * (soundWritten - played));
            for (var i = 0; i < samples; i++)
                into[i] += sound[(2 * played + i) % sound.Length];
            played += frames;
            for (; pictures.Count > 0 && picturesPassed * Rate <= played * PicturesASecond; picturesPassed++)
                Replace(pictures.Dequeue());
            Monitor.PulseAll(gate);
        }
    }

    /// Called by the game each frame: copies the current picture (RGBA, top row first) if it is a new one.
    public bool TakePicture(Span<byte> into)
    {
        byte[]? picture;
        lock (gate)
            (picture, due) = (due, null);
        if (picture is null)
            return false;
        picture.CopyTo(into);
        lock (gate)
            spare.Push(picture);
        return true;
    }

    /// Called by the decoder, like the next two: returns memory for the next picture.
    public byte[] Blank()
    {
        lock (gate)
            return spare.TryPop(out var picture) ? picture : new byte[width * height * 4];
    }

    /// Waits until there is room, which slows the decoder down.
    public void Add(byte[] picture)
    {
        lock (gate)
        {
            while (pictures.Count == MaxPictures && !finished)
                Monitor.Wait(gate);
            pictures.Enqueue(picture);
            // These pictures have no sound, or it would have arrived by now.
            if (pictures.Count == MaxPictures)
                soundlessUntil = (picturesPassed + MaxPictures) * Rate / PicturesASecond;
        }
    }

    public void Add(ReadOnlySpan<float> samples)
    {
        lock (gate)
        {
            while (soundWritten + samples.Length / 2 - played > SoundFrames && !finished)
                Monitor.Wait(gate);
            for (var i = 0; i < samples.Length; i++)
                sound[(2 * soundWritten + i) % sound.Length] = samples[i];
            soundWritten += samples.Length / 2;
        }
    }

    /// Marks the end of the video. Only the first call counts.
    public void Finish(string? trouble = null)
    {
        lock (gate)
        {
            if (!finished)
                (finished, Trouble) = (true, trouble);
            Monitor.PulseAll(gate);
        }
    }

    void Replace(byte[] picture)
    {
        if (due is not null)
            spare.Push(due);
        due = picture;
    }
}
