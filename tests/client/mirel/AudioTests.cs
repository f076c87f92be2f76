/*
 * Checks the sounds of the Mirel screens: which clip a sound plays, what muting prevents, and how
 * the lobby music starts and passes to another source. KitScene supplies the scene, its clock and
 * the log, and the music test puts a silent clip in place of the real one.
 */
using Salon.Client.Mirel;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Tests.Mirel;

public class AudioTests
{
    [Fact]
    public void Every_sound_has_a_clip_and_unknown_ones_play_a_click()
    {
        Assert.Equal("ModernUI/Audio/mirel_settle", MirelAudio.Path(MirelSound.Settle));
        Assert.Equal("ModernUI/Audio/mirel_confirm", MirelAudio.Path(MirelSound.Bell));
        // 9 stands for a value without a clip of its own, which falls back to the click.
        Assert.Equal("ModernUI/Audio/mirel_click", MirelAudio.Path((MirelSound)9));
    }

    [Fact]
    public void While_muted_no_sound_source_is_created()
    {
        using var scene = new KitScene();
        Preferences.Set("isMuted", 1);
        MirelAudio.Click(0.35f);
        MirelAudio.Intro(0.6f);
        MirelAudio.Music(0.5f);
        // The volume is set to 0 by hand, so that the first restore can be seen to leave it there
        // while muted and the second to raise it to 1.
        AudioListener.Volume = 0;
        MirelAudio.RestoreListenerVolume();
        Assert.Empty(Find.AllByType<AudioSource>(hidden: true));
        Assert.Equal(0, AudioListener.Volume);
        Preferences.Set("isMuted", 0);
        MirelAudio.RestoreListenerVolume();
        Assert.Equal(1, AudioListener.Volume);
    }

    [Fact]
    public void Music_fades_in_once_and_continues_in_the_lobby()
    {
        // A short clip replaces the real one, which takes a while to compose.
        var loop = new AudioClip(
            "mirel_lobby", () => [new AudioTake(new float[40 * AudioTake.Rate], new float[40 * AudioTake.Rate], loops: true)]);
        using var scene = new KitScene();
        // The replacement must be in place and prepared before Music asks for the clip. At 40
        // seconds it does not wrap around during the test, so playing times can be compared.
        SilentSounds.Replace("ModernUI/Audio/mirel_lobby", () => loop);
        MirelAudio.EnsureListener(scene.Root.Node);
        loop.Prepare();

        MirelAudio.Music(0.5f);
        var music = Find.ByName("QelMirelMusic")!.Get<AudioSource>()!;
        scene.Seconds(0.75);
        // After 0.75 seconds the volume is still on its way to 0.5.
        Assert.InRange(music.Volume, 0.2f, 0.45f);
        // A second call while the music plays changes nothing: the volume ends at the first 0.5,
        // not at 0.9.
        MirelAudio.Music(0.9f);
        scene.Seconds(2);
        Assert.Equal(0.5f, music.Volume);

        // PlayWhenShown is what lets the adopted source play. The source further down lacks it and
        // stays silent.
        var menu = new Node("Menu").Add<AudioSource>(source => source.PlayWhenShown = true);
        double heard = music.Time;
        MirelAudio.AdoptLobbyLoop(menu, 0.5f);
        Assert.False(music.IsPlaying);
        Assert.True(menu.IsPlaying && menu.Loop);
        // The new source goes on where the old one stopped, compared to one decimal, so the change
        // does not restart the tune.
        Assert.Equal(heard, menu.Time, 1);
        Assert.Contains(KitScene.Logged, line => line.StartsWith("[Mirel] lobby music: mirel_lobby playing from "));

        var silent = new Node("Silent").Add<AudioSource>();
        MirelAudio.AdoptLobbyLoop(silent, 0.5f);
        Assert.False(silent.IsPlaying);
        Assert.Contains("[Mirel] lobby music: mirel_lobby ready (muted or SOUND off)", KitScene.Logged);
    }
}
