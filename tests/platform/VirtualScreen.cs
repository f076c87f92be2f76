using System.Diagnostics;

namespace Salon.Platform.Tests;

/// A display that nobody sees, for all tests of the project. ./test installs what it needs.
public sealed class VirtualScreen : IDisposable
{
    readonly Process server;

    public VirtualScreen()
    {
        server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1920x1080x24 -nolisten tcp") { RedirectStandardOutput = true, RedirectStandardError = true })!;
        Name = ":" + server.StandardOutput.ReadLine();
    }

    public string Name { get; }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
    }
}

[CollectionDefinition(Name)]
public class OnScreen : ICollectionFixture<VirtualScreen>
{
    public const string Name = "Virtual screen";
}
