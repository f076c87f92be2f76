namespace Salon.Engine.Audio;

/// Sound that is made while it plays.
public interface ISoundStream
{
    /// On any thread: adds the next frames, left and right by turns. Without a target it only moves on.
    void Mix(Span<float> into, int frames);
}
