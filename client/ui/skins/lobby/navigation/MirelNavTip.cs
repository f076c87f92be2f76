using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// A caption beside a button of the icon rail, while the pointer is over it.
public sealed class MirelNavTip : Component
{
    public string? Caption { get; set; }

    protected override void OnStart()
    {
        if (string.IsNullOrEmpty(Caption))
            return;
        var tip = MirelWidgets.Rect("Tip", Rect);
        MirelLobbyUi.Plate(tip, 4, MirelTheme.Surface3.WithAlpha(0.96f), 0.4f);
        var text = MirelLobbyUi.Caption("Text", tip, Caption, MirelTheme.BodyS, MirelTheme.TextSecondary);
        MirelWidgets.Place(tip, new(1, 0.5f), new(0, 0.5f), new(14, 0), new(MathF.Ceiling(text.PreferredWidth + 24), 32));
        tip.Node.Active = false;
        HoverRelay.Add(Node).Changed += over => tip.Node.Active = over;
    }
}
