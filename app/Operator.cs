using Salon.Engine;
using Salon.Net;

namespace Salon.App;

/// The casino's own game server, where the environment names one: SALON_SERVER its host, SALON_SERVER_PIN the SHA-256 of its
/// certificate.
static class Operator
{
    static readonly string? host = Environment.GetEnvironmentVariable("SALON_SERVER");

    public static bool IsKnown => !string.IsNullOrEmpty(host);

    public static void Use()
    {
        ServerSettings.Host = host!;
        ServerSettings.CertSha256 = Environment.GetEnvironmentVariable("SALON_SERVER_PIN") ?? "";
        ServerBootstrap.Boot(Log.Info, Log.Warning, Log.Error, TimeProvider.System);
    }
}
