/*
 * Runs a program under test and lets a test talk to it: Do sends input through xdotool, WaitFor
 * waits for a line of output, ExitCode and Close wait for the end. Both output streams are
 * collected in one list by background callbacks while the test reads it, so the list and the
 * reading position are guarded by the same lock. Disposing kills a program that still runs and
 * deletes its data folder.
 */
using System.Diagnostics;

namespace Salon.Platform.Tests;

/// A program of ours in a process of its own, played with a synthetic mouse and keyboard.
sealed class StartedProgram : IDisposable
{
    /// Far longer than anything takes, even on a machine that has much else to do.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(90);

    readonly Process process;
    readonly string? display;
    readonly string folder = Path.Combine(Path.GetTempPath(), $"salon-{Guid.NewGuid():N}");
    readonly List<string> lines = [];
    /// <summary>
    /// Index of the first line that WaitFor hasn't passed yet.
    /// </summary>
    int heard;

    public StartedProgram(string program, string? display, (string Name, string Value)[] settings, params string[] arguments)
    {
        this.display = display;
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, program), .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        // Removes the display inherited from the test run, so that null really means none.
        start.Environment.Remove("DISPLAY");
        if (display is not null)
            start.Environment["DISPLAY"] = display;
        start.Environment["SALON_LOG"] = "info";
        start.Environment["XDG_DATA_HOME"] = folder;
        // Comes last, so a test's settings win over the defaults above.
        foreach (var (name, value) in settings)
            start.Environment[name] = value;
        process = Process.Start(start)!;
        process.OutputDataReceived += Note;
        process.ErrorDataReceived += Note;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    public StartedProgram(string program, string? display, params string[] arguments) : this(program, display, [], arguments)
    {
    }

    /// <summary>
    /// A copy, as lines may be added while the caller reads.
    /// </summary>
    public string[] Lines { get { lock (lines) return [.. lines]; } }

    /// Until it says so anew.
    public void WaitFor(string line)
    {
        var end = Stopwatch.StartNew();
        while (!Hears(line))
        {
            // An ended program fails at once instead of using up the patience.
            Assert.True(end.Elapsed < patience && !process.HasExited, $"\"{line}\" never came, but:\n{string.Join('\n', Lines)}");
            Thread.Sleep(20);
        }
    }

    bool Hears(string line)
    {
        lock (lines)
        {
            // Looks only at lines not yet passed. With "window", "click 1" and "click 2" told,
            // waiting for "click 1" moves heard from 0 to 2, and a second wait for "click 1" needs
            // a new line. Lines skipped on the way are passed as well. If nothing is found, at is
            // -1 and heard stays.
            var at = lines.FindIndex(heard, told => told.Contains(line));
            heard = Math.Max(heard, at + 1);
            return at >= 0;
        }
    }

    /// Runs a chain of xdotool's commands.
    public void Do(string commands)
    {
        // Splitting at each space means that no single argument can contain one.
        var start = new ProcessStartInfo("xdotool", commands.Split(' '));
        start.Environment["DISPLAY"] = display;
        using var tool = Process.Start(start)!;
        tool.WaitForExit();
        Assert.Equal(0, tool.ExitCode);
    }

    /// As when the player logs out.
    public int Close()
    {
        Process.Start("kill", ["-TERM", process.Id.ToString()]).WaitForExit();
        return ExitCode();
    }

    public int ExitCode()
    {
        Assert.True(process.WaitForExit(patience), $"It did not end:\n{string.Join('\n', Lines)}");
        // The wait with a time limit can return before the last output has been delivered. This
        // one also waits for the end of both streams, so Lines is complete afterwards.
        process.WaitForExit();
        return process.ExitCode;
    }

    void Note(object sender, DataReceivedEventArgs e)
    {
        // Null marks the end of a stream.
        if (e.Data is not null)
            lock (lines)
                lines.Add(e.Data);
    }

    public void Dispose()
    {
        if (!process.HasExited)
            process.Kill();
        process.Dispose();
        if (Directory.Exists(folder))
            Directory.Delete(folder, true);
    }
}
