using Salon.Net;

namespace Salon.App;

/// How the game was started.
sealed record StartOptions
{
    public const string Usage = """
        Usage: ./play [--room ID] [--server HOST --pin DIGEST]

          --room ID       signs in and sits down at that room, such as ERoulette
          --server HOST   an operator's game server; without one this machine's own house opens
          --pin DIGEST    SHA-256 of that server's certificate, 64 hexadecimal digits
        """;

    public string? Room { get; private init; }
    public string? Server { get; private init; }
    public string? Pin { get; private init; }

    /// None where they make no sense.
    public static StartOptions? Read(string[] arguments)
    {
        var options = new StartOptions();
        for (var i = 0; i < arguments.Length; i += 2)
        {
            if (i + 1 == arguments.Length)
                return null;
            var value = arguments[i + 1];
            switch (arguments[i])
            {
                case "--room":
                    options = options with { Room = value };
                    break;
                case "--server":
                    options = options with { Server = value };
                    break;
                case "--pin" when value.Length == ServerSettings.PinLength && value.All(char.IsAsciiHexDigit):
                    options = options with { Pin = value.ToLowerInvariant() };
                    break;
                default:
                    return null;
            }
        }
        return options.Server is null == options.Pin is null ? options : null;
    }
}
