/*
 * Checks the movement of the sound panel and how far a mute reaches. Positions are compared with
 * two transforms of LobbySfxManager: currentRectTransform marks the closed place and
 * updateRectTransform the open one. The second test runs two evenings on one folder, so the mute
 * set in the first has to come back from saved settings in the second. Plays finds the manager
 * anew at each call, as scenes change in between.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Tests.Session;

public class SoundTests
{
    static bool Plays => Find.ByType<LobbySfxManager>()!.maineMenuAudioSource.IsPlaying;

    [Fact]
    public void The_sound_panel_slides_out_and_can_turn_back_halfway()
    {
        using var evening = new Evening();
        evening.SignIn();
        var sound = Find.ByType<LobbySfxManager>()!;
        var panel = sound.panel.Rect!;
        sound.OpenAndClosedPanel();
        evening.Seconds(0.1);
        var underWay = panel.AnchoredPosition;
        Assert.NotEqual(sound.currentRectTransform.AnchoredPosition, underWay);
        sound.OpenAndClosedPanel();
        // Turning back must start from where the panel is; a jump to either end would show here,
        // before any time has passed.
        Assert.Equal(underWay, panel.AnchoredPosition);
        evening.Seconds(1);
        Assert.Equal(sound.currentRectTransform.AnchoredPosition, panel.AnchoredPosition);
        sound.OpenAndClosedPanel();
        evening.Seconds(1);
        Assert.Equal(sound.updateRectTransform.AnchoredPosition, panel.AnchoredPosition);
    }

    [Fact]
    public void Sound_switched_off_in_the_lobby_stays_off_everywhere()
    {
        using var folder = new TemporaryFolder();
        using (var evening = new Evening(folder: folder.Path))
        {
            evening.SignIn();
            Assert.True(Plays);
            evening.Click("SoundBg");
            evening.Seconds(1);
            evening.Click("SoundOff");
            Assert.Equal((false, 0f), (Plays, AudioListener.Volume));
            var tile = TestHost.PlaceOf("ROULETTE");
            evening.Click("SoundBg");
            // The place was taken beforehand, so this clicks the same point with the panel open,
            // and the panel must close.
            evening.Click(tile);
            Assert.False(Find.ByType<LobbySfxManager>()!.isOpened);
        }
        using (var evening = new Evening(folder: folder.Path))
        {
            Assert.Equal(0, AudioListener.Volume);
            evening.SignIn();
            Assert.False(Plays);
            evening.SitDown("ERoulette");
            evening.Seconds(1);
            Assert.True(Find.ByType<SfXManager>()!.isMuted);

            evening.Click("SoundArrow");
            evening.Seconds(1);
            evening.Click("SoundOn");
            evening.Seconds(1);
            Assert.Equal((1, false), (AudioListener.Volume, TestHost.Sees("SoundPanel")));

            evening.Session.LeaveRoom();
            evening.UntilScene("MainMenu");
            // Sound switched on at the table does not lift the lobby's own mute, which applies
            // again on return.
            Assert.Equal(0, AudioListener.Volume);
            evening.Click("SoundBg");
            evening.Seconds(1);
            evening.Click("SoundOn");
            Assert.Equal((true, 1f), (Plays, AudioListener.Volume));
        }
    }
}
