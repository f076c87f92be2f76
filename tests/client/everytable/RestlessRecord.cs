using System.Globalization;
using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

/// Records what the restless player does, what client and house send, and what the table shows whenever that changes.
/// The same seed gives the same file, so comparing a file from before a change with one from after it shows the change's effect.
sealed class RestlessRecord : IDisposable
{
    const double SecondsBetweenLooks = 0.5;

    static readonly (string Name, Func<Drawn, string> Read)[] things =
    [
        ("balance", drawn => Text(drawn.Balance)),
        ("stake", drawn => Text(drawn.Stake)),
        ("hand", drawn => drawn.Hand),
        ("chips", drawn => string.Join(' ', drawn.Chips.Order().Select(Text))),
        ("sign", drawn => drawn.Sign),
        ("strip", drawn => string.Join(", ", drawn.Strip)),
        ("wins", drawn => string.Join(' ', drawn.Wins.Select(Text))),
        ("alert", drawn => drawn.Alert),
        ("buttons", _ => string.Join(' ', OfferedButtons())),
    ];

    readonly string[] shown = new string[things.Length];
    readonly Evening evening;
    readonly string room;
    readonly StreamWriter file;
    double nextLook;

    RestlessRecord(Evening evening, string room, string folder)
    {
        (this.evening, this.room) = (evening, room);
        file = new StreamWriter(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{room}.txt"));
        evening.House.Hears += frame => WriteMessage('>', frame);
        evening.House.Relay = frame => WriteMessage('<', frame);
        evening.BeforeFrame += Look;
    }

    /// Null unless SALON_RESTLESS_RECORD names a folder.
    public static RestlessRecord? Start(Evening evening, string room) =>
        Environment.GetEnvironmentVariable("SALON_RESTLESS_RECORD") is { } folder ? new(evening, room, folder) : null;

    public void Write(string line) => file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{evening.House.Seconds:0.00} {line}"));

    public void Dispose() => file.Dispose();

    string WriteMessage(char side, string frame)
    {
        if (!frame.Contains("HTBT") && !frame.Contains("\"ping\"") && !frame.Contains("\"pong\""))
            Write($"{side} {frame.TrimEnd()}");
        return frame;
    }

    void Look()
    {
        if (evening.House.Seconds < nextLook || Evening.Scene != room)
            return;
        nextLook = evening.House.Seconds + SecondsBetweenLooks;
        var drawn = evening.Drawn;
        foreach (var (i, thing) in things.Index())
        {
            var now = Read(thing.Read, drawn);
            if (now != shown[i])
                Write($"  {thing.Name}: {now}");
            shown[i] = now;
        }
    }

    /// Some tables don't have everything, and chips that are still moving can't be counted.
    static string Read(Func<Drawn, string> read, Drawn drawn)
    {
        try
        {
            return read(drawn);
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException)
        {
            return "?";
        }
    }

    /// Leaves out the hundreds of numbers on a board, which are buttons, too.
    static IEnumerable<string> OfferedButtons() =>
        Control.All.OfType<Button>().Where(button => button.CanInteract).Select(button => button.Name)
            .Where(name => char.IsLetter(name[0])).Distinct().Order(StringComparer.Ordinal);

    static string Text(double amount) => amount.ToString(CultureInfo.InvariantCulture);
}
