/*
 * Plays sounds through three sources that outlive a scene: one shared by short effects, one for
 * the intro and one for the music. Each is created at first use, and again if it has been
 * destroyed. The playing methods first ask MayPlay, and clips are loaded on demand and cached by
 * their MirelSound number. The lobby's loop can be handed to another source with AdoptLobbyLoop,
 * which stops the one kept here.
 */
using System.Globalization;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Mirel;

/// Plays the kit's sounds, the sign-in's intro and the lobby's music, unless the player has turned sound off.
public static class MirelAudio
{
    const string Folder = "ModernUI/Audio/";
    const string Lobby = Folder + "mirel_lobby";

    /// <summary>
    /// One slot for each MirelSound, whose values run from 0 to 8. A new member needs a longer
    /// array, or Clip throws for it.
    /// </summary>
    static readonly AudioClip?[] clips = new AudioClip?[9];
    static AudioSource? shared;
    static AudioSource? intro;
    static AudioSource? music;
    static Tween? fade;

    /// <summary>
    /// Drops the cached clips and sources on a reset, so that the next call loads and creates them
    /// anew.
    /// </summary>
    static MirelAudio() => Statics.OnReset(() =>
    {
        Array.Clear(clips);
        shared = intro = music = null;
        fade = null;
    });

    public static bool Muted => Preferences.GetInt("isMuted") == 1;

    public static string Path(MirelSound sound) => Folder + sound switch
    {
        MirelSound.Bell => "mirel_confirm",
        MirelSound.Error => "mirel_error",
        MirelSound.Reveal => "mirel_reveal",
        MirelSound.Intro => "mirel_intro",
        MirelSound.Settle => "mirel_settle",
        MirelSound.NoMoreBets => "mirel_nomorebets",
        MirelSound.Collect => "mirel_collect",
        MirelSound.Win => "mirel_win",
        _ => "mirel_click",
    };

    public static AudioClip? Clip(MirelSound sound)
    {
        // An undefined value falls back to slot 0, which is Click, and Path gives the click for it
        // too, so the cached clip is right in both cases. A clip that fails to load is not
        // remembered and is tried again next time.
        int i = Enum.IsDefined(sound) ? (int)sound : 0;
        return clips[i] ??= Resources.Load<AudioClip>(Path(sound));
    }

    /// An audio source that is kept across scenes.
    public static AudioSource NewSource(string name)
    {
        var node = new Node(name);
        node.KeepAcrossScenes();
        return node.Add<AudioSource>();
    }

    public static void Play(MirelSound sound, float volume)
    {
        if (!MayPlay(volume) || Clip(sound) is not { } clip)
            return;
        shared = shared.IfAlive() ?? NewSource("QelMirelAudio");
        shared.PlayOnce(clip, volume);
    }

    public static void Click(float volume) => Play(MirelSound.Click, volume);

    public static void Bell(float volume) => Play(MirelSound.Bell, volume);

    public static void Error(float volume) => Play(MirelSound.Error, volume);

    public static void Reveal(float volume) => Play(MirelSound.Reveal, volume);

    public static void Intro(float volume)
    {
        if (!MayPlay(volume) || Clip(MirelSound.Intro) is not { } clip)
            return;
        // The intro has a source to itself, so that StopIntro does not cut off other sounds.
        intro = intro.IfAlive() ?? NewSource("QelMirelIntro");
        intro.Clip = clip;
        intro.Volume = volume;
        intro.Play();
    }

    public static void StopIntro() => intro.IfAlive()?.Stop();

    /// The lobby's music, rising over 1.5 s.
    public static void Music(float volume)
    {
        // Music that is already playing goes on untouched, neither restarted nor set to the new
        // volume.
        if (!MayPlay(volume) || music.IfAlive() is { IsPlaying: true } || Resources.Load<AudioClip>(Lobby) is not { } clip)
            return;
        var source = music = music.IfAlive() ?? NewSource("QelMirelMusic");
        source.Clip = clip;
        source.Loop = true;
        // Silent before Play, so that the start is not heard at full volume before the fade
        // begins.
        source.Volume = 0;
        source.Play();
        // Two fades at once would both write the volume.
        fade?.Kill();
        fade = Tweens.To(source, () => source.Volume, now => source.Volume = now, volume, 1.5).RealTime();
    }

    public static void StopMusic()
    {
        // A fade left running would go on changing the volume of a stopped source and disturb the
        // next start.
        fade?.Kill();
        fade = null;
        music.IfAlive()?.Stop();
    }

    /// Lets the classic lobby's own music source play the loop on from where it is.
    public static void AdoptLobbyLoop(AudioSource? menuMusic, float volume)
    {
        if (!Game.Playing || menuMusic is null || Resources.Load<AudioClip>(Lobby) is not { } clip)
            return;
        // The menu already has the loop and nothing is playing here, so there is nothing to hand
        // over.
        if (menuMusic.Clip == clip && music.IfAlive() is not { IsPlaying: true })
            return;
        // Read before Stop, which would make it false.
        bool played = menuMusic.IsPlaying;
        menuMusic.Stop();
        menuMusic.Clip = clip;
        menuMusic.Loop = true;
        menuMusic.Volume = volume;
        // The position must be read before StopMusic ends the playing. If the loop is at 12.4 s,
        // the menu's source goes on from 12.4 s; if it is not playing, 0 means a start from the
        // beginning.
        double resume = music.IfAlive() is { IsPlaying: true } playing ? playing.Time : 0;
        StopMusic();
        // A source that was playing goes on in any case; a silent one starts only if it is set to
        // play when shown and sound is on.
        if (played || menuMusic.PlayWhenShown && !Muted)
        {
            menuMusic.Play();
            if (resume > 0 && resume < clip.Length)
                menuMusic.Time = resume;
        }
        string state = menuMusic.IsPlaying
            ? string.Create(CultureInfo.InvariantCulture, $" playing from {resume:0.0} s")
            : " ready (muted or SOUND off)";
        Log.Info("[Mirel] lobby music: " + clip.Name + state);
    }

    /// Adds a listener to a scene that has none.
    public static void EnsureListener(Node? host)
    {
        if (host is not null && Find.ByType<AudioListener>() is null)
            host.Add<AudioListener>();
    }

    /// The classic sound switch mutes the listener. This restores it once sound is on again.
    public static void RestoreListenerVolume()
    {
        // Only a volume of zero or less is lifted; a level such as 0.5 is left as it is.
        if (!Muted && AudioListener.Volume <= 0)
            AudioListener.Volume = 1;
    }

    static bool MayPlay(float volume) => Game.Playing && volume > 0 && !Muted;
}
