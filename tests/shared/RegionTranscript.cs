/*
 * Adds to a table's habits the rounds that its wire transcript records. A table with a button
 * plays each throw and ends with a refused bet; a timed table goes through three rounds: with
 * bets, without new ones, and with a refused one.
 */
using Salon.Engine;
using static Salon.Tests.Dice.RegionEvening;

namespace Salon.Tests.Dice;

/// The wire transcripts of sic bo and the twister.
public static class RegionTranscript
{
    /// bets: one of each kind.
    public static Habits WithTranscript(this Habits habits, (Enum Kind, int Position)[] bets, params string[] throws) => habits with
    {
        TakesBets = habits.Room.EndsWith("Timer") ? () => Table.canAcceptBet : null,
        PlayForTranscript = evening =>
        {
            // A timed table uses only the first two throws, so at least two must be given.
            foreach (var (kind, position) in bets)
                evening.Place(kind, position, 10);
            if (!Table.IsTimerGame)
            {
                PlayUntilRefused(evening, throws);
                return;
            }
            LookOn(evening, throws[0]);
            LookOn(evening, throws[1]);
            evening.Place(bets[0].Kind, bets[0].Position, 10);
            evening.House.RefuseNextBet();
            LookOn(evening, throws[0]);
        },
    };

    static void PlayUntilRefused(Evening evening, string[] throws)
    {
        foreach (var dice in throws)
            evening.Throw(dice);
        evening.UntilBetsAreTaken();
        // The bets are back on the table before the refusal is set, and the refusal is set before
        // the button starts the round.
        evening.Click("Btn_Rebet");
        evening.House.RefuseNextBet();
        evening.Click("Btn_PlayGame");
        evening.UntilBetsAreTaken();
        evening.Press(Key.C);
    }

    /// Waits for the next round, unless the table sends the player away.
    static void LookOn(Evening evening, string dice)
    {
        evening.House.NextResult(dice);
        // The close must come first: while betting is still open, the next condition would hold at
        // once, and the same round would count as the next.
        evening.Until(() => !Table.canAcceptBet, 80, "the close");
        evening.Until(() => Evening.Scene == "MainMenu" || Table is { canAcceptBet: true, IsGameInProgress: false }, 80, "the next round");
        evening.Step();
    }
}
