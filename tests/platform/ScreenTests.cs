/*
 * Opens test windows that are ready to be played with: each Open starts TriedWindow, waits for its
 * "window " line and gives it the keyboard focus. On the bare screen the focus is set directly; on
 * the managed one the window manager is asked.
 */
namespace Salon.Platform.Tests;

/// Tests that play with a window on a virtual screen.
public abstract class ScreenTests(VirtualScreen bare) : IDisposable
{
    /// <summary>
    /// xUnit creates an instance per test, so tests don't see each other's preferences, but two
    /// windows opened in one test share them.
    /// </summary>
    private protected string Preferences { get; } = Path.Combine(Path.GetTempPath(), $"salon-{Guid.NewGuid():N}", "preferences.json");

    /// The screen without a window manager.
    private protected string Bare => bare.Name;

    private protected StartedProgram Open() => Open(Bare);

    private protected StartedProgram Open(string screen)
    {
        var program = new StartedProgram("Salon.Platform.Tests.dll", screen, Preferences);
        program.WaitFor("window ");
        Focus(program);
        return program;
    }

    private protected StartedProgram Open(ManagedScreen screen, params string[] wishes)
    {
        var program = new StartedProgram("Salon.Platform.Tests.dll", screen.Name, [Preferences, .. wishes]);
        program.WaitFor("window ");
        Activate(program);
        return program;
    }

    private protected static void Focus(StartedProgram program) => Find(program, "windowfocus");

    /// Asks the window manager to bring the window to the front.
    private protected static void Activate(StartedProgram program) => Find(program, "windowactivate --sync");

    /// <summary>
    /// With --all, process and title must both match, so the right one of two open windows is
    /// found. --sync waits until it exists.
    /// </summary>
    static void Find(StartedProgram program, string then) => program.Do($"search --sync --all --pid {program.Id} --name Tried {then}");

    public void Dispose()
    {
        // The folder is there only if a program has saved something.
        if (Path.GetDirectoryName(Preferences) is { } folder && Directory.Exists(folder))
            Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }
}
