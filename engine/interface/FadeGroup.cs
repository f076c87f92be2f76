namespace Salon.Engine;

/// Hides, fades and switches off everything below its node.
public sealed class FadeGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    /// Off: the pointer goes through all of it.
    public bool TakesPointer { get; set; } = true;
    /// Groups further up don't count.
    public bool IgnoresParents { get; set; }

    internal static bool Interacts(Node node) => All(node, group => group.Interactable);
    internal static bool Takes(Node node) => All(node, group => group.TakesPointer);

    static bool All(Node node, Func<FadeGroup, bool> allows)
    {
        for (var at = node; at is not null; at = at.Parent)
            if (at.Get<FadeGroup>() is { Enabled: true } group)
            {
                if (!allows(group))
                    return false;
                if (group.IgnoresParents)
                    return true;
            }
        return true;
    }
}
