namespace Salon.Engine.Audio;

/// Sound that is generated during playback.
public interface ISoundStream
{
    /// Called on any thread. Adds the next frames, interleaved; with an empty target it only skips them.
    void Mix(Span<float> into, int frames);
}
