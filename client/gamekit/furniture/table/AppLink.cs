using Salon.Engine;

namespace Salon.Client.GameKit;

/// Links to the download of the game for other devices.
public static class AppLink
{
    /// Empty unless the settings contain an address.
    public static string Address => (Environment.GetEnvironmentVariable("SALON_APP_ADDRESS") ?? Preferences.GetString("appAddress")).Trim();

    /// Adds a small button with its upper left corner at the given position. Returns null if there is no address.
    public static Node? AddAppLink<TLink>(this TableFrame frame, float x, float y, Action clicked) where TLink : LinkTooltip, new()
    {
        if (Address == "")
            return null;
        var icon = SalonButton.Add(frame.Stage, "AppLink", "", "get_app", ButtonStyle.Small);
        icon.Rect.At(x, y, 36, 34);
        icon.Clicked.Wire(clicked);
        var tip = frame.AddTip("AppLinkTip");
        tip.Text = "Get the app";
        icon.Node.Add<TLink>(link => (link.m_tooltip, link.parentCanvas) = (tip.Node, frame.Canvas));
        return icon.Node;
    }
}
