using Salon.Engine;

namespace Salon.Client.GameKit;

public static class UnseenText
{
    /// What a table writes on, while the player sees the same thing told by furniture.
    public static Label AddUnseenText(this Node node) => node.Add<Label>(label => (label.Drawn, label.TakesPointer) = ("", false));
}
