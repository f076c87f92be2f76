using System.Security.Cryptography;
using System.Text;

namespace Salon.Engine;

/// Protects texts that must not be readable in a file: encrypts and authenticates them with a key of this user's own.
public static class Secrets
{
    const string Mark = "v1:";

    static byte[]? key;
    static string? keyFile;

    /// Where the key is stored, readable only by the user. Without it, a key is made up for this run.
    public static void UseKeyFile(string file) => (keyFile, key) = (file, null);

    public static bool IsSealed(string text) => text.StartsWith(Mark, StringComparison.Ordinal);

    /// Null if the key can't be saved: without it, nobody could open the text again. The log says why.
    public static string? Seal(string text)
    {
        if (Key(canBeNew: true) is not { } key)
            return null;
        var nonce = RandomNumberGenerator.GetBytes(12);
        var clear = Encoding.UTF8.GetBytes(text);
        var hidden = new byte[clear.Length];
        var tag = new byte[16];
        using var cipher = new AesGcm(key, tag.Length);
        cipher.Encrypt(nonce, clear, hidden, tag);
        return Mark + Convert.ToBase64String([.. nonce, .. tag, .. hidden]);
    }

    /// Null if it wasn't sealed with this user's key.
    public static string? Open(string sealedText)
    {
        if (!IsSealed(sealedText) || Key(canBeNew: false) is not { } key)
            return null;
        try
        {
            var bytes = Convert.FromBase64String(sealedText[Mark.Length..]);
            var clear = new byte[bytes.Length - 28];
            using var cipher = new AesGcm(key, 16);
            cipher.Decrypt(bytes.AsSpan(0, 12), bytes.AsSpan(28), bytes.AsSpan(12, 16), clear);
            return Encoding.UTF8.GetString(clear);
        }
        catch (Exception e) when (e is FormatException or CryptographicException or ArgumentException or OverflowException)
        {
            return null;
        }
    }

    static byte[]? Key(bool canBeNew)
    {
        if (key is not null)
            return key;
        try
        {
            if (File.Exists(keyFile) && File.ReadAllBytes(keyFile) is { Length: 32 } kept)
                return key = kept;
            if (!canBeNew)
                return null;
            var fresh = RandomNumberGenerator.GetBytes(32);
            if (keyFile is not null)
                Save(fresh, keyFile);
            return key = fresh;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Passwords can't be remembered: {e.Message}");
            return null;
        }
    }

    static void Save(byte[] fresh, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var stream = new FileStream(file, options);
        stream.Write(fresh);
    }
}
