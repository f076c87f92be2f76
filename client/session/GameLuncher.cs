using System.Text.Json;

namespace Salon.Client.Session;

/// The response to a game-launch request.
public sealed class GameLuncher
{
    public string gameUrl { get; set; } = "";

    public static GameLuncher CreateFromJSON(string jsonString) => JsonSerializer.Deserialize<GameLuncher>(jsonString) ?? new();
}
