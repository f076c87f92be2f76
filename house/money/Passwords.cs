using System.Security.Cryptography;

namespace Salon.GameServer;

/// Turns passwords into salted, slow hashes. The number of rounds is stored with each hash, so it can be raised later.
public sealed class Passwords(int rounds = 210_000)
{
    const int SaltLength = 16;
    const int HashLength = 32;

    public string Hash(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltLength);
        return $"{rounds}:{Convert.ToHexString(salt)}:{Convert.ToHexString(Stretch(password, salt, rounds))}";
    }

    public static bool Matches(string password, string secret)
    {
        var parts = secret.Split(':');
        var salt = Convert.FromHexString(parts[1]);
        var hash = Convert.FromHexString(parts[2]);
        return CryptographicOperations.FixedTimeEquals(hash, Stretch(password, salt, int.Parse(parts[0])));
    }

    static byte[] Stretch(string password, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA512, HashLength);
}
