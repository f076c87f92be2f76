/*
 * Keeps the house's TLS identity in a file and makes it when that file is missing. LoadOrMake
 * writes a self-signed certificate with its key once, then loads it from the file at each call and
 * publishes its SHA-256 digest beside it.
 */
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Salon.GameServer;

/// The key and certificate that the house creates for this machine at its first run. Only the user can read them.
public static class Certificate
{
    static readonly TimeSpan Life = TimeSpan.FromDays(365 * 50);

    public static X509Certificate2 LoadOrMake(HouseFolder folder, TimeProvider clock)
    {
        if (!File.Exists(folder.Key))
            folder.WritePrivately(folder.Key, Make(clock));
        var certificate = Load(folder.Key);
        // Written at each call, so the digest matches the key even after the key file was deleted
        // and made anew.
        folder.WritePublicly(folder.Digest, certificate.GetCertHashString(HashAlgorithmName.SHA256).ToLowerInvariant());
        return certificate;
    }

    static X509Certificate2 Load(string file)
    {
        try
        {
            return X509CertificateLoader.LoadPkcs12FromFile(file, password: null);
        }
        catch (CryptographicException)
        {
            throw new HouseException($"{file} is damaged. Delete it, and the house makes a new key.");
        }
    }

    static byte[] Make(TimeProvider clock)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=Salon house", key, HashAlgorithmName.SHA256);
        var now = clock.GetUtcNow();
        using var certificate = request.CreateSelfSigned(now.AddDays(-1), now + Life);
        // PKCS#12 includes the private key. No password is set, which is why Load passes null.
        return certificate.Export(X509ContentType.Pkcs12);
    }
}
