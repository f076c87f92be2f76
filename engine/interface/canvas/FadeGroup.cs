namespace Salon.Engine;

/// Fades, hides or disables everything below its node.
public sealed class FadeGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (Node is not null && !Scenes.IsBuilding)
                Control.Below(Node);
        }
    } = true;
    /// If false, the pointer goes through everything in the group.
    public bool TakesPointer { get; set { field = value; InterfaceLayout.Ask(); } } = true;

    internal override void EnabledChanged(bool on)
    {
        if (!Interactable)
            Control.Below(Node);
    }

    internal static bool Interacts(Node node)
    {
        for (var at = node; at is not null; at = at.Parent)
            if (at.Get<FadeGroup>() is { Enabled: true, Interactable: false })
                return false;
        return true;
    }
}
