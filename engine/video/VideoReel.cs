using Salon.Engine.Audio;

namespace Salon.Engine;

/// Pictures and sound on their way from a decoder to the player. Its only clock is the sound that the mixer has asked
/// for, so the two cannot drift apart, and it stands still while paused or starved.
public sealed class VideoReel(int width, int height) : ISoundStream
{
    public const int Rate = 48_000, PicturesASecond = 30;

    const int MostPictures = 8, SoundFrames = 2 * Rate;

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

    /// For the game's frame: copies the picture that is due (RGBA, upper row first), if it is a new one.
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

    /// For the decoder, as are the next two: memory for the next picture.
    public byte[] Blank()
    {
        lock (gate)
            return spare.TryPop(out var picture) ? picture : new byte[width * height * 4];
    }

    /// Waits for room, which holds the decoder back.
    public void Add(byte[] picture)
    {
        lock (gate)
        {
            while (pictures.Count == MostPictures && !finished)
                Monitor.Wait(gate);
            pictures.Enqueue(picture);
            // No sound comes for these pictures, or it would have come by now.
            if (pictures.Count == MostPictures)
                soundlessUntil = (picturesPassed + MostPictures) * Rate / PicturesASecond;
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

    /// Nothing more will come. The first word counts.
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
