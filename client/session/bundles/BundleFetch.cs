/*
 * Yields a bundle from the cache within the constructor, or else from a download that has to be
 * polled. The downloaded bytes are parsed and cached in IsDone, so nothing comes of them until it
 * is called, directly or through Done.
 */
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Loads a bundle from the cache or, if it isn't there, from its address. The result is a Bundle or an Error.
public sealed class BundleFetch : IDisposable
{
    readonly string url;
    readonly int version;
    readonly Download? download;

    public BundleFetch(string url, int version)
    {
        this.url = url;
        this.version = version;
        if (Caching.Read(url, version) is { } kept)
            Take(kept);
        else
            download = Download.FromWebOrFile(url, AssetBundle.MaxBytes);
    }

    public AssetBundle? Bundle { get; private set; }

    public string? Error { get; private set; }

    public float Progress => download?.Progress ?? 1;

    public Wait Done => Wait.Until(IsDone);

    public bool IsDone()
    {
        // Runs once per download, as it leaves either Bundle or Error set.
        if (Bundle is null && Error is null && download is { IsDone: true })
        {
            Error = download.Error;
            // Only bytes that could be read as a bundle reach the cache.
            if (Error is null && Take(download.Bytes))
                Caching.Write(url, version, download.Bytes);
        }
        return Bundle is not null || Error is not null;
    }

    public void Dispose() => download?.Dispose();

    bool Take(byte[] bytes)
    {
        try
        {
            Bundle = AssetBundle.Read(bytes);
        }
        catch (InvalidDataException error)
        {
            Error = error.Message;
        }
        return Bundle is not null;
    }
}
