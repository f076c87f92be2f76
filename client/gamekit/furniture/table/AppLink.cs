using Salon.Engine;

namespace Salon.Client.GameKit;

/// Leads to where the game can be had for other machines.
public static class AppLink
{
    /// Empty unless the settings name such a place.
    public static string Address => (Environment.GetEnvironmentVariable("SALON_APP_ADDRESS") ?? Preferences.GetString("appAddress")).Trim();

    /// A small key with its upper left corner there; none without an address.
    public static Node? AddAppLink<TLink>(this TableFrame frame, float x, float y, Action clicked) where TLink : LinkTooltip, new()
    {
        if (Address == "")
            return null;
        var icon = HouseButton.Add(frame.Stage, "AppLink", "", "get_app", ButtonMake.Small);
        icon.Rect.At(x, y, 36, 34);
        icon.Clicked.Wire(clicked);
        var tip = frame.AddTip("AppLinkTip");
        tip.Text = "Get the app";
        icon.Node.Add<TLink>(link => (link.m_tooltip, link.parentCanvas) = (tip.Node, frame.Canvas));
        return icon.Node;
    }
}
