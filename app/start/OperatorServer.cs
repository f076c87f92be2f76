using Salon.Engine;
using Salon.Net;

namespace Salon.App;

/// An operator's game server, given by two settings: its host, and the SHA-256 of its certificate. Environment variables
/// take precedence over the settings file.
sealed record OperatorServer(string Host, string Pin)
{
    const string HalfSet = "An operator's server needs both settings: SALON_SERVER, its host, "
        + "and SALON_SERVER_PIN, the SHA-256 of its certificate (64 hexadecimal digits).";

    /// Null if neither is set, or if they are wrong; then trouble is the message for the player.
    public static OperatorServer? Find(out string? trouble)
    {
        var (host, pin) = (Setting("SALON_SERVER", "server"), Setting("SALON_SERVER_PIN", "serverPin").ToLowerInvariant());
        trouble = null;
        if (host == "" && pin == "")
            return null;
        if (host != "" && pin.Length == ServerSettings.PinLength && pin.All(char.IsAsciiHexDigit))
            return new(host, pin);
        trouble = HalfSet;
        return null;
    }

    public static string Setting(string variable, string preference) =>
        (Environment.GetEnvironmentVariable(variable) ?? Preferences.GetString(preference)).Trim();
}
