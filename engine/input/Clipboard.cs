namespace Salon.Engine;

/// The system's clipboard. Without a window, the text is only kept in memory.
public static class Clipboard
{
    static string kept = "";

    static Clipboard() => Statics.OnReset(() =>
    {
        kept = "";
        Read = () => kept;
        Write = text => kept = text;
    });

    /// Set by the window's host.
    public static Func<string> Read { get; set; } = () => kept;
    public static Action<string> Write { get; set; } = text => kept = text;

    public static string Text { get => Read(); set => Write(value); }
}
