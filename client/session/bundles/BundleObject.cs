namespace Salon.Client.Session.Bundles;

/// A template: its position in its parent, and its content.
public sealed record BundleObject(string Name, float X, float Y, float Width, float Height)
{
    public string? Picture { get; init; }

    public string? Text { get; init; }

    public BundleObject[] Children { get; init; } = [];
}
