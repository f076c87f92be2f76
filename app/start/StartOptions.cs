namespace Salon.App;

/// How the game was started.
sealed record StartOptions(string? Room)
{
    public const string Usage = """
        Usage: ./play [--room ID]

          --room ID       signs in and sits down at that room, such as ERoulette
        """;

    /// None where they make no sense.
    public static StartOptions? Read(string[] arguments) => arguments switch
    {
        [] => new(Room: null),
        ["--room", var room] => new(room),
        _ => null,
    };
}
