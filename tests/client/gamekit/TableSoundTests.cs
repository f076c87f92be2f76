/*
 * Checks the sounds of a roulette table through the rate and pan of its audio sources. The tests
 * drive a simulated evening at a table and read the source after a bet, or while the ball rolls.
 */
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Tests.GameKit;

public class TableSoundTests
{
    [Fact]
    public void A_growing_stack_sounds_higher_and_from_its_own_position()
    {
        using var evening = Evening.At("ERoulette");
        evening.Chip(2);
        var (first, fourth) = (Place("3", 1), Place("3", 3));
        var (twelfth, other) = (Place("3", 8), Place("36", 1));

        // Place adds to what already lies on the number, so the stacks on 3 hold 1, 4 and 12
        // chips. The rates fit 0.01 per extra chip with a ceiling: 12 chips give 1.1, not 1.11.
        Assert.Equal([1, 1.03f, 1.1f, 1], [first.Rate, fourth.Rate, twelfth.Rate, other.Rate], (a, b) => Math.Abs(a - b) < 1e-4);
        Assert.True(other.Pan > first.Pan + 0.2f);

        (float Rate, float Pan) Place(string number, int chips)
        {
            for (var i = 0; i < chips; i++)
                evening.Bet(Rules.BetType.STRAIGHT, number);
            var source = TestHost.Shown("ChipVoice").Get<AudioSource>()!;
            return (source.Rate, source.Pan);
        }
    }

    [Theory]
    [InlineData("ERoulette")]
    [InlineData("RouletteNeighboursTimer")]
    public void The_rolling_ball_sounds_lower_as_it_slows_down(string room)
    {
        using var evening = Evening.At(room, second: 3);
        AllHabits.Of(room).PlayOneRound(evening);
        var roll = Evening.Table.Node.Get<AudioSource>()!;
        // The fast ball has to be seen first, or a low rate would not prove any slowing down.
        evening.Until(() => roll is { IsPlaying: true, Rate: > 0.95f }, 80, "the fast ball");
        evening.Until(() => roll.Rate < 0.8f, 20, "the slow ball");
        Assert.InRange(roll.Rate, 0.7f, 0.8f);
    }
}
