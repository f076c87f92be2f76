using Salon.Engine;
using Salon.Tests.Tour;

/// The runtime calls this in a program whose DOTNET_STARTUP_HOOKS names this assembly, so the game itself knows nothing of the tour.
static class StartupHook
{
    public static void Initialize() => Log.Written += line =>
    {
        if (line.Level == LogLevel.Error)
            Console.WriteLine(Guide.Error + line.Text);
        if (line.Text.StartsWith("First picture", StringComparison.Ordinal))
            Guide.Install();
    };
}
