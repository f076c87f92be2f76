/*
 * Lets a player leave a timed wheel and sit down again at set distances before and after the draw,
 * then checks that the round was shown once and paid once. Each combination of offset and bets
 * gets a fresh evening, because the house's clock and balance carry over within one.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.Tests.Games.Wheel;

/// At every timed wheel: a player who sits down around the draw, with or without bets in the round.
public class AroundTheDrawTests
{
    /// The house sends nothing to a table in its first second.
    static readonly double[] fromDraw = [-1.2, -1, -0.9, -0.5, -0.1, 0, 0.1, 0.9, 1.1];

    static WheelTable Table => Find.ByType<WheelTable>()!;

    [Theory]
    [InlineData("SingleChanceTimer", "7-0")]
    [InlineData("JoloTargetTimer", "7-0")]
    [InlineData("DorarWheelTimer", "7-0")]
    [InlineData("RavoZedaviroTimer", "7-0")]
    [InlineData("KivoCricketTimer", "7-1")]
    [InlineData("DoubleChanceTimer", "0-7-0")]
    [InlineData("TripleWheelTimer", "0-0-7-0")]
    public void The_round_is_seen_once_and_paid_once(string room, string result)
    {
        foreach (var hasBets in (bool[])[false, true])
        {
            foreach (var seconds in fromDraw)
            {
                using var evening = Evening.At(room, balance: 1000, second: 20);
                var cycle = Table.Cycle!;
                evening.House.NextResult(result);
                if (hasBets)
                {
                    AllHabits.Of(room).PlayOneRound(evening);
                    evening.Until(() => Table.isWaitingForResponse, cycle.Length);
                }
                // With bets, the player leaves only when the table is already waiting for the
                // result, so the stake is in the round.
                evening.Session.LeaveRoom();
                evening.UntilScene("MainMenu");
                // Moves the clock from where it stands to the draw plus the offset, which must
                // still lie ahead.
                evening.Seconds(cycle.DrawAt + seconds - evening.House.Seconds);
                evening.SitDown(room);
                // Runs past the end of the cycle into the next one: with an offset of -1.2 to
                // about 3.8 seconds after its start.
                evening.Seconds(cycle.Length - cycle.DrawAt + 5);
                if (WheelPlay.CanPress("Take"))
                    evening.Click("Take");
                evening.Seconds(1);

                // The offset stands on both sides so that a failure names it. The drawn balance
                // must match the house's, which exceeds 1000 only if there were bets.
                Assert.Equal(
                    (seconds, room, hasBets, evening.House.Balance, true),
                    (seconds, Evening.Scene, evening.House.Balance > 1000, evening.Drawn.Balance, Table.IsAtRest));
                Assert.Equal((seconds, 1), (seconds, AllHabits.Of(room).Strip(evening.Drawn).Count));
                // Only who sat down before the draw has a known number of history rows.
                if (seconds < 0)
                    Assert.Equal((seconds, hasBets ? 1 : 0), (seconds, HistoryRows()));
            }
        }

        // The history window isn't open, so the search has to include hidden lists.
        static int HistoryRows() =>
            Find.AllByType<RowList>(hidden: true).First(list => list.Window.Name == "HistoryWindow").Rows.Count;
    }
}
