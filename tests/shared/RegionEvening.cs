/*
 * Drives a dice table whose betting places are regions, both for single tests and for the Habits
 * that describe such a table. Place puts chips on a region, Start arranges the dice and gets the
 * round going, and Throw also waits for the result. HabitsOf builds its rounds and moments from
 * these steps. The table is read from the current scene, so the player must be sitting at one
 * first.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Tests.Dice;

/// What a player does at a table of regions.
public static class RegionEvening
{
    /// <summary>
    /// Looked up again at each use, so a reference to the table of a scene that was left is not
    /// kept.
    /// </summary>
    public static RegionTable Table => RegionTable.OfScene()!;

    public static BetRegion Region(Enum type, int position) => Table.Regions.GetBetRegion(Convert.ToInt32(type), position)!;

    /// chips: placed one after another.
    public static void Place(this Evening evening, Enum type, int position, params int[] chips)
    {
        foreach (var chip in chips)
        {
            evening.TakeChip(chip);
            evening.Click(Region(type, position).Node);
        }
    }

    /// <summary>
    /// Both conditions count: the table must accept bets and have no game in progress.
    /// </summary>
    public static void UntilBetsAreTaken(this Evening evening)
    {
        evening.Until(() => Table is { canAcceptBet: true, IsGameInProgress: false }, 80, "betting time");
        evening.Step();
    }

    /// Plays the bets on the table, or else those of the previous round, until the dice have come to rest.
    public static void Throw(this Evening evening, string dice)
    {
        evening.Start(dice);
        evening.Until(() => Table.IsRebet, 80, "the result");
    }

    /// <summary>
    /// Returns before the dice have come to rest, which lets "deciding" catch the roll; Throw adds
    /// the wait. The result is arranged before the wait, so it is in place when the round begins. A
    /// timed table needs no button to start.
    /// </summary>
    public static void Start(this Evening evening, string dice)
    {
        evening.House.NextResult(dice);
        evening.UntilBetsAreTaken();
        // In a row of throws, the first plays the chips just placed, and the later ones bring the
        // same bets back here.
        if (Table.IsRebet)
            evening.Click("Btn_Rebet");
        if (!Table.IsTimerGame)
            evening.Click("Btn_PlayGame");
    }

    /// <summary>
    /// The regions are searched for when the returned function is called, not when the habits are
    /// built, so the table must be in the scene by then.
    /// </summary>
    public static Func<IEnumerable<(Node, string)>> SpotsOf<TBet>(Func<TBet, int, string> words) where TBet : Enum => () =>
        from region in Find.AllByType<BetRegion>()
        select (region.Node, words((TBet)Enum.ToObject(typeof(TBet), region.BetInfo.betType), region.Position));

    /// bets: places a varied set of bets. wins: a throw with which some of them win.
    public static Habits HabitsOf(
        string room, Enum smallBet, Action<Evening> bets, Promise[] promises, Outcome wins, Outcome loses) => new(room, evening =>
    {
        evening.UntilBetsAreTaken();
        evening.Place(smallBet, 1, 10);
        if (!Table.IsTimerGame)
            evening.Click("Btn_PlayGame");
    })
        {
            Outcomes = [wins, loses],
            Results = ThreeDice.Faces.Select(ResultOf),
            Promises = promises,
            ResetButtons = ["Btn_Refresh", "Close", "Btn_Rebet", "Btn_ClearBet"],
            Moments =
        [
            new("betting", evening => Play(evening, bets, 0.6)),
            new("deciding", evening =>
            {
                bets(evening);
                evening.Start(wins.Result);
                // Past 0.22 and short of 1, the die is still on its way.
                evening.Until(() => Find.ByType<Client.Dice.DieRoll>()!.Progress is > 0.22f and < 1, 80);
            }),
            new("result", evening => Play(evening, bets, 0.9, wins.Result)),
            new("lost", evening => Play(evening, one => one.Place(smallBet, 1, 10), 0.9, loses.Result)),
            new("history", evening =>
            {
                Play(evening, bets, 2, "3-1-4", "5-5-2", "1-2-6", "6-6-6", wins.Result);
                Open(evening, "Btn_History");
            }),
            new("rules", evening => Open(evening, "Btn_GameRules")),
            new("alert", evening => Play(evening, one => one.Click(Region(smallBet, 1).Node), 0.5)),
            new("top-up", evening => Play(evening, one => one.House.TopUp(250), 0.3)),
        ],
        };

    /// Each die shows another side.
    static Outcome ResultOf(int face)
    {
        // The remainders wrap round after six: face 5 gives 5-6-1 with the sum 12, and face 6
        // gives 6-1-2 with the sum 9.
        int[] dice = [face, face % 6 + 1, (face + 1) % 6 + 1];
        return new(string.Join('-', dice), $"{dice.Sum()}") { Brought = string.Join(' ', dice) };
    }

    /// <summary>
    /// Without throws, this only places the bets and waits, as "betting" needs.
    /// </summary>
    static void Play(Evening evening, Action<Evening> bets, double wait, params string[] throws)
    {
        bets(evening);
        foreach (var dice in throws)
            evening.Throw(dice);
        evening.Seconds(wait);
    }

    static void Open(Evening evening, string key)
    {
        evening.UntilBetsAreTaken();
        evening.Click(key);
        evening.Seconds(2);
    }
}
