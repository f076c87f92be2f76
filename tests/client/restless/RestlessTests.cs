/*
 * Runs one RestlessPlayer at each of three roulette rooms with seed 1, for two hours unless
 * SALON_RESTLESS_HOURS gives another number.
 */
namespace Salon.Client.Tests.Restless;

public class RestlessTests
{
    [Theory]
    [InlineData("ERoulette")]
    [InlineData("ERouletteTimer")]
    [InlineData("ERouletteMiniTimer")]
    public void Nothing_gets_lost_or_stuck(string room)
    {
        var hours = double.Parse(Environment.GetEnvironmentVariable("SALON_RESTLESS_HOURS") ?? "2");
        using var player = new RestlessPlayer(room, seed: 1);
        player.Play(TimeSpan.FromHours(hours));
    }
}
