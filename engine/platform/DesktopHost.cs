using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;
using Salon.Engine;
using static SDL.SDL3;

namespace Salon.Platform;

/// Runs the game in a window, in real time.
public sealed class DesktopHost : IDisposable
{
    static readonly TimeSpan backgroundFrame = TimeSpan.FromSeconds(1 / 60.0), unseenFrame = TimeSpan.FromSeconds(1 / 20.0);
    static readonly TimeSpan leastSleep = TimeSpan.FromSeconds(5);
    static readonly TimeSpan timeToEnd = TimeSpan.FromSeconds(2);
    static readonly PosixSignal[] endings = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];

    readonly TimeProvider clock = TimeProvider.System;
    readonly long start;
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
    /// Throws a PlatformException that tells the player why no window can be opened.
    public DesktopHost(string title)
    {
        start = clock.GetTimestamp();
        signals = [.. endings.Select(signal => PosixSignalRegistration.Create(signal, Close))];
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
        window = new(title);
        input = new(window);
        presenter = new();
        Presenter.Clear();
        window.Swap();
    }

    /// The icons for taskbars: squares of premultiplied RGBA in several sizes.
    public IEnumerable<byte[]> Icons { init => window.SetIcons(value); }

    /// Called after the first picture has been shown, for work that can wait until then.
    public Action Seen { get; init; } = () => { };

    /// Converts the elapsed time to the time that passes in the game.
    public Func<TimeSpan, TimeSpan> Elapse { get; init; } = passed => passed;

    /// Runs until the player closes the window or the game quits.
    public void Run(string? scene = null)
    {
        Game.Begin(clock);
        Workers.Inline = false;
        Clipboard.Read = () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = text => SDL_SetClipboardText(text);
        NoteWindow();
        Game.Open(scene);
        (lastFrame, lastLook) = (Now, clock.GetUtcNow());
        var looks = new PeriodicTimer(timeToEnd, clock);
        var watch = EndIfStuck(looks);
        window.ReturnToFullScreen();
        while (!IsEnding && !Game.QuitAsked)
        {
            CollectUntil(pacer.Next);
            Frame();
        }
        looks.Dispose();
        watch.Wait();
        Save();
        Game.End();
    }

    /// When a Wayland desktop ends, SDL usually asks the game to quit, but sometimes never returns from a call.
    async Task EndIfStuck(PeriodicTimer looks)
    {
        var wasLost = false;
        while (await looks.WaitForNextTickAsync().ConfigureAwait(false))
        {
            if (wasLost)
            {
                Save();
                Environment.Exit(0);
            }
            wasLost = window.IsLost;
        }
    }

    void Save()
    {
        window.Remember();
        Preferences.Save();
    }

    /// The system asks the program to quit, for example when the player logs out or closes the terminal.
    void Close(PosixSignalContext signal)
    {
        signal.Cancel = true;
        closing = true;
    }

    bool IsEnding => closing || input.IsClosed;

    TimeSpan Now => clock.GetElapsedTime(start);

    /// Collects input as soon as it comes, and at least once.
    void CollectUntil(TimeSpan end)
    {
        while (true)
        {
            input.Collect();
            var left = end - Now;
            if (IsEnding || left <= TimeSpan.Zero)
                return;
            InputPump.Wait(left);
        }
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
        var swapped = Now;
        if (shown)
            window.Swap();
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
        if (window.IsUnseen)
            return unseenFrame;
        var display = TimeSpan.FromSeconds(1 / window.FramesPerSecond);
        return focused && shown || display > backgroundFrame ? display : backgroundFrame;
    }

    bool Draw()
    {
        isChanged = false;
        if (window.IsUnseen)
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
        Engine.Screen.IsUnseen = window.IsUnseen;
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
        Presenter.DrawSolidsAgain();
        Game.Pause(true);
        Game.Pause(false);
    }

    public void Dispose()
    {
        Game.End();
        sound.Dispose();
        foreach (var signal in signals)
            signal.Dispose();
        window.Dispose();
    }
}
