using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

/// Many tables keep a round's bets for a button that stakes them again.
public class OldBetsTests
{
    const double Rich = 20_000;

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_click_on_a_spot_never_stakes_the_last_rounds_bets(string room)
    {
        var habits = AllHabits.Of(room);
        if (habits.StakesOldBetsOnChange)
            return;
        double staked;
        using (var evening = PlayARound(habits, Rich, out staked))
        {
            foreach (var spot in Spots(habits))
            {
                evening.Click(spot, MouseButton.Right);
                Assert.Equal(evening.House.Balance, Evening.Table.ShownBalance);
            }
        }

        // The bets can only be paid again once a top-up has come.
        using (var evening = PlayARound(habits, staked + 10, out _))
        {
            evening.House.TopUp(Rich);
            evening.Seconds(3);
            Evening.Table.RefreshChips();
            Assert.Equal(evening.House.Balance, Evening.Table.ShownBalance);
            for (var clicks = 0; clicks < 10 && Evening.Table.ShownBalance == evening.House.Balance; clicks++)
            {
                foreach (var spot in Spots(habits).Take(1))
                    evening.Click(spot);
                evening.Seconds(1);
            }
            Assert.InRange(evening.House.Balance - Evening.Table.ShownBalance, 0, staked / 2);
        }
    }

    static List<Vector2> Spots(Habits habits) => Evening.Table.IsLeaving ? [] :
    [
        .. from spot in habits.Spots()
           let centre = new Vector3(spot.Spot.Rect!.Area.Center, 0)
           select spot.Spot.GetInParents<Canvas>()!.ToScreen(spot.Spot.ToWorld(centre)),
    ];

    /// Returns as soon as the table shows the result.
    static Evening PlayARound(Habits habits, double balance, out double staked)
    {
        var betting = habits.Moments.First(moment => moment.Name == "betting");
        var evening = Evening.At(habits.Room, balance, betting.Second);
        betting.Play(evening);
        staked = balance - Evening.Table.ShownBalance;
        habits.Arrange(evening, habits.Outcomes[^1].Result);
        Selection.Current = null;
        evening.Press(Key.Enter);
        evening.Until(() =>
        {
            foreach (var name in (string[])["No", "Stand", "TakeWin"])
                Find.ByName(name)?.Get<Button>()?.Press();
            return evening.House.All.HandsOf(Evening.Player) == 1 && Evening.Table.IsAtRest;
        }, 2 * habits.LongestRound);
        return evening;
    }
}
