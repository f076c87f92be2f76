namespace Salon.Platform.Tests;

[Collection(OnScreen.Name)]
public sealed class WindowTests(VirtualScreen bare, ManagedScreen managed) : IDisposable
{
    readonly string preferences = Path.Combine(Path.GetTempPath(), $"salon-{Guid.NewGuid():N}", "preferences.json");

    StartedProgram Open(string? screen = null)
    {
        var program = new StartedProgram("Salon.Platform.Tests.dll", screen ?? bare.Name, preferences);
        program.WaitFor("window ");
        program.Do($"search --sync --all --pid {program.Id} --name Tried {(screen == managed.Name ? "windowactivate" : "windowfocus")}");
        return program;
    }

    [Fact]
    public void Even_the_shortest_click_counts()
    {
        using var window = Open();
        for (var click = 1; click <= 20; click++)
        {
            window.Do($"mousemove {900 + click} 300 mousedown 1 sleep 0.004 mouseup 1");
            window.WaitFor($"click {click}");
        }
        Thread.Sleep(200);
        Assert.DoesNotContain("click 21", window.Lines);
    }

    [Fact]
    public void Keys_type_into_a_field()
    {
        using var window = Open();
        window.Do("mousemove 900 800 click 1 sleep 0.3 type Rouge_17");
        window.Do("key Return");
        window.WaitFor("text Rouge_17");
    }

    [Fact]
    public void Swapped_mouse_buttons_click_once()
    {
        using var screen = new VirtualScreen();
        using var window = Open(screen.Name);
        window.Run("xmodmap", "-e", "pointer = 3 2 1");
        for (var click = 1; click <= 5; click++)
        {
            window.Do($"mousemove {900 + click} 300 mousedown 3 sleep 0.004 mouseup 3");
            window.WaitFor($"click {click}");
        }
        Assert.DoesNotContain("right click", window.Lines);
        window.Do("mousedown 1 sleep 0.004 mouseup 1");
        window.WaitFor("right click");
        Assert.DoesNotContain("click 6", window.Lines);
    }

    [Fact]
    public void Keys_follow_the_keyboard_layout()
    {
        using var screen = new VirtualScreen();
        using var window = Open(screen.Name);
        (string Layout, int Key, string Name)[] cases =
            [("us", 24, "Q"), ("fr", 24, "A"), ("us(dvorak)", 60, "V"), ("gr", 55, "V"), ("de", 91, "PadPoint")];
        foreach (var (layout, key, name) in cases)
        {
            window.Run("setxkbmap", layout);
            window.Do($"key {key}");
            window.WaitFor($"key {name}");
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_full_screen_restores_the_window(bool isManaged)
    {
        var screen = isManaged ? managed.Name : bare.Name;
        using var window = Open(screen);
        window.Do("key Escape key alt+Return");
        window.WaitFor("window 1920 × 1080");
        window.Do("key alt+Return");
        window.WaitFor("window 1280 × 720");
        window.Do("search --name Tried windowsize 640 480");
        window.WaitFor("window 640 × 480, stage 640 × 360");
        window.Do("search --name Tried windowsize 1000 900");
        window.WaitFor("window 1000 × 900");
        Assert.Equal(0, window.Close());
        Assert.Equal("closed", window.Lines[^1]);

        using var next = Open(screen);
        Assert.StartsWith("window 1000 × 900", next.Lines[0]);
    }

    [Fact]
    public void Other_windows_can_come_in_front_of_a_full_screen_window()
    {
        using var window = Open(managed.Name);
        window.Do("key alt+Return");
        window.WaitFor("window 1920 × 1080");
        using var other = Open(managed.Name);
        other.Do("mousemove 900 300 click 1");
        other.WaitFor("click 1");
        Assert.DoesNotContain("click 1", window.Lines);
    }

    [Fact]
    public void Changes_below_the_ground_are_visible_under_a_ball()
    {
        using var program = new StartedProgram(
            "Salon.Platform.Tests.dll", bare.Name, "picture", Path.ChangeExtension(preferences, "png"));
        program.WaitFor("beside the ball red");
    }

    [Fact]
    public void Solids_are_drawn_again_after_the_computer_has_slept()
    {
        using var program = new StartedProgram(
            "Salon.Platform.Tests.dll", bare.Name, "picture", Path.ChangeExtension(preferences, "png"));
        program.WaitFor("lost #ff000000");
        program.WaitFor("drawn again red");
    }

    public void Dispose()
    {
        if (Path.GetDirectoryName(preferences) is { } folder && Directory.Exists(folder))
            Directory.Delete(folder, true);
    }
}
