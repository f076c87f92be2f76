namespace Salon.Net;

public static class ServerSettings
{
    public const int Port = 9934;

    /// The length of a certificate's digest in hexadecimal characters.
    public const int PinLength = 64;

    public static string Host { get; set; } = "";

    /// SHA-256 of the server certificate's DER bytes, as 64 lower-case hexadecimal characters.
    public static string CertSha256 { get; set; } = "";
}
