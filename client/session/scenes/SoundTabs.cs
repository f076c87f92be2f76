using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// "Sound on" above "Sound off", with the current one in gold, the same in the lobby and at the tables. A click elsewhere or
/// Escape closes them.
sealed class SoundTabs : Component
{
    public const float Width = 176, Height = 2 * TabHeight + Gap;

    const float TabHeight = 38, Gap = 9, Everywhere = 8000;

    readonly List<Button> buttons = [];
    ButtonFace on = null!, off = null!;
    Node beside = null!;

    public Func<bool> IsMuted = null!, IsOpen = null!;
    public Action<bool> Mute = null!;
    public Action Shut = null!;

    /// The button that opens them.
    public Node Opener = null!;

    public static SoundTabs Add(Node panel)
    {
        var tabs = panel.Add<SoundTabs>();
        tabs.beside = Node.WithRect("BesideSound", panel);
        tabs.beside.Rect!.SizeDelta = new(Everywhere);
        tabs.beside.Add<HitArea>();
        tabs.on = tabs.AddTab("SoundOn", "Sound on", "volume_up", 0, mutes: false);
        tabs.off = tabs.AddTab("SoundOff", "Sound off", "volume_off", TabHeight + Gap, mutes: true);
        return tabs;
    }

    protected override void OnFrame()
    {
        var isMuted = IsMuted();
        on.Shining = isMuted ? 0 : 1;
        off.Shining = isMuted ? 1 : 0;
        // When closed they are hidden behind the rail, and Tab must skip them.
        foreach (var tab in buttons)
            tab.Navigation.Automatic = IsOpen();
        if (IsOpen() && (Input.WentDown(Key.Escape) || Input.WentDown(MouseButton.Left) && !IsOwn(HitTest.At(Input.Pointer))))
            Shut();
        // The click that closes them does nothing else.
        beside.Active = IsOpen();
    }

    bool IsOwn(Node? met) => met != beside && met?.GetInParents<SoundTabs>() == this || met?.GetInParents<Button>()?.Node == Opener;

    ButtonFace AddTab(string name, string word, string icon, float y, bool mutes)
    {
        var tab = SalonButton.Add(Node, name, word, icon, ButtonStyle.Tab);
        tab.Rect.At(0, y, Width, TabHeight);
        tab.Clicked.Wire(() => Mute(mutes));
        buttons.Add(tab);
        var face = tab.Node.GetInChildren<ButtonFace>()!;
        face.Shine = Art.ButtonState.Offer;
        return face;
    }
}
