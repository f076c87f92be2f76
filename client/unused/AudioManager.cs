using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.GameKit;

/// Plays one sound at a time. The first instance is kept for the whole run.
public sealed class AudioManager : Component
{
    public static AudioManager? instance;

    public AudioSource audioPlayer = null!;

    static AudioManager() => Statics.OnReset(() => instance = null);

    public void PlaySound(AudioClip clip)
    {
        audioPlayer.Clip = clip;
        audioPlayer.Play();
    }

    protected override void OnCreate()
    {
        if (instance.IfAlive() is not null)
        {
            Node.Destroy();
            return;
        }
        instance = this;
        audioPlayer = Node.GetOrAdd<AudioSource>();
        Node.KeepAcrossScenes();
    }
}
