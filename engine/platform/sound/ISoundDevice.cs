namespace Salon.Platform;

/// Both its opening and its writing throw an IOException where there is no device, or no longer.
interface ISoundDevice : IDisposable
{
    /// Samples for left and right by turns. Waits until there is room for them.
    void Write(ReadOnlySpan<float> samples);
}
