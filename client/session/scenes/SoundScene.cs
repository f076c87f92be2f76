/*
 * Builds a canvas of its own with a sound button and the two tabs it opens, both run by one
 * SfXManager. AddPanel comes first and returns the tabs, which then get the button as their
 * opener. The tabs ask the manager for its state and call it back to mute, unmute or shut.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// A small sound button in the upper rail, shown over every table.
static class SoundScene
{
    const float ButtonX = 831, ButtonY = 13, ButtonSize = 30;
    /// <summary>
    /// Centres the panel under the button: the button's centre is at 831 + 15 = 846, so the panel
    /// starts at 846 - 88 = 758.
    /// </summary>
    const float PanelX = ButtonX + ButtonSize / 2 - SoundTabs.Width / 2;

    public static void Build()
    {
        var canvas = Node.WithRect("SoundCanvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>().SortingOrder = 5;
        var sound = canvas.Add<SfXManager>();
        var tabs = AddPanel(canvas, sound);
        // Added after the panel, the button lies above the wide area that SoundTabs spreads around
        // its tabs, and can still be clicked while they are open.
        tabs.Opener = AddButton(canvas, sound);
    }

    static Node AddButton(Node canvas, SfXManager sound)
    {
        var button = SalonButton.Add(canvas, "SoundButton", "", "volume_up", ButtonStyle.Small);
        button.Rect.At(ButtonX, ButtonY, ButtonSize, ButtonSize);
        button.Clicked.Wire(sound.OpenAndClosedPanel);
        sound.Btn = SalonButton.IconOf(button);
        // The button was created with volume_up, so its first sprite is the one for sound on.
        sound.UnmuteSprite = sound.Btn.Sprite;
        sound.muteSprite = SalonButton.Icon("volume_off", ButtonStyle.Small);
        var arrow = button.Node.AddPainted("SoundArrow", SalonButton.Icon("expand_more", ButtonStyle.Small));
        arrow.Rect.At(ButtonSize / 2 - 7, ButtonSize, 14, 14);
        arrow.TakesPointer = true;
        arrow.Color = Words.CaptionInk;
        sound.baseImage = arrow.Node;
        return button.Node;
    }

    static SoundTabs AddPanel(Node canvas, SfXManager sound)
    {
        sound.panelBg = Node.WithRect("SoundPanel", canvas);
        sound.panelBg.Rect!.At(PanelX, 98, SoundTabs.Width, SoundTabs.Height);
        var panel = sound.panel = Node.WithRect("Tabs", sound.panelBg);
        panel.Rect!.Stretch();
        panel.LocalScale = default;
        sound.panelStartPos = sound.panelEndPos = sound.panelBg;

        var tabs = SoundTabs.Add(panel);
        tabs.IsMuted = () => sound.isMuted;
        tabs.IsOpen = () => sound.isOpened;
        tabs.Shut = sound.OpenAndClosedPanel;
        tabs.Mute = mutes =>
        {
            if (mutes)
                sound.KeepAudioOff();
            else
                sound.KeepAudioOn();
            sound.SwapSprite();
        };
        sound.panelBg.Active = false;
        return tabs;
    }
}
