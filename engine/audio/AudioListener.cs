namespace Salon.Engine.Audio;

/// The player's ears. Without an enabled listener, sounds play silently.
public sealed class AudioListener : Component
{
    static int listening;

    static AudioListener() => Statics.OnReset(() => (listening, Volume) = (0, 1));

    /// The master volume, from 0 to 1.
    public static float Volume { get; set; } = 1;

    internal static bool Anywhere => listening > 0;

    protected override void OnEnable() => listening++;
    protected override void OnDisable() => listening--;
}
