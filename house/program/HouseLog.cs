namespace Salon.GameServer;

/// The house's log: the console, or a file where there is none.
sealed class HouseLog : IDisposable
{
    const int LongestFile = 1 << 20;

    readonly TextWriter writer;
    readonly TimeProvider clock;

    public HouseLog(string? file, TimeProvider clock)
    {
        this.clock = clock;
        writer = file == null ? Console.Out : TextWriter.Synchronized(OpenFile(file));
    }

    public void Write(string line) => writer.WriteLine($"{clock.GetLocalNow():yyyy-MM-dd HH:mm:ss} {line}");

    public void Dispose()
    {
        if (writer != Console.Out)
            writer.Dispose();
    }

    static StreamWriter OpenFile(string file)
    {
        var isLong = File.Exists(file) && new FileInfo(file).Length > LongestFile;
        return new StreamWriter(file, append: !isLong) { AutoFlush = true };
    }
}
