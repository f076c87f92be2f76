namespace Salon.App;

/// How the game was started.
sealed record StartOptions(string? Room)
{
    public static string Usage => new StreamReader(typeof(StartOptions).Assembly.GetManifestResourceStream("usage.txt")!).ReadToEnd().TrimEnd();

    /// None where they make no sense.
    public static StartOptions? Read(string[] arguments) => arguments switch
    {
        [] => new(Room: null),
        ["--room", var room] => new(room),
        _ => null,
    };
}
