using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Tests.EveryTable;

public class NewChipsTests
{
    /// In seconds.
    const double LongestWait = 12;

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Who_has_lost_everything_gets_new_chips_at_the_table_once_it_has_shown_the_loss(string room)
    {
        var habits = AllHabits.Of(room);
        var loss = habits.LongestLoss ?? habits.Outcomes[^1].Result;
        using var evening = new Evening(Money.RefillsBelow, refillsBelow: Money.RefillsBelow);
        evening.SignIn();
        evening.SitDownEarly(room);
        DrawnTests.PlayOneRound(evening, habits, loss);
        evening.Until(() => evening.House.All.HandsOf(Evening.Player) == 1, habits.LongestRound, "the loss");
        var left = evening.House.Balance;
        evening.Until(() => Evening.Table.IsAtRest, habits.LongestRound, "the shown loss");
        Assert.Equal((left, left), (evening.House.Balance, Evening.Table.ShownBalance));

        evening.Until(() => evening.House.Balance > left, LongestWait, "new chips");
        evening.Seconds(1);
        Evening.Table.RefreshChips();
        Assert.Equal((10_000, 10_000), (evening.House.Balance, Evening.Table.ShownBalance));

        DrawnTests.PlayOneRound(evening, habits, loss);
        evening.Until(() => evening.House.All.HandsOf(Evening.Player) == 2, habits.LongestRound, "the next round");
    }
}
