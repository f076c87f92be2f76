/*
 * Runs the program as a process of its own on an X11 or Wayland desktop, sends it keys and clicks
 * through Do, and follows it by the lines it prints. WaitFor puts the steps in order: a key is
 * sent after the effect of the one before has been reported. What has to outlast a run is checked
 * in the Preferences file or by a second start. The Wayland tests bring up a desktop of their own,
 * whereas the X11 tests share theirs.
 */
namespace Salon.Platform.Tests;

/// <summary>
/// Tests of one xunit collection run one after another, so that no other test of it moves the
/// pointer or takes the focus on the shared screen meanwhile.
/// </summary>
[Collection(OnScreen.Name)]
public sealed class WindowTests(VirtualScreen bare, ManagedScreen managed) : ScreenTests(bare)
{
    [Fact]
    public void Leaving_full_screen_restores_the_window()
    {
        using var window = Open(managed);
        window.Do("key Escape key alt+Return");
        window.WaitFor("window 1920 × 1080");
        window.Do("key alt+Return");
        window.WaitFor("window 1280 × 720");
        window.Do("search --name Tried windowsize 640 480");
        // The stage keeps 16:9 inside the window: 640 × 9 / 16 = 360, which leaves 120 of the 480
        // rows beside it.
        window.WaitFor("window 640 × 480, stage 640 × 360");
        window.Do("search --name Tried windowsize 1000 900");
        window.WaitFor("window 1000 × 900");
        Assert.Equal(0, window.Close());
        Assert.Equal("closed", window.Lines[^1]);

        // The first program has to be closed by now, because the second one takes its size from
        // what was saved at the end.
        using var next = Open(managed);
        Assert.StartsWith("window 1000 × 900", next.Lines[0]);
    }

    [Fact]
    public void Other_windows_can_come_in_front_of_a_full_screen_window()
    {
        using var window = Open(managed);
        window.Do("key alt+Return");
        window.WaitFor("window 1920 × 1080");
        // The second window opens over the first, and the click lands where both have an area. A
        // full-screen window that stayed on top would take it.
        using var other = Open(managed);
        other.Do("mousemove 900 300 click 1");
        other.WaitFor("click 1");
        Assert.DoesNotContain("click 1", window.Lines);
    }

    [Theory]
    [InlineData("getactivewindow windowminimize")]
    [InlineData("set_desktop 1")]
    public void Time_goes_on_while_the_window_cannot_be_seen(string hide)
    {
        using var window = Open(managed, "clock");
        window.Do(hide);
        // Gives the desktop time to hide the window before counting starts.
        window.Do("sleep 0.5");
        var before = Seconds();
        Thread.Sleep(3000);
        // Three seconds can hold one tick more or less, depending on where in a second the
        // counting begins.
        Assert.InRange(Seconds() - before, 2, 4);
        // The managed screen is shared, so the next test must find the first desktop in front.
        window.Do("set_desktop 0");

        int Seconds() => window.Lines.Count(line => line.StartsWith("second"));
    }

