using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform;

/// Runs the game in a window, in real time.
public sealed class DesktopHost : IDisposable
{
    static readonly TimeSpan backgroundFrame = TimeSpan.FromSeconds(1 / 60.0), minimizedFrame = TimeSpan.FromSeconds(1 / 20.0);
    static readonly TimeSpan poll = TimeSpan.FromMilliseconds(1);
    static readonly TimeSpan leastSleep = TimeSpan.FromSeconds(5);

    readonly TimeProvider clock = TimeProvider.System;
    readonly long start;
    readonly XServer? server = XServer.Open();
    readonly AppWindow window;
    readonly Presenter presenter;
    readonly InputPump input;
    readonly FramePacer pacer = new();
    readonly MemorySweep sweep = new();
    readonly SoundCard sound = new();
    readonly PosixSignalRegistration[] signals;
    volatile bool closing;
    bool focused = true, painted, isChanged;
    TimeSpan lastFrame;
    DateTimeOffset lastLook;

    /// Opens the window immediately, still empty, so that the player sees something while the first scene is being built.
    /// Check for a display first: see Display.Trouble.
    public DesktopHost(string title)
    {
        start = clock.GetTimestamp();
        signals = [PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close), PosixSignalRegistration.Create(PosixSignal.SIGINT, Close)];
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
        window = new(title, server);
        input = new(server);
        presenter = new();
        Presenter.Clear();
        Raylib.SwapScreenBuffer();
    }

    /// The icons for taskbars: squares of premultiplied RGBA in several sizes.
    public IEnumerable<byte[]> Icons { init => WindowIcons.Set(value); }

    /// Called after the first picture has been shown, for work that can wait until then.
    public Action Seen { get; init; } = () => { };

    /// Converts the elapsed time to the time that passes in the game.
    public Func<TimeSpan, TimeSpan> Elapse { get; init; } = passed => passed;

    /// Runs until the player closes the window or the game quits.
    public void Run(string? scene = null)
    {
        Game.Begin(clock);
        Workers.Inline = false;
        Clipboard.Read = Raylib.GetClipboardText_;
        Clipboard.Write = Raylib.SetClipboardText;
        NoteWindow();
        Game.Open(scene);
        (lastFrame, lastLook) = (Now, clock.GetUtcNow());
        while (!closing && !Game.QuitAsked)
        {
            CollectUntil(pacer.Next);
            Frame();
        }
        window.Remember();
        Preferences.Save();
        Game.End();
    }

    /// The system asks the program to quit, for example when the player logs out.
    void Close(PosixSignalContext signal)
    {
        signal.Cancel = true;
        closing = true;
    }

    TimeSpan Now => clock.GetElapsedTime(start);

    /// Checks for input every millisecond, and at least once. A minimized window gets none, so one check is enough.
    void CollectUntil(TimeSpan end)
    {
        while (true)
        {
            Collect();
            var left = end - Now;
            if (closing || left <= TimeSpan.Zero)
                return;
            Thread.Sleep(left < poll || window.Minimized ? left : poll);
        }
    }

    void Collect()
    {
        var togglesFullScreen = input.Collect();
        closing |= Raylib.WindowShouldClose();
        if (togglesFullScreen)
            window.ToggleFullScreen();
    }

    void Frame()
    {
        var began = Now;
        pacer.Begin(began);
        NoteWindow();
        var elapsed = began - lastFrame;
        NoteSleep(elapsed);
        var isUntouched = !InputFeed.HasNew;
        Game.Step(Elapse(elapsed));
        lastFrame = began;

        var shown = !Scenes.HasNew && Draw();
        // Drawing and swapping take a while, so a click during both would be lost without a check in between.
        Collect();
        var swapped = Now;
        if (shown)
            Raylib.SwapScreenBuffer();
        else
            presenter.BringNext();
        if (shown && !Scenes.IsSeen)
            PaintHidden();
        Scenes.IsSeen |= shown;
        if (shown && !painted)
            OnFirstPicture();
        pacer.End(swapped, Now, Interval(shown));
        sweep.Follow(elapsed, isUntouched && !InputFeed.HasNew, isStill: !isChanged);
    }

    TimeSpan Interval(bool shown)
    {
        if (window.Minimized)
            return minimizedFrame;
        var display = TimeSpan.FromSeconds(1 / window.FramesPerSecond);
        return focused && shown || display > backgroundFrame ? display : backgroundFrame;
    }

    bool Draw()
    {
        isChanged = false;
        if (window.Minimized)
            return false;
        var list = InterfaceDrawing.Draw();
        isChanged = presenter.IsNew(list);
        return isChanged && presenter.Draw(list);
    }

    /// Paints what is still hidden while the player looks at the new scene, so that windows open without delay.
    static void PaintHidden()
    {
        foreach (var graphic in Find.AllByType<Graphic>(hidden: true))
            graphic.Texture?.PaintLater();
    }

    void OnFirstPicture()
    {
        painted = true;
        var sinceStart = DateTime.Now - Process.GetCurrentProcess().StartTime;
        Log.Info($"First picture after {sinceStart.TotalMilliseconds:F0} ms");
        presenter.PrepareMore();
        Seen();
    }

    void NoteWindow()
    {
        Engine.Screen.Window = window.Size;
        Engine.Screen.Dpi = 96 * window.Scale;
        if (window.Focused == focused)
            return;
        focused = !focused;
        Game.Focus(focused);
    }

    /// While the computer sleeps, the time of day goes on but our clock stands still.
    void NoteSleep(TimeSpan frame)
    {
        var now = clock.GetUtcNow();
        var slept = now - lastLook - frame;
        lastLook = now;
        if (slept < leastSleep)
            return;
        Game.Pause(true);
        Game.Pause(false);
    }

    public void Dispose()
    {
        Game.End();
        sound.Dispose();
        server?.Dispose();
        foreach (var signal in signals)
            signal.Dispose();
        Raylib.CloseWindow();
    }
}
