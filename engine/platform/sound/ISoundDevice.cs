namespace Salon.Platform;

/// Opening it and writing to it throw an IOException if there is no device, or if it has been lost.
interface ISoundDevice : IDisposable
{
    /// Takes interleaved samples. Blocks until there is room for them.
    void Write(ReadOnlySpan<float> samples);
}
