namespace Salon.Engine;

public enum LogLevel { Info, Warning, Error }

public readonly record struct LogLine(LogLevel Level, string Text);

/// Three levels, callable on any thread. Hosts decide where the lines go; tests read them.
public static class Log
{
    static readonly List<LogLine> recent = [];

    static Log() => Statics.OnReset(() => { lock (recent) recent.Clear(); });

    public static event Action<LogLine>? Written;

    /// The last thousand lines.
    public static LogLine[] Recent { get { lock (recent) return [.. recent]; } }

    public static void Info(string text) => Write(new(LogLevel.Info, text));
    public static void Warning(string text) => Write(new(LogLevel.Warning, text));
    public static void Error(string text) => Write(new(LogLevel.Error, text));

    static void Write(LogLine line)
    {
        lock (recent)
        {
            if (recent.Count == 1000)
                recent.RemoveRange(0, 100);
            recent.Add(line);
        }
        Written?.Invoke(line);
    }
}
