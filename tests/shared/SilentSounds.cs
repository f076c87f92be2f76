using Salon.Client.Art.Sounds;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Tests;

/// Replaces each sound of the house by silence, since making the real ones takes a while.
public static class SilentSounds
{
    public static void Register()
    {
        foreach (var sound in SoundMakers.All)
            Replace(sound.Path, () => new AudioClip(sound.Path, () => [new AudioTake([0], [0])]));
    }

    /// Replaces the sound even if it has been loaded before.
    public static void Replace(string path, Func<AudioClip> maker)
    {
        Resources.Unload<AudioClip>(path);
        Resources.Register(path, maker);
    }
}
