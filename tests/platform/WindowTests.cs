namespace Salon.Platform.Tests;

[Collection(OnScreen.Name)]
public sealed class WindowTests(VirtualScreen screen) : IDisposable
{
    const string FocusIt = "search --sync --name Tried windowfocus";

    readonly string preferences = Path.Combine(Path.GetTempPath(), $"salon-{Guid.NewGuid():N}", "preferences.json");

    StartedProgram Open()
    {
        var program = new StartedProgram("Salon.Platform.Tests.dll", screen.Name, preferences);
        program.WaitFor("window ");
        program.Do(FocusIt);
        return program;
    }

    [Fact]
    public void No_click_is_too_short()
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
    public void Full_screen_leads_back_to_the_same_window()
    {
        using var window = Open();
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

        using var next = Open();
        Assert.StartsWith("window 1000 × 900", next.Lines[0]);
    }

    [Fact]
    public void What_moves_below_the_ground_is_seen_under_a_ball()
    {
        using var program = new StartedProgram(
            "Salon.Platform.Tests.dll", screen.Name, "picture", Path.ChangeExtension(preferences, "png"));
        program.WaitFor("beside the ball red");
    }

    public void Dispose()
    {
        if (Path.GetDirectoryName(preferences) is { } folder && Directory.Exists(folder))
            Directory.Delete(folder, true);
    }
}
