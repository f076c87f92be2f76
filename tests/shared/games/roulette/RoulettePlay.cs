using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Tests.Roulette;

/// What the habits and the tests of all roulettes do by clicking.
public static class RoulettePlay
{
    public static RouletteTable Roulette => Find.ByType<RouletteTable>()!;

    /// times: how often a pocket bears its number.
    public static IEnumerable<Outcome> ResultsOf(RouletteCloth cloth, int times = 1) =>
        from number in cloth.Numbers
        let label = number == RouletteLayout.DoubleZero ? "00" : $"{number}"
        select new Outcome($"{number}", label) { Brought = string.Join(' ', Enumerable.Repeat(label, times)) };

    public static IEnumerable<(Node, string)> Spots() => Find.AllByType<RouletteSpot>().Select(spot => (spot.Node, WordsOn(spot)));

    /// Nothing is printed on the lines between the numbers.
    static string WordsOn(RouletteSpot spot) => spot.betType switch
    {
        BetType.STRAIGHT => spot.betPos == RouletteLayout.DoubleZero ? "00" : spot.Name,
        BetType.DOZEN when spot.Numbers is [var from, _, _, _, _, var to] => $"{from}–{to}",
        BetType.DOZEN => ((string[])["1ST 12", "2ND 12", "3RD 12"])[spot.betPos - 1],
        BetType.COLUMN => "2:1",
        BetType.OTHER => ((string[])["Red", "Black", "EVEN", "ODD", "1–18", "19–36"])[spot.betPos - 1],
        BetType.NEIGHBOUR => spot.betPos switch { 37 => "TIERS", 38 => "ORPHELINS", 39 => "VOISINS DU ZÉRO", _ => spot.Name },
        _ => "",
    };

    public static Promise[] PromisesOf(RouletteCloth cloth) =>
    [
        .. InsideBets(cloth), Promise.Of("Line", cloth, BetType.LINE, 1), Promise.Of("Dozen", cloth, BetType.DOZEN, 1),
        Promise.Of("Column", cloth, BetType.COLUMN, 1), Promise.Of("Outside", cloth, BetType.OTHER, 1),
    ];

    public static Promise[] InsideBets(RouletteCloth cloth) =>
    [
        Promise.Of("Straight", cloth, BetType.STRAIGHT, 1), Promise.Of("Split", cloth, BetType.SPLIT, 1),
        Promise.Of("Street", cloth, BetType.STREET, 1), Promise.Of("Corner", cloth, BetType.CORNER, 1),
    ];

    public static void PlayOneRound(Evening evening)
    {
        evening.UntilBetting();
        if (TestHost.Sees("Rebet") && Roulette.Texts.ChipBeforeRebet is not null)
            evening.Click("Rebet");
        evening.Place(10, BetType.STRAIGHT, 7);
        if (TestHost.Sees("Spin"))
            evening.Click("Spin");
    }

    /// One bet of each kind that wins on 2.
    public static readonly (BetType Kind, int Position)[] BetsOnTwo =
    [
        (BetType.STRAIGHT, 2), (BetType.SPLIT, 12), (BetType.STREET, 1), (BetType.CORNER, 12),
        (BetType.LINE, 1), (BetType.DOZEN, 1), (BetType.COLUMN, 2), (BetType.OTHER, 2),
    ];

    /// Plays the rounds of a transcript: one in which these bets meet 2, and one whose bet is refused. In a timed room the
    /// player leaves and comes back for each of them, and for a third round without a bet.
    public static Action<Evening> ForTranscript(params (BetType Kind, int Position)[] bets) => evening =>
    {
        evening.PlayTwo(bets);
        if (Roulette is TimedRoulette)
        {
            evening.ComeBack();
            evening.UntilSent();
            evening.ComeBack();
        }
        evening.House.RefuseNextBet();
        PlayOneRound(evening);
        if (Roulette is TimedRoulette)
            evening.UntilScene("MainMenu", 70);
        else
            evening.UntilBetting();
    };

    extension(Evening evening)
    {
        public void UntilBetting()
        {
            evening.Until(() => Roulette.TakesBets, 80);
            evening.Frames(3);
        }

        /// Plays these bets until 2 has come and the table shows the house's balance.
        public void PlayTwo(params (BetType Kind, int Position)[] bets)
        {
            foreach (var (kind, position) in bets)
                evening.Place(10, kind, position);
            evening.PlayTo(2);
            if (TestHost.Sees("TakeWin"))
                evening.TakeWin();
            evening.Until(() => Evening.Table.ShownBalance == evening.House.Balance, 20, "the house's balance");
        }

        /// Waits until the table has sent its bets, or has reported that there are none.
        public void UntilSent()
        {
            evening.House.NextResult(2);
            evening.Until(() => evening.House.Heard[^1].Contains("MDOS"), 70, "the bets at the house");
        }

        public void Place(int chip, BetType kind, int position)
        {
            if (Roulette.betAmt != chip)
                evening.Chip(chip);
            evening.Bet(kind, $"{position}");
        }

        /// Starts the wheel for the bets on the cloth, by pressing Spin or by waiting.
        public void StartSpin(int result)
        {
            evening.House.NextResult(result);
            if (TestHost.Sees("Spin"))
                evening.Click("Spin");
            evening.Until(() => Roulette.isWheelRotating, 70);
        }

        /// Plays until the wheel has stopped.
        public void PlayTo(int result)
        {
            evening.StartSpin(result);
            evening.Until(() => !Roulette.isWheelRotating, 21);
            evening.Frames(3);
        }

        /// Repeats the same bets for each result.
        public void PlayRounds(params int[] results)
        {
            foreach (var result in results)
            {
                evening.UntilBetting();
                if (Roulette.bIsRebetNSpinOn)
                {
                    evening.Until(() => TestHost.Sees("Rebet"), 7);
                    evening.Click("Rebet");
                }
                evening.PlayTo(result);
                if (TestHost.Sees("TakeWin"))
                    evening.TakeWin();
            }
        }

        public void TakeWin()
        {
            evening.Seconds(0.6);
            evening.Click("TakeWin");
            evening.Seconds(0.4);
        }
    }

    /// The pictures of a table whose bets win with the first of the results.
    public static Moment[] Moments(Action<Evening> bet, double spinSeconds, params int[] results)
    {
        return
        [
            At("betting", evening => evening.Seconds(0.6)),
            At("deciding", evening => { evening.StartSpin(results[0]); evening.Seconds(spinSeconds); }),
            At("result", evening => { evening.PlayRounds(results[1..]); Again(evening, results[0]); evening.Seconds(2.2); }),
            At("history", evening => { evening.PlayRounds(results); evening.UntilBetting(); Roulette.ShowHistory(); evening.Seconds(3); }),
        ];

        Moment At(string name, Action<Evening> play) => new(name, evening => { bet(evening); play(evening); }, Second: 3);

        static void Again(Evening evening, int result)
        {
            evening.UntilBetting();
            evening.Seconds(6);
            evening.Click("Rebet");
            evening.PlayTo(result);
        }
    }
}
