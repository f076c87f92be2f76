using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// A small sound switch in the upper rail, laid over every table.
static class SoundScene
{
    const float KeyX = 831, KeyY = 13, KeySize = 30;
    const float PanelX = KeyX + KeySize / 2 - SoundTabs.Width / 2;

    public static void Build()
    {
        var canvas = Node.WithRect("SoundCanvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>().SortingOrder = 5;
        var sound = canvas.Add<SfXManager>();
        var tabs = AddPanel(canvas, sound);
        tabs.Opener = AddKey(canvas, sound);
    }

    static Node AddKey(Node canvas, SfXManager sound)
    {
        var key = HouseButton.Add(canvas, "SoundKey", "", "volume_up", ButtonMake.Small);
        key.Rect.At(KeyX, KeyY, KeySize, KeySize);
        key.Clicked.Wire(sound.OpenAndClosedPanel);
        sound.Btn = HouseButton.IconOf(key);
        sound.UnmuteSprite = sound.Btn.Sprite;
        sound.muteSprite = HouseButton.Icon("volume_off", ButtonMake.Small);
        var arrow = key.Node.AddPainted("SoundArrow", HouseButton.Icon("expand_more", ButtonMake.Small));
        arrow.Rect.At(KeySize / 2 - 7, KeySize, 14, 14);
        arrow.TakesPointer = true;
        arrow.Color = Words.CaptionInk;
        sound.baseImage = arrow.Node;
        return key.Node;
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
