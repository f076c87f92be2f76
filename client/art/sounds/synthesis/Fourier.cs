/*
 * Transforms 32768 complex values in place, given as separate real and imaginary arrays of at
 * least that length. Transform first puts the values in bit-reversed order, then joins blocks of
 * 1, 2, 4 and so on until one block remains. Pair and PairMany do the same arithmetic, one value
 * or one vector at a time. The result is not scaled: a constant input of 1 gives 32768 in the
 * first element.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Salon.Client.Art.Sounds;

/// A fast Fourier transform of one size.
static class Fourier
{
    public const int Size = 32768;

    /// the rotations for a step of n pairs are at n to 2n
    static readonly float[] cos = new float[Size];
    static readonly float[] sin = new float[Size];

    static Fourier()
    {
        // For half = 4, entries 4 to 7 hold the angles 0, 45, 90 and 135 degrees, so all steps
        // share one table without overlap.
        for (int half = 1; half < Size; half *= 2)
            for (int k = 0; k < half; k++)
                (sin[half + k], cos[half + k]) = MathF.SinCos(MathF.PI * k / half);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Transform(float[] real, float[] imaginary)
    {
        Reorder(real, imaginary);
        for (int half = 1; half < Size; half *= 2)
            for (int start = 0; start < Size; start += 2 * half)
            {
                // Blocks narrower than a vector would make PairMany read into their other half.
                // From there on, half is a multiple of the vector's width, as both are powers of
                // two.
                if (half < Vector<float>.Count)
                    Pair(real, imaginary, start, half);
                else
                    PairMany(real, imaginary, start, half);
            }
    }

    static void Reorder(float[] real, float[] imaginary)
    {
        for (int i = 1, mirrored = 0; i < Size; i++)
        {
            int bit = Size >> 1;
            // Adds one to a counter whose bits are mirrored, so the carry runs from the top bit
            // down: 0, 16384, 8192, 24576.
            for (; (mirrored & bit) != 0; bit >>= 1)
                mirrored ^= bit;
            mirrored ^= bit;
            // Swaps each pair only once; without this test the second visit would undo the first.
            if (i < mirrored)
            {
                (real[i], real[mirrored]) = (real[mirrored], real[i]);
                (imaginary[i], imaginary[mirrored]) = (imaginary[mirrored], imaginary[i]);
            }
        }
    }

    static void Pair(float[] real, float[] imaginary, int start, int half)
    {
        for (int k = 0; k < half; k++)
        {
            int a = start + k;
            int b = a + half;
            float x = real[b] * cos[half + k] + imaginary[b] * sin[half + k];
            float y = imaginary[b] * cos[half + k] - real[b] * sin[half + k];
            (real[b], real[a]) = (real[a] - x, real[a] + x);
            (imaginary[b], imaginary[a]) = (imaginary[a] - y, imaginary[a] + y);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void PairMany(float[] real, float[] imaginary, int start, int half)
    {
        for (int k = 0; k < half; k += Vector<float>.Count)
        {
            int a = start + k;
            int b = a + half;
            var c = new Vector<float>(cos, half + k);
            var s = new Vector<float>(sin, half + k);
            var re = new Vector<float>(real, b);
            var im = new Vector<float>(imaginary, b);
            var x = re * c + im * s;
            var y = im * c - re * s;
            // Both halves are read before either is written, since the results overwrite the
            // inputs.
            var realBefore = new Vector<float>(real, a);
            var imaginaryBefore = new Vector<float>(imaginary, a);
            (realBefore - x).CopyTo(real, b);
            (imaginaryBefore - y).CopyTo(imaginary, b);
            (realBefore + x).CopyTo(real, a);
            (imaginaryBefore + y).CopyTo(imaginary, a);
        }
    }
}
