using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Salon.Tests.Tour;

/// An invisible display. ./test installs what it needs.
public sealed class VirtualScreen : IDisposable
{
    const int Width = 1920, Height = 1080;

    readonly string folder = Directory.CreateTempSubdirectory("screen").FullName;
    readonly Process server;

    public VirtualScreen()
    {
        var arguments = $"-displayfd 1 -screen 0 {Width}x{Height}x24 -nolisten tcp -noreset -fbdir {folder}";
        server = Process.Start(new ProcessStartInfo("Xvfb", arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        Name = ":" + server.StandardOutput.ReadLine();
    }

    public string Name { get; }

    /// Returns some ten thousand of its pixels, always the same ones.
    public uint[] Glance() => [.. Picture().Where((_, at) => at % 199 == 0)];

    /// Returns all pixels, row by row.
    public uint[] Picture()
    {
        var file = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        return MemoryMarshal.Cast<byte, uint>(file.AsSpan(file.Length - Width * Height * 4)).ToArray();
    }

    /// Returns the fraction of an area's pixels that differ between two pictures.
    public static double Change(uint[] before, uint[] after, int left, int top, int width, int height)
    {
        var changed = 0;
        for (var y = top; y < top + height; y++)
            for (var x = left; x < left + width; x++)
                if (before[y * Width + x] != after[y * Width + x])
                    changed++;
        return (double)changed / (width * height);
    }

    public void Dispose()
    {
        Process.Start("kill", [$"{server.Id}"]).WaitForExit();
        server.WaitForExit();
        Directory.Delete(folder, recursive: true);
    }
}
