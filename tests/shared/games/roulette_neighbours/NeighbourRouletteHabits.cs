using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Tests.RouletteNeighbours;

public static class NeighbourRouletteHabits
{
    static readonly string[] timedAnswers = ["MR", "PMR", "TIME"];

    public static Habits[] All =>
    [
        new("RouletteNeighbours", RoulettePlay.PlayOneRound)
        {
            Tidies = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Moments = [.. Moments(2.5), new("autoplay", Autoplay)],
        },
        new("RouletteNeighboursTimer", RoulettePlay.PlayOneRound) { Answers = timedAnswers, Moments = Moments(6.5) },
        new("RouletteNeighboursMiniTimer", RoulettePlay.PlayOneRound) { Answers = timedAnswers, Moments = Moments(2.5) },
    ];

    static Moment[] Moments(double spinSeconds) => RoulettePlay.Moments(Bets, spinSeconds, 34, 19, 8, 0, 11);

    static void Bets(Evening evening)
    {
        evening.Lay(100, STRAIGHT, 20);
        evening.Lay(100, OTHER, 1);
        evening.Lay(50, STRAIGHT, 7);
        evening.Lay(5, STRAIGHT, 26);
        evening.Lay(10, NEIGHBOUR, 17);
    }

    static void Autoplay(Evening evening)
    {
        Bets(evening);
        evening.Click("Toggle");
        evening.PlayTo(17);
        evening.Seconds(1.5);
    }
}
