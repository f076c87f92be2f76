using System.Text.RegularExpressions;

namespace Salon.GameServer;

/// The house's log: the console, or a file if there is no console. Many entries contain text from clients, so each is
/// kept to one line of limited length.
sealed partial class HouseLog : IDisposable
{
    const int LongestEntry = 4_000, LongestFile = 1 << 20;

    readonly string? file;
    readonly TimeProvider clock;
    readonly Lock gate = new();
    TextWriter? writer;

    public HouseLog(string? file, TimeProvider clock)
    {
        this.file = file;
        this.clock = clock;
        writer = file == null ? Console.Out : null;
    }

    public void Write(string entry)
    {
        var line = Unsafe().Replace(entry.Length > LongestEntry ? entry[..LongestEntry] + "..." : entry, Escape);
        lock (gate)
        {
            if (writer is null or StreamWriter { BaseStream.Length: > LongestFile })
                IfPossible(Renew);
            IfPossible(() => writer?.WriteLine($"{clock.GetLocalNow():yyyy-MM-dd HH:mm:ss} {line}"));
        }
    }

    public void Dispose()
    {
        lock (gate)
        {
            if (file != null)
                IfPossible(() => writer?.Dispose());
        }
    }

    /// Ignores a full disk, for example: the house must go on, so that players are told if a bet can't be booked.
    static void IfPossible(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    /// Opens the log file. One that has grown too long is first renamed, replacing the previous old one. If that fails, the log
    /// continues where it was.
    void Renew()
    {
        if (File.Exists(file) && new FileInfo(file).Length > LongestFile)
            File.Move(file, file + ".old", overwrite: true);
        var last = writer;
        writer = new StreamWriter(file!, append: true) { AutoFlush = true };
        last?.Dispose();
    }

    static string Escape(Match unsafeSign) => unsafeSign.Value == "\n" ? @"\n" : $"\\u{(int)unsafeSign.Value[0]:x4}";

    /// Matches line breaks, terminal control characters and invisible characters.
    [GeneratedRegex(@"[\p{Cc}\p{Cf}\p{Zl}\p{Zp}]")]
    private static partial Regex Unsafe();
}
