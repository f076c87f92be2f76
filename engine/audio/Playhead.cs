/*
 * Reads a take from a fractional frame position. Read splits a request into runs that end where
 * the take ends, wraps or stops there, and lets Copy fetch each run, directly or interpolated.
 */
namespace Salon.Engine.Audio;

/// A position in a take that moves at any rate.
struct Playhead(AudioTake take, double position)
{
    double position = position;

    /// In frames.
    public readonly double Position => position;

    /// Copies the next frames, fewer at the end of the take. With an empty target it only advances.
    public int Read(Span<float> into, int frames, double rate, bool wraps)
    {
        int done = 0;
        while (done < frames)
        {
            if (position >= take.Frames)
            {
                if (!wraps)
                    break;
                // The remainder keeps the overshoot, so that a loop stays in time at fractional
                // rates.
                position %= take.Frames;
            }
            // Counts the output frames that still begin inside the take: 10 frames left at rate
            // 1.5 give 7, at offsets 0 to 9, and the position ends 0.5 past the end.
            int run = (int)Math.Min(frames - done, Math.Ceiling((take.Frames - position) / rate));
            if (!into.IsEmpty)
                Copy(into.Slice(2 * done, 2 * run), rate);
            position += run * rate;
            done += run;
        }
        return done;
    }

    readonly void Copy(Span<float> into, double rate)
    {
        if (rate == 1 && position == Math.Floor(position))
        {
            take.Samples.Slice(2 * (int)position, into.Length).CopyTo(into);
            return;
        }
        for (int i = 0; i < into.Length; i += 2)
        {
            double place = position + i / 2 * rate;
            int frame = (int)place;
            float fraction = (float)(place - frame);
            // Four stereo frames, from the one before the position to two after it. The padding
            // supplies them at both ends of the take.
            var around = take.Padded.AsSpan(2 * (AudioTake.Before + frame - 1), 8);
            into[i] = Between(around[0], around[2], around[4], around[6], fraction);
            into[i + 1] = Between(around[1], around[3], around[5], around[7], fraction);
        }
    }

    /// Cubic interpolation between b and c.
    static float Between(float a, float b, float c, float d, float fraction)
    {
        float slope = 0.5f * (c - a);
        float bend = a - 2.5f * b + 2 * c - 0.5f * d;
        float twist = 0.5f * (d - a) + 1.5f * (b - c);
        return ((twist * fraction + bend) * fraction + slope) * fraction + b;
    }
}
