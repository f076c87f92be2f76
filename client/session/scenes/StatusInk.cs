using Salon.Engine;

namespace Salon.Client.Session;

/// Shows errors in the sign-in's status line in the error colour.
sealed class StatusInk : Component
{
    Color? usual;

    /// The session's texts for a step in progress end in two dots.
    public static bool IsUnderWay(string status) => status.EndsWith("..", StringComparison.Ordinal);

    protected override void OnLateFrame()
    {
        var label = Node.Get<Label>()!;
        usual ??= label.Color;
        label.Color = label.Text == "" || IsUnderWay(label.Text) ? usual.Value : Hall.ErrorInk;
    }
}
