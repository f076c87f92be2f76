namespace Salon.GameServer;

/// The folder for the files of a house. Only the user can read it.
public sealed class HouseFolder
{
    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public HouseFolder(string path)
    {
        Path = path;
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, OwnerOnly | UnixFileMode.UserExecute);
    }

    /// The user's own data folder, or the one that SALON_HOUSE_FOLDER names.
    public static string Usual =>
        Environment.GetEnvironmentVariable("SALON_HOUSE_FOLDER") is { Length: > 0 } chosen
            ? chosen
            : System.IO.Path.Combine(
                Environment.GetFolderPath(
                    Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
                "salon", "house");

    public string Path { get; }

    public string Accounts => In("accounts.db");

    /// The private key with its certificate.
    public string Key => In("house.pfx");

    /// The certificate's SHA-256 digest, which clients use as their pin.
    public string Digest => DigestIn(Path);

    public static string DigestIn(string folder) => System.IO.Path.Combine(folder, "house.sha256");

    public string Log => In("house.log");

    string In(string name) => System.IO.Path.Combine(Path, name);

    /// Creates an empty file that only the user can read, unless the file exists.
    public void MakePrivately(string file) => Open(file, FileMode.OpenOrCreate, OwnerOnly).Dispose();

    public void WritePrivately(string file, byte[] content) => Replace(file, content, OwnerOnly);

    public void WritePublicly(string file, string content) =>
        Replace(file, System.Text.Encoding.UTF8.GetBytes(content),
            OwnerOnly | UnixFileMode.GroupRead | UnixFileMode.OtherRead);

    /// Replaces a file in one step, so that it always has either its old or its new content.
    static void Replace(string file, byte[] content, UnixFileMode mode)
    {
        var next = $"{file}.{Environment.ProcessId}";
        using (var stream = Open(next, FileMode.Create, mode))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(next, file, overwrite: true);
    }

    static FileStream Open(string file, FileMode mode, UnixFileMode rights)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = FileShare.ReadWrite };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = rights;
        return new FileStream(file, options);
    }
}
