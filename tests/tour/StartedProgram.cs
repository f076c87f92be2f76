/*
 * Starts a program with dotnet, records what it prints and lets a test talk to it. Output from
 * both streams arrives on other threads, where Note adds it to lines; the lock guards that list.
 * WaitFor polls the list and moves the heard mark past the line it finds, so questions and answers
 * stay in step. Check turns a failure into an exception that quotes the latest output. Dispose
 * kills the process if it still runs and removes its data folder.
 */
using System.Diagnostics;

namespace Salon.Tests.Tour;

/// One of our programs in its own process, played with a synthetic mouse and keyboard.
sealed class StartedProgram : IDisposable
{
    /// Far longer than anything takes, even on a busy machine.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(90);

    readonly Process process;
    readonly string? display;
    readonly string folder = Path.Combine(Path.GetTempPath(), $"salon-{Guid.NewGuid():N}");
    readonly List<string> lines = [];
    /// <summary>
    /// Index of the first line that WaitFor has not passed yet.
    /// </summary>
    int heard;

    public StartedProgram(string program, string? display, (string Name, string? Value)[] settings, params string[] arguments)
        : this(new ProcessStartInfo("dotnet", [PathOf(program), .. arguments]), display, settings)
    {
    }

    StartedProgram(ProcessStartInfo start, string? display, (string Name, string? Value)[] settings)
    {
        this.display = display;
        start.RedirectStandardInput = start.RedirectStandardOutput = start.RedirectStandardError = true;
        // The child inherits this process's environment, so a null display must be removed
        // explicitly to leave it with none.
        start.Environment.Remove("DISPLAY");
        if (display is not null)
            start.Environment["DISPLAY"] = display;
        // Without Wayland and with the x11 driver, the window opens on the display that xdotool
        // controls.
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        start.Environment["SALON_LOG"] = "info";
        start.Environment["XDG_DATA_HOME"] = folder;
        // These come last and so override the values above. A null value only removes the
        // variable; removing first also keeps Add from throwing on a name that exists.
        foreach (var (name, value) in settings)
        {
            start.Environment.Remove(name);
            if (value is not null)
                start.Environment.Add(name, value);
        }
        process = Process.Start(start)!;
        // The handlers are attached before reading begins, so that no line is missed.
        process.OutputDataReceived += Note;
        process.ErrorDataReceived += Note;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    public StartedProgram(string program, string? display, params string[] arguments) : this(program, display, [], arguments)
    {
    }

    /// Starts it in a terminal, which Dispose closes.
    public static StartedProgram InTerminal(string program, string display, (string Name, string? Value)[] settings) =>
        new(new ProcessStartInfo("script", ["-qfc", $"exec dotnet '{PathOf(program)}'", "/dev/null"]), display, settings);

    static string PathOf(string program) => Path.Combine(AppContext.BaseDirectory, program);

    /// <summary>
    /// For a program started by InTerminal this is the process of script, and Signal goes there.
    /// </summary>
    public int Id => process.Id;

    public string[] Lines { get { lock (lines) return [.. lines]; } }

    /// The memory that the program uses.
    public double Megabytes
    {
        get
        {
            // Process caches its figures, so without Refresh a second reading would repeat the
            // first.
            process.Refresh();
            return process.WorkingSet64 / 1e6;
        }
    }

    public void Say(string line) => process.StandardInput.WriteLine(line);

    /// Waits for the next line that contains these words. Returns the rest of that line.
    public string WaitFor(string words)
    {
        var end = Stopwatch.StartNew();
        while (true)
        {
            if (Handle(words) is { } rest)
                return rest;
            // An ended program fails at once instead of using up the patience.
            Check(end.Elapsed < patience && !process.HasExited, $"\"{words}\" never came");
            Thread.Sleep(10);
        }
    }

    public void Check(bool holds, string otherwise)
    {
        if (!holds)
            throw new InvalidOperationException($"{otherwise}. It said last:\n{string.Join('\n', Lines.Distinct().TakeLast(60))}");
    }

    string? Handle(string words)
    {
        lock (lines)
        {
            var at = lines.FindIndex(heard, told => told.Contains(words));
            heard = Math.Max(heard, at + 1);
            return at < 0 ? null : lines[at].Split(words, 2)[1];
        }
    }

    /// Runs a chain of xdotool commands.
    public void Do(string commands) => Run("xdotool", commands.Split(' '));

    /// Runs a tool on the program's display.
    public void Run(string tool, params string[] arguments)
    {
        var start = new ProcessStartInfo(tool, arguments);
        start.Environment["DISPLAY"] = display;
        using var process = Process.Start(start)!;
        process.WaitForExit();
        Check(process.ExitCode == 0, $"{tool} {string.Join(' ', arguments)} failed");
    }

    /// Ends the program as if the player had logged out.
    public int Close()
    {
        Signal("TERM");
        return ExitCode();
    }

    public void Signal(string name) => Process.Start("kill", [$"-{name}", $"{Id}"]).WaitForExit();

    public int ExitCode()
    {
        Check(process.WaitForExit(patience), "It did not end");
        // The wait with a time limit can return before the last output has been handled; this one
        // waits for that too.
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
        // The folder's path is only handed to the program, so it may never have been created.
        if (Directory.Exists(folder))
            Directory.Delete(folder, true);
    }
}
