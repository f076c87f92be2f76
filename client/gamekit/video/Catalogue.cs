namespace Salon.Client.Video;

/// The catalogue of videos, as its JSON has it.
public sealed record Root(List<Game?>? games);

public sealed record Game(string? gameName, string? videoUrl);
