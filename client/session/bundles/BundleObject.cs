namespace Salon.Client.Session.Bundles;

/// A template: its place in its parent, and what it shows.
public sealed record BundleObject(string Name, float X, float Y, float Width, float Height)
{
    public string? Picture { get; init; }

    public string? Text { get; init; }

    public BundleObject[] Children { get; init; } = [];
}
