/*
 * Gives tests at a timed table their room names, the table and a way to reach the start of the
 * next round.
 */
using Salon.Client.Roulette;
using Salon.Engine;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public abstract class AtATimedTable
{
    protected const string Room = "ERouletteTimer";
    protected const string ShortRoom = "ERouletteMiniTimer";

    protected static TimedRoulette Table => Find.ByType<TimedRoulette>()!;

    protected static void NextRound(Evening evening)
    {
        // Passing 60 first makes sure that the 0 belongs to a new round.
        evening.Until(() => Table.tot > 60, within: 70);
        evening.Until(() => Table.tot == 0, within: 10);
        evening.Frames(3);
    }
}
