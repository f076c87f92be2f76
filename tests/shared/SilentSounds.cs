using Salon.Client.Art.Sounds;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Tests;

/// Silence under the name of each sound of the house: making the real ones takes a while.
public static class SilentSounds
{
    public static void Register()
    {
        foreach (var sound in SoundMakers.All)
            Replace(sound.Path, () => new AudioClip(sound.Path, () => [new AudioTake([0], [0])]));
    }

    /// Whatever has been loaded before.
    public static void Replace(string path, Func<AudioClip> maker)
    {
        Resources.Unload<AudioClip>(path);
        Resources.Register(path, maker);
    }
}
