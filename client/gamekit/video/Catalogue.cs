namespace Salon.Client.Video;

/// The catalogue of videos, with the structure of its JSON.
public sealed record Root(List<Game?>? games);

public sealed record Game(string? gameName, string? videoUrl);
