namespace Salon.Platform.Tests;

[Collection(OnScreen.Name)]
public class ProgramTests(VirtualScreen screen)
{
    [Fact]
    public void The_program_reaches_its_first_screen_and_closes_cleanly()
    {
        // With an operator given, the program starts no house that would outlive the test.
        using var program = new StartedProgram(
            "salon.dll", screen.Name, [("SALON_SERVER", "localhost"), ("SALON_SERVER_PIN", new string('0', 64))]);
        program.WaitFor("First picture");
        Assert.Equal(0, program.Close());
    }

    [Fact]
    public void A_server_without_a_pin_is_reported_in_one_sentence()
    {
        using var program = new StartedProgram("salon.dll", screen.Name, [("SALON_SERVER", "localhost")]);
        Assert.Equal(1, program.ExitCode());
        Assert.StartsWith("An operator's server needs both settings", Assert.Single(program.Lines));
    }

    [Fact]
    public void An_unknown_room_is_answered_with_a_list_of_the_known_ones()
    {
        using var program = new StartedProgram("salon.dll", screen.Name, "--room", "Poker");
        Assert.Equal(1, program.ExitCode());
        Assert.Contains("ERouletteTimer", Assert.Single(program.Lines));
    }

    [Fact]
    public void An_unwritable_folder_is_reported_in_one_sentence()
    {
        using var program = new StartedProgram("salon.dll", screen.Name, [("XDG_DATA_HOME", "/proc/none")]);
        Assert.Equal(1, program.ExitCode());
        Assert.Contains("can't be written", Assert.Single(program.Lines));
    }

    [Theory]
    [InlineData(null, "There is no display to open a window on: DISPLAY is not set.")]
    [InlineData(":4711", "The display \":4711\" does not answer, so no window can be opened.")]
    public void A_missing_display_is_reported_in_one_sentence(string? display, string sentence)
    {
        using var program = new StartedProgram("salon.dll", display);
        Assert.Equal(1, program.ExitCode());
        Assert.Equal([sentence], program.Lines);
    }
}
