/*
 * Starts the finished program, salon.dll, as a process and judges it from outside: by its output
 * and its exit code. Tests of a good start wait for the first picture. Tests of a wrong setting or
 * a missing display expect the program to end by itself with code 1 and an understandable
 * sentence.
 */
namespace Salon.Platform.Tests;

[Collection(OnScreen.Name)]
public class ProgramTests(VirtualScreen screen)
{
    /// With an operator given, the program starts no house that would outlive the test.
    static readonly (string, string?)[] withoutHouse = [("SALON_SERVER", "localhost"), ("SALON_SERVER_PIN", new string('0', 64))];

    [Fact]
    public void The_program_reaches_its_first_screen_and_closes_cleanly()
    {
        using var program = new StartedProgram("salon.dll", screen.Name, withoutHouse);
        program.WaitFor("First picture");
        Assert.Equal(0, program.Close());
    }

    [Fact]
    public void On_X11_no_error_about_Wayland_is_reported()
    {
        using var program = new StartedProgram(
            "salon.dll", screen.Name, [.. withoutHouse, ("SDL_VIDEO_DRIVER", null), ("XDG_RUNTIME_DIR", null)]);
        program.WaitFor("First picture");
        // Checked only after the first picture, when the choice of a video driver is over.
        Assert.DoesNotContain(program.Lines, line => line.StartsWith("error:"));
    }

    [Fact]
    public void A_server_without_a_pin_is_reported_in_one_sentence()
    {
        using var program = new StartedProgram("salon.dll", screen.Name, [("SALON_SERVER", "localhost")]);
        Assert.Equal(1, program.ExitCode());
        // Assert.Single also rules out a stack trace or any log line beside the sentence.
        Assert.StartsWith("An operator's server needs both settings", Assert.Single(program.Lines));
    }

    [Fact]
    public void An_unknown_room_is_answered_with_a_list_of_the_known_ones()
    {
        using var program = new StartedProgram("salon.dll", screen.Name, "--room", "Poker");
        Assert.Equal(1, program.ExitCode());
        // One room stands for the list; the name isn't part of what was asked for, so it can only
        // come from there.
        Assert.Contains("ERouletteTimer", Assert.Single(program.Lines));
    }

    [Fact]
    public void An_unwritable_folder_is_reported_in_one_sentence()
    {
        // Nobody, not even root, can create a folder in /proc. This setting replaces the temporary
        // folder that StartedProgram would otherwise choose.
        using var program = new StartedProgram("salon.dll", screen.Name, [("XDG_DATA_HOME", "/proc/none")]);
        Assert.Equal(1, program.ExitCode());
        Assert.Contains("can't be written", Assert.Single(program.Lines));
    }

    /// <summary>
    /// Null leaves DISPLAY unset, while :4711 names a display that no server offers. The sentence
    /// must be the whole output.
    /// </summary>
    [Theory]
    [InlineData(null, "There is no display to open a window on: neither DISPLAY nor WAYLAND_DISPLAY is set.")]
    [InlineData(":4711", "No window can be opened on the display \":4711\": x11 not available")]
    public void A_missing_display_is_reported_in_one_sentence(string? display, string sentence)
    {
        using var program = new StartedProgram("salon.dll", display);
        Assert.Equal(1, program.ExitCode());
        Assert.Equal([sentence], program.Lines);
    }

    [Fact]
    public void A_driver_without_OpenGL_3_3_is_reported_in_one_sentence()
    {
        // Makes Mesa claim an older OpenGL than it has.
        using var program = new StartedProgram("salon.dll", screen.Name, [.. withoutHouse, ("MESA_GL_VERSION_OVERRIDE", "2.1")]);
        Assert.Equal(1, program.ExitCode());
        // By then the program may have logged other lines, so only the last one is looked at.
        Assert.StartsWith("This computer's graphics driver lacks OpenGL 3.3", program.Lines[^1]);
    }

    [Fact]
    public void Closing_the_terminal_saves_the_settings()
    {
        // StartedProgram deletes its own data folder when disposed, and the settings would be gone
        // with it. So this test brings a folder that outlives the terminal.
        var data = Directory.CreateTempSubdirectory("data").FullName;
        using (var terminal = StartedProgram.InTerminal("salon.dll", screen.Name, [.. withoutHouse, ("XDG_DATA_HOME", data)]))
        {
            terminal.WaitFor("First picture");
            // A size chosen here can't be confused with a default when it turns up in the saved
            // settings.
            terminal.Do("search --sync --name ^Salon$ windowsize 1000 700 sleep 0.5");
        }
        var settings = Path.Combine(data, "salon", "preferences.json");
        // The end of the block closes the terminal, but the program may still be writing, so the
        // file is polled until the new size is in it.
        Assert.True(SpinWait.SpinUntil(
            () => File.Exists(settings) && File.ReadAllText(settings).Contains("1000 700 Normal"), TimeSpan.FromSeconds(60)));
        Directory.Delete(data, recursive: true);
    }
}
