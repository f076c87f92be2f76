using System.Text.RegularExpressions;

namespace Salon.GameServer;

/// The house's log: the console, or a file where there is none. Clients have a say in many entries, so each is one line and
/// no longer than it needs to be.
sealed partial class HouseLog : IDisposable
{
    const int LongestEntry = 4_000, LongestFile = 1 << 20;

    readonly string? file;
    readonly TimeProvider clock;
    readonly Lock gate = new();
    TextWriter writer;

    public HouseLog(string? file, TimeProvider clock)
    {
        this.file = file;
        this.clock = clock;
        writer = file == null ? Console.Out : Open(file);
    }

    public void Write(string entry)
    {
        var line = Unsafe().Replace(entry.Length > LongestEntry ? entry[..LongestEntry] + "..." : entry, Escape);
        WhileThereIsRoom(() =>
        {
            if (writer is StreamWriter { BaseStream.Length: > LongestFile })
            {
                using (writer)
                    writer = Open(file!);
            }
            writer.WriteLine($"{clock.GetLocalNow():yyyy-MM-dd HH:mm:ss} {line}");
        });
    }

    public void Dispose()
    {
        if (file != null)
            WhileThereIsRoom(writer.Dispose);
    }

    /// With a full disk the house goes on without a log, or nobody would be told that a bet can't be booked.
    void WhileThereIsRoom(Action write)
    {
        lock (gate)
        {
            try
            {
                write();
            }
            catch (IOException)
            {
            }
        }
    }

    /// A long file makes room for a new one, and the last of them is kept.
    static StreamWriter Open(string file)
    {
        if (File.Exists(file) && new FileInfo(file).Length > LongestFile)
            File.Move(file, file + ".old", overwrite: true);
        return new StreamWriter(file, append: true) { AutoFlush = true };
    }

    static string Escape(Match unsafeSign) => unsafeSign.Value == "\n" ? @"\n" : $"\\u{(int)unsafeSign.Value[0]:x4}";

    /// Whatever ends a line, moves a terminal's cursor or can't be seen.
    [GeneratedRegex(@"[\p{Cc}\p{Cf}\p{Zl}\p{Zp}]")]
    private static partial Regex Unsafe();
}
