namespace Salon.Net;

public static class ServerBootstrap
{
    public static void Boot(Action<string> info, Action<string> warn, Action<string> error, TimeProvider clock)
    {
        NetLog.Info = info;
        NetLog.Warn = warn;
        NetLog.Error = error;
        NetTransportFactory.Dial = (host, port) =>
            new NetworkTransport(host, port, ServerSettings.CertSha256, info, clock);

        if (ServerSettings.CertSha256.Length != ServerSettings.PinLength)
        {
            error("ServerBootstrap: no server certificate pin in this build; refusing to connect");
            NetTransportFactory.Create = null;
            return;
        }
        NetTransportFactory.Create = () => NetTransportFactory.Dial(ServerSettings.Host, ServerSettings.Port);
        info($"ServerBootstrap: game server {ServerSettings.Host}:{ServerSettings.Port} (pinned certificate)");
    }
}
