using Salon.Net;

namespace Salon.GameServer;

/// The options that the house was started with.
sealed record HouseOptions
{
    public const string Usage = """
        Starts the local game server. Type "help" to see what you can tell it.

          --port NUMBER    another port than 9934
          --folder PATH    where it keeps its accounts and its certificate
          --frames         log every frame, without passwords
          --background     no console; ends by itself a minute after the last player has left
        """;

    public int Port { get; private init; } = ServerSettings.Port;
    public string Folder { get; private init; } = HouseFolder.Usual;
    public bool IsInBackground { get; private init; }
    public bool LogsFrames { get; private init; }

    public static HouseOptions Read(string[] arguments)
    {
        var options = new HouseOptions();
        for (var i = 0; i < arguments.Length; i++)
        {
            options = arguments[i] switch
            {
                "--port" when ushort.TryParse(arguments.ElementAtOrDefault(++i), out var port) =>
                    options with { Port = port },
                "--folder" when arguments.ElementAtOrDefault(++i) is { } folder => options with { Folder = folder },
                "--background" => options with { IsInBackground = true },
                "--frames" => options with { LogsFrames = true },
                _ => throw new HouseException(Usage),
            };
        }
        return options;
    }
}
