/*
 * Blurs a square picture around its centre, as if it were spinning. SmearPixels first unrolls the
 * picture into a table of rings by angles, where SmearRing averages each ring along its length.
 * Read then looks up each pixel of the result in that table by its radius and angle. Rings and
 * rows are worked on in parallel, which needs no locks because each task writes only to its own
 * span.
 */
using Salon.Client.Art;

namespace Salon.Client.Mirel;

/// Blurs a rotating picture along its direction of motion.
static class BadgeBlur
{
    /// <summary>
    /// Must be a power of two, because Wrapped uses a bit mask for the remainder.
    /// </summary>
    const int Angles = 1024;

    /// Blur width on either side. In total two red and two black pockets, so that no single pocket is visible.
    const int Reach = 55;

    /// <summary>
    /// The work is handed over as a function, so nothing is blurred until the pixels are asked for.
    /// </summary>
    public static Painting Smear(Painting sharp) => sharp with { Paint = new(() => SmearPixels(sharp)) };

    static byte[] SmearPixels(Painting sharp)
    {
        // The width stands for both sides, so the picture must be square.
        int side = sharp.Width;
        int rings = side / 2;
        // Four channels for each angle of each ring: a side of 512 gives 256 rings and 1,048,576
        // floats.
        var smeared = new float[rings * Angles * 4];
        Parallel.For(0, rings, ring => SmearRing(sharp, ring, smeared.AsSpan(ring * Angles * 4, Angles * 4)));

        var pixels = new byte[sharp.Pixels.Length];
        Parallel.For(0, side, y =>
        {
            // The half moves to the pixel's centre, so with a side of 512 the offsets run evenly
            // from -255.5 to 255.5.
            for (int x = 0; x < side; x++)
                Read(smeared, rings, x + 0.5f - side / 2f, y + 0.5f - side / 2f, pixels.AsSpan((y * side + x) * 4, 4));
        });
        return pixels;
    }

    /// A moving average around the ring.
    static void SmearRing(Painting sharp, int ring, Span<float> result)
    {
        var turn = new byte[Angles * 4];
        for (int i = 0; i < Angles; i++)
        {
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * i / Angles);
            // The ring stays below half the side, so the sample lies inside the picture: with a
            // side of 512, ring 255 reaches column 511 at most.
            int x = (int)(sharp.Width / 2f + ring * cos);
            int y = (int)(sharp.Height / 2f + ring * sin);
            sharp.Pixels.AsSpan((y * sharp.Width + x) * 4, 4).CopyTo(turn.AsSpan(i * 4));
        }
        for (int channel = 0; channel < 4; channel++)
        {
            int sum = 0;
            // The first window is centred on angle 0 and takes in 111 samples, about 39 degrees.
            for (int i = -Reach; i <= Reach; i++)
                sum += turn[Wrapped(i) + channel];
            for (int i = 0; i < Angles; i++)
            {
                result[i * 4 + channel] = sum / (2f * Reach + 1);
                // Moves the window on by one angle, adding the sample that enters and taking off
                // the one that leaves, so an angle costs two reads and not 111. The sum is a whole
                // number, so no rounding error builds up.
                sum += turn[Wrapped(i + Reach + 1) + channel] - turn[Wrapped(i - Reach) + channel];
            }
        }
    }

    /// <summary>
    /// The mask also wraps negative angles: -1 becomes 1023, at offset 4092, and 1024 becomes 0.
    /// </summary>
    static int Wrapped(int angle) => (angle & (Angles - 1)) * 4;

    static void Read(float[] smeared, int rings, float x, float y, Span<byte> pixel)
    {
        float radius = MathF.Sqrt(x * x + y * y);
        int ring = (int)radius;
        // The blend below also reads the next ring, which the last one lacks. Pixels this far out,
        // corners included, keep their zero bytes.
        if (ring >= rings - 1)
            return;
        float outer = radius - ring;
        // Atan2 gives -512 to 512 steps, which Wrapped brings into range.
        int angle = Wrapped((int)MathF.Round(MathF.Atan2(y, x) * (Angles / (2 * MathF.PI))));
        int at = ring * Angles * 4 + angle;
        for (int channel = 0; channel < 4; channel++)
        {
            float inside = smeared[at + channel];
            float outside = smeared[at + Angles * 4 + channel];
            // Blends between the two nearest rings, and the half rounds to nearest. With 100
            // inside, 110 outside and a quarter of the way, 102.5 becomes 103.
            pixel[channel] = (byte)(inside + (outside - inside) * outer + 0.5f);
        }
    }
}
