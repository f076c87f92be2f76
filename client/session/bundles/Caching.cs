/*
 * Keeps downloaded bundles in one folder under a size limit and hands them back only while their
 * hash still matches. Write makes room and then stores hash and content together; Read checks both
 * and gives null for what it can't use. FileOf ties the two together, as both must derive the same
 * name. The folder itself is the only record, so the space figures are summed from it on each
 * call.
 */
using System.Security.Cryptography;
using System.Text;
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Bundles on disk, by address and version. A file's name is a hash of these, and the file starts with a hash of its content,
/// so that a damaged one is treated as missing.
public static class Caching
{
    public const long maximumAvailableDiskSpace = 256 << 20;

    public static readonly TimeSpan expirationDelay = TimeSpan.FromDays(150);

    public static string Folder { get; set; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "salon", "bundles");

    public static long spaceOccupied => Files.Sum(file => file.Length);

    public static long spaceFree => maximumAvailableDiskSpace - spaceOccupied;

    static FileInfo[] Files => Directory.Exists(Folder) ? new DirectoryInfo(Folder).GetFiles() : [];

    /// <summary>
    /// Costs as much as Read, because the whole file is loaded and hashed.
    /// </summary>
    public static bool IsVersionCached(string url, int version) => Read(url, version) is not null;

    public static byte[]? Read(string url, int version)
    {
        try
        {
            var file = new FileInfo(FileOf(url, version));
            // The hash takes 32 bytes, so a file of exactly that length passes as one with empty
            // content.
            if (!file.Exists || file.Length is < SHA256.HashSizeInBytes or > AssetBundle.MaxBytes + SHA256.HashSizeInBytes)
                return null;
            var stored = File.ReadAllBytes(file.FullName);
            var content = stored[SHA256.HashSizeInBytes..];
            return stored.AsSpan().StartsWith(SHA256.HashData(content)) ? content : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public static void Write(string url, int version, byte[] content)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            MakeRoom(content.Length);
            var file = FileOf(url, version);
            // Written beside the target and then moved, so that a write cut short leaves no half
            // file under the final name.
            File.WriteAllBytes(file + ".new", [.. SHA256.HashData(content), .. content]);
            File.Move(file + ".new", file, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The bundle could not be kept: {error.Message}");
        }
    }

    static void MakeRoom(long needed)
    {
        var free = spaceFree;
        foreach (var file in Files.OrderBy(file => file.LastWriteTimeUtc))
        {
            // Files come oldest first, so once there is room and this one is younger than 150
            // days, the later ones can stay too. Age counts from writing; Read doesn't renew it.
            if (free >= needed && Time.Clock.GetUtcNow() - file.LastWriteTimeUtc < expirationDelay)
                return;
            free += file.Length;
            file.Delete();
        }
    }

    /// <summary>
    /// The version holds no space, so two different pairs can't give the same text to hash.
    /// </summary>
    static string FileOf(string url, int version) =>
        Path.Combine(Folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{version} {url}"))));
}
