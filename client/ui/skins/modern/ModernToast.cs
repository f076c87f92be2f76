/*
 * Keeps one panel and reuses it: each message replaces the last, shows at full alpha and then
 * fades out.
 */
using Salon.Engine;

namespace Salon.Client.Skins;

/// One line at the bottom of the Modern lobby that fades by itself.
sealed class ModernToast
{
    const float MinWidth = 460;

    readonly Label label;
    readonly FadeGroup group;
    Tween? fade;

    public ModernToast(NodeRect canvas)
    {
        var panel = ModernTheme.Image("Toast", canvas, ModernTheme.Rounded(22), new(0.02f, 0.03f, 0.08f, 0.92f)).Rect;
        ModernTheme.Place(panel, new(0.5f, 0), new(0, 60), new(MinWidth, 48));
        ModernTheme.AddStroke(panel.Node, ModernTheme.Gold, 0.5f);
        label = ModernTheme.Label("Text", panel, "", ModernTheme.BodyBold, 18, ModernTheme.GoldLight, Anchor.MiddleCenter);
        group = panel.Node.Add<FadeGroup>(faded => faded.Alpha = 0);
    }

    public void ToFront() => group.Node.ToFront();

    public void Show(string message)
    {
        // Otherwise the previous message's fade would go on and dim the new one.
        fade?.Kill();
        (label.Text, group.Alpha) = (message, 1);
        // Measured after the text is set: 500 gives 548, while 300 keeps the minimum of 460.
        group.Rect.Width = Math.Max(MinWidth, label.PreferredWidth + 48);
        fade = group.FadeTo(0, 0.4).After(1.6);
    }
}
