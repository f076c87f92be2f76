namespace Salon.Net;

public static class NetLog
{
    public static Action<string> Info { get; set; } = _ => { };
    public static Action<string> Warn { get; set; } = _ => { };
    public static Action<string> Error { get; set; } = _ => { };
}
