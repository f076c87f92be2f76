using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// A small sound switch in the upper rail, laid over every table.
static class SoundScene
{
    const float KeyX = 831, KeyY = 13, KeySize = 30;
    const float TabWidth = 176, TabHeight = 38, PanelX = KeyX + KeySize / 2 - TabWidth / 2;

    public static void Build()
    {
        var canvas = Node.WithRect("SoundCanvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>().SortingOrder = 5;
        var sound = canvas.Add<SfXManager>();
        AddPanel(canvas, sound);
        AddKey(canvas, sound);
    }

    static void AddKey(Node canvas, SfXManager sound)
    {
        var key = HouseButton.Add(canvas, "SoundKey", "", "volume_up", ButtonMake.Small);
        key.Rect.At(KeyX, KeyY, KeySize, KeySize);
        key.Clicked.Wire(sound.OpenAndClosedPanel);
        sound.Btn = HouseButton.IconOf(key);
        sound.UnmuteSprite = sound.Btn.Sprite;
        sound.muteSprite = HouseButton.Icon("volume_off", ButtonMake.Small);
        var arrow = canvas.AddPainted("SoundArrow", HouseButton.Icon("expand_more", ButtonMake.Small));
        arrow.Rect.At(KeyX + KeySize / 2 - 7, KeyY + KeySize, 14, 14);
        arrow.Color = Words.CaptionInk;
        sound.baseImage = arrow.Node;
    }

    static void AddPanel(Node canvas, SfXManager sound)
    {
        sound.panelBg = Node.WithRect("SoundPanel", canvas);
        sound.panelBg.Rect!.At(PanelX, 98, TabWidth, 2 * TabHeight + 9);
        var panel = sound.panel = Node.WithRect("Tabs", sound.panelBg);
        panel.Rect!.Stretch();
        panel.LocalScale = default;
        sound.panelStartPos = sound.panelEndPos = sound.panelBg;

        var on = AddTab(panel, "SoundOn", "Sound on", "volume_up", 0);
        on.Clicked.Wire(sound.KeepAudioOn);
        on.Clicked.Wire(sound.SwapSprite);
        var off = AddTab(panel, "SoundOff", "Sound off", "volume_off", TabHeight + 9);
        off.Clicked.Wire(sound.KeepAudioOff);
        off.Clicked.Wire(sound.SwapSprite);
        sound.panelBg.Active = false;
    }

    static Button AddTab(Node panel, string name, string word, string icon, float y)
    {
        var tab = HouseButton.Add(panel, name, word, icon, ButtonMake.Tab);
        tab.Rect.At(0, y, TabWidth, TabHeight);
        return tab;
    }
}