    /// <summary>
    /// A Wayland program doesn't learn where its window is. The saved corner 300 200 must therefore
    /// pass through the run unchanged, while size and mode follow what happens in it.
    /// </summary>
    [Fact]
    public void On_Wayland_the_window_opens_by_itself_and_keeps_its_place_for_X11()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Preferences)!);
        File.WriteAllText(Preferences, """{ "window": "300 200 1000 600 FullScreen" }""");
        using var screen = new WaylandScreen();
        // The keys and clicks go to the X11 display around the desktop. The program itself gets
        // screen.Settings, which take DISPLAY away, so that it has to open on Wayland.
        using var window = new StartedProgram("Salon.Platform.Tests.dll", screen.Outside, screen.Settings, Preferences);
        window.WaitFor("window 1920 × 1080");
        ClickButton(window);
        window.Do("mousemove 900 800 click 1 type Rouge_17");
        window.Do("key Return");
        window.WaitFor("text Rouge_17");
        window.Do("key alt+Return");
        window.WaitFor("window 1000 × 600");
        Assert.Equal(0, window.Close());
        Assert.Contains("300 200 1000 600 Normal", File.ReadAllText(Preferences));
    }

    [Fact]
    public void On_Wayland_a_maximized_window_returns_from_full_screen()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Preferences)!);
        File.WriteAllText(Preferences, """{ "window": "300 200 1000 600 MaximizedFullScreen" }""");
        using var screen = new WaylandScreen();
        using var window = new StartedProgram("Salon.Platform.Tests.dll", screen.Outside, screen.Settings, Preferences);
        window.WaitFor("window 1920 × 1080");
        ClickButton(window);
        // An even number of switches ends in full screen again, as the saved mode expects. The
        // second pass shows that the maximized state survives a return to full screen.
        for (var time = 0; time < 2; time++)
        {
            window.Do("key alt+Return");
            window.WaitFor("window 1920 × 1024");
            window.Do("key alt+Return");
            window.WaitFor("window 1920 × 1080");
        }
        Assert.Equal(0, window.Close());
        Assert.Contains("300 200 1000 600 MaximizedFullScreen", File.ReadAllText(Preferences));
    }

    /// <summary>
    /// The first size is 85 % of the display: 1280 × 0.85 = 1088 and 720 × 0.85 = 612.
    /// </summary>
    [Fact]
    public void On_Wayland_the_first_window_fits_on_the_display_and_comes_back_maximized()
    {
        using var screen = new WaylandScreen(width: 1280, height: 720);
        // The first run starts at the normal size and is maximized by the key. The second starts
        // maximized, and the same key must bring back the normal size that was kept all along.
        foreach (var sizes in new[] { "1088 × 612, 1280 × 664", "1280 × 664, 1088 × 612" })
        {
            using var window = new StartedProgram("Salon.Platform.Tests.dll", screen.Outside, screen.Settings, Preferences);
            window.WaitFor("window " + sizes.Split(", ")[0]);
            ClickButton(window);
            window.Do("key super+shift+m");
            window.WaitFor("window " + sizes.Split(", ")[1]);
            Assert.Equal(0, window.Close());
        }
        Assert.Contains("1088 612 Normal", File.ReadAllText(Preferences));
    }

    [Fact]
    public void Full_screen_that_is_switched_on_and_off_in_a_frozen_window_stays_off()
    {
        using var screen = new WaylandScreen();
        using var window = new StartedProgram("Salon.Platform.Tests.dll", screen.Outside, screen.Settings, Preferences);
        window.WaitFor("window 1280 × 720");
        ClickButton(window);
        // While the process is stopped, both key presses pile up. It then meets them at once,
        // together with the desktop's answers to them.
        window.Signal("STOP");
        window.Do("key alt+Return key alt+Return sleep 0.5");
        window.Signal("CONT");
        // The pointer still rests on the button. The second click proves that the program has got
        // past the keys before it is closed.
        window.Do("sleep 0.5 click 1");
        window.WaitFor("click 2");
        Assert.Equal(0, window.Close());
        Assert.Contains("1280 720 Normal", File.ReadAllText(Preferences));
    }

    [Fact]
    public void Beside_a_display_of_another_density_the_window_comes_back_in_its_size()
    {
        using var screen = new WaylandScreen(hasDense: true);
        // The second start reads the size that the first one saved. If the density were multiplied
        // in or divided out once too often, the window would come back larger or smaller.
        for (var start = 0; start < 2; start++)
        {
            using var window = new StartedProgram("Salon.Platform.Tests.dll", screen.Outside, screen.Settings, Preferences);
            window.WaitFor("window 1088 × 612");
            Assert.Equal(0, window.Close());
        }
    }

    [Theory]
    [InlineData("mousemove 900 700 mousemove 900 300 mousedown 1")]
    [InlineData("key alt+Return")]
    public void If_a_Wayland_desktop_dies_the_program_saves_its_settings_and_ends(string last)
    {
        using var screen = new WaylandScreen();
        using var window = new StartedProgram("Salon.Platform.Tests.dll", screen.Outside, screen.Settings, Preferences);
        window.WaitFor("window 1280 × 720");
        ClickButton(window);
        // This gives it something to draw or to change once the desktop is gone.
        window.Signal("STOP");
        window.Do($"{last} sleep 0.5");
        // This ends the desktop but not the X11 screen around it, which Dispose closes later. The
        // program has to be frozen until then, or it would handle the last input while the desktop
        // still lives.
        screen.Die();
        window.Signal("CONT");
        Assert.Equal(0, window.ExitCode());
        Assert.Contains("1280 720 Normal", File.ReadAllText(Preferences));
    }

    [Fact]
    public void Changes_below_the_ground_are_visible_under_a_ball()
    {
        using var program = new StartedProgram(
            "Salon.Platform.Tests.dll", Bare, "picture", Path.ChangeExtension(Preferences, "png"));
        program.WaitFor("beside the ball red");
    }

    [Fact]
    public void Solids_are_drawn_again_after_the_computer_has_slept()
    {
        using var program = new StartedProgram(
            "Salon.Platform.Tests.dll", Bare, "picture", Path.ChangeExtension(Preferences, "png"));
        // Seeing the loss first matters: without this line, a run in which nothing was lost would
        // pass as well.
        program.WaitFor("lost #ff000000");
        program.WaitFor("drawn again red");
    }

    /// On Wayland, a window that has just opened may miss the first clicks.
    static void ClickButton(StartedProgram window)
    {
        // Stops at the first click that is reported. With half a second per try, 60 tries last
        // about 30 seconds, after which the wait below decides.
        for (var tries = 0; tries < 60 && !window.Lines.Contains("click 1"); tries++)
            window.Do("mousemove 900 300 click 1 sleep 0.5");
        window.WaitFor("click 1");
    }
}
