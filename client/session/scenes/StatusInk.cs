using Salon.Engine;

namespace Salon.Client.Session;

/// Lets the sign-in's status line look like an error where it tells of one.
sealed class StatusInk : Component
{
    Color? usual;

    /// The session's words for a step end in two dots.
    public static bool IsUnderWay(string status) => status.EndsWith("..", StringComparison.Ordinal);

    protected override void OnLateFrame()
    {
        var label = Node.Get<Label>()!;
        usual ??= label.Color;
        label.Color = label.Text == "" || IsUnderWay(label.Text) ? usual.Value : Hall.ErrorInk;
    }
}
