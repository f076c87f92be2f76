namespace Salon.Client.Art.Sounds;

/// Places the parts of a sound in time, in the stereo field and in the room.
sealed class Stage(double seconds, bool loops = false)
{
    readonly Wave near = new((int)Math.Round((loops ? seconds : seconds + Room.Seconds) * Wave.Rate), loops);
    readonly float[] far = new float[(int)Math.Round(seconds * Wave.Rate)];

    /// at: seconds.
    /// side: from −1, left, to 1, right.
    /// room: the reverb's level, from 0 for none to 1 for as loud as the sound itself.
    public Stage Add(float[] sound, double at = 0, double gain = 1, double side = 0, double room = 0.15)
    {
        int start = (int)Math.Round(at * Wave.Rate);
        if (loops)
            start = (start % far.Length + far.Length) % far.Length;
        var (right, left) = Math.SinCos((side + 1) * Math.PI / 4);
        near.Add(sound, start, gain * left * Math.Sqrt(2), gain * right * Math.Sqrt(2));
        Samples.AddTo(sound, far, start, gain * room, loops);
        return this;
    }

    /// From here on the sound only fades, so others may play again.
    public Stage LastNote(double at)
    {
        near.LastNote = at;
        return this;
    }

    public Wave Hear()
    {
        Room.Answer(far, near);
        if (!loops)
            near.Trim();
        return near;
    }
}
