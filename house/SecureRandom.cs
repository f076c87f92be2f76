/*
 * Replaces the algorithm of Random with the operating system's cryptographic generator. The
 * integer methods all end in NextInt64(minValue, maxValue), which scales the 64 bits that Bits
 * draws; Sample uses the same bits for fractions. No state is kept between calls.
 */
using System.Security.Cryptography;

namespace Salon.GameServer;

/// Random numbers that can't be predicted.
public sealed class SecureRandom : Random
{
    public override int Next() => Next(0, int.MaxValue);

    public override int Next(int maxValue) => Next(0, maxValue);

    public override int Next(int minValue, int maxValue) => (int)NextInt64(minValue, maxValue);

    public override long NextInt64() => NextInt64(0, long.MaxValue);

    public override long NextInt64(long maxValue) => NextInt64(0, maxValue);

    public override long NextInt64(long minValue, long maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minValue, maxValue);
        // The product's upper 64 bits lie between 0 and the range minus one. With a range of 6,
        // Bits() of 2^63 gives 3. Equal bounds give minValue.
        return minValue + (long)(((UInt128)Bits() * (ulong)(maxValue - minValue)) >> 64);
    }

    public override void NextBytes(byte[] buffer) => RandomNumberGenerator.Fill(buffer);

    public override void NextBytes(Span<byte> buffer) => RandomNumberGenerator.Fill(buffer);

    /// <summary>
    /// Keeps 53 bits, as many as a double holds exactly, so the result stays below 1.
    /// </summary>
    protected override double Sample() => (Bits() >> 11) / (double)(1L << 53);

    static ulong Bits()
    {
        Span<byte> bytes = stackalloc byte[sizeof(ulong)];
        RandomNumberGenerator.Fill(bytes);
        return BitConverter.ToUInt64(bytes);
    }
}
