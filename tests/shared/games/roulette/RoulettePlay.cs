using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Tests.Roulette;

/// What the habits and the tests of all roulettes do, by clicks.
public static class RoulettePlay
{
    public static RouletteTable Roulette => Find.ByType<RouletteTable>()!;

    public static void PlayOneRound(Evening evening)
    {
        evening.UntilBetting();
        if (TestHost.Sees("Rebet") && Roulette.Texts.ChipBeforeRebet is not null)
            evening.Click("Rebet");
        evening.Lay(10, BetType.STRAIGHT, 7);
        if (TestHost.Sees("Spin"))
            evening.Click("Spin");
    }

    /// A round in which these bets win, and one whose bets are refused. Where the house clocks them, each has a visit of its
    /// own, and there is one without a bet.
    public static Action<Evening> ForTranscript(int result, params (BetType Kind, int Position)[] bets) => evening =>
    {
        foreach (var (kind, position) in bets)
            evening.Lay(10, kind, position);
        evening.PlayTo(result);
        evening.UntilSettled();
        if (Roulette is not TimedRoulette)
        {
            evening.UntilBetting();
            evening.House.RefuseNextBet();
            evening.Lay(10, BetType.STRAIGHT, result);
            evening.Click("Spin");
            return;
        }
        evening.ComeBack();
        evening.House.NextResult(result);
        evening.Until(() => evening.House.Heard[^1].Contains("MDOS"), 70, "the empty list");
        evening.ComeBack();
        evening.House.RefuseNextBet();
        evening.Lay(10, BetType.STRAIGHT, result);
        evening.UntilScene("MainMenu", 70);
    };

    extension(Evening evening)
    {
        public void UntilBetting()
        {
            evening.Until(() => Roulette.TakesBets, 80);
            evening.Frames(3);
        }

        /// Until the table shows what the house holds.
        public void UntilSettled() =>
            evening.Until(() => Evening.Table.ShownBalance == evening.House.Balance, 20, "the house's balance");

        public void Lay(int chip, BetType kind, int position)
        {
            if (Roulette.betAmt != chip)
                evening.Chip(chip);
            evening.Bet(kind, $"{position}");
        }

        /// Lets the wheel start for the bets on the cloth, by Spin or by waiting.
        public void StartSpin(int result)
        {
            evening.House.NextResult(result);
            if (TestHost.Sees("Spin"))
                evening.Click("Spin");
            evening.Until(() => Roulette.isWheelRotating, 70);
        }

        /// Until the wheel has stopped.
        public void PlayTo(int result)
        {
            evening.StartSpin(result);
            evening.Until(() => !Roulette.isWheelRotating, 21);
            evening.Frames(3);
        }

        /// The same bets again for each result.
        public void PlayRounds(params int[] results)
        {
            foreach (var result in results)
            {
                evening.UntilBetting();
                if (TestHost.Sees("Rebet"))
                {
                    evening.Until(() => Roulette.rebetButton.Get<Button>()!.Interactable, 7);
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

    /// The pictures of a table whose bets win by the first of the results.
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
