/*
 * Plays the real program together with a house, the server it signs in to. The Visitor clicks and
 * reads the state on the program's side, while commands typed to the house steer the game and
 * reveal what the server knows. Comparing both sides shows that they agree.
 */
namespace Salon.Platform.Tests;

[Collection(OnScreen.Name)]
public class TourTests(VirtualScreen screen)
{
    [Fact]
    public void The_real_program_opens_every_room_plays_a_round_and_closes_cleanly()
    {
        using var visitor = new Visitor(screen);
        visitor.SignIn();
        foreach (var room in Visitor.Rooms)
        {
            visitor.Open(room);
            if (room != Visitor.CrashGame)
                visitor.LookAt(room);
            visitor.Leave();
        }

        visitor.Open("ERoulette");
        // Fixes the next number, so the result is known: a stake of 10 leaves 9990, and a win on a
        // single number returns 36 times the stake, 9990 + 360 = 10350.
        visitor.House.Say("next ERoulette 0");
        visitor.Click("10-Chip");
        visitor.Click("0");
        visitor.Until("balance", "9990");
        visitor.Click("Spin");
        visitor.Until("balance", "10350");
        visitor.Click("Leave");
        visitor.Until("scene", "MainMenu");

        visitor.House.Say("who");
        // The house must hold the same balance as the screen showed, with the player back in the
        // lobby.
        Assert.Equal("10350", visitor.House.WaitFor($"{Visitor.Name}  lobby  "));
        Assert.Equal(0, visitor.Program.Close());
        Assert.Empty(visitor.Errors);
    }

    [Fact]
    public void At_an_operators_server_the_player_signs_in_himself_and_the_environment_overrides_the_preferences()
    {
        using var visitor = new Visitor(screen, AsOperator, "--room", "ERoulette");
        visitor.SignIn("ERoulette");

        visitor.House.Say("who");
        visitor.House.WaitFor($"{Visitor.Name}  ERoulette");
        // A guest's name would mean that the program had signed in without the player.
        Assert.DoesNotContain(visitor.House.Lines, line => line.Contains("guest-"));
    }

    static (string Name, string Value)[] AsOperator(string houseFolder)
    {
        var settings = Directory.CreateDirectory(Path.Combine(houseFolder, "salon")).FullName;
        // These preferences point to another address and pin than the environment variables below.
        // The sign-in can succeed only if the environment wins.
        File.WriteAllText(
            Path.Combine(settings, "preferences.json"), $$"""{ "server": "127.0.0.2", "serverPin": "{{new string('0', 64)}}" }""");
        var pin = File.ReadAllText(Path.Combine(houseFolder, "house.sha256")).Trim();
        return [("XDG_DATA_HOME", houseFolder), ("SALON_SERVER", "localhost"), ("SALON_SERVER_PIN", pin)];
    }
}
