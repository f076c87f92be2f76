/*
 * Tests the edge of the balance at the wheels: a bet that costs exactly what is left goes through,
 * and one that lacks a hundredth changes nothing. Rebet, series, doubling and a single chip are
 * each played twice, in a new evening with each balance. Place lays the first 10 on spot 7 in the
 * way the table at hand needs, and Left reads what remains.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Client.WheelDouble;
using Salon.Client.WheelTriple;
using Salon.Engine;

namespace Salon.Client.Tests.Games.Wheel;

/// A stake of 10 is placed, doubled or repeated with a balance of 10, or of a hundredth less.
public class ExactBalanceTests
{
    public static TheoryData<string> AllRooms =>
    [
        "SingleChance", "SingleChanceTimer", "JoloTargetTimer", "DorarWheel", "DorarWheelTimer", "RavoZedaviro", "RavoZedaviroTimer",
        "KivoCricket", "KivoCricketTimer", "WheelOfRiches", "DoubleChance", "DoubleChanceTimer", "TripleWheel", "TripleWheelTimer",
    ];

    static WheelTable Table => Find.ByType<WheelTable>()!;

    /// <summary>
    /// Rounded because the tuples are compared exactly, and 19.99 - 10 in binary floating point
    /// isn't quite 9.99.
    /// </summary>
    static double Left => Math.Round(Table.ShownBalance, 2);

    /// isOffered: the button is enabled even if the player can't pay, and then tells him so.
    [Theory]
    [InlineData("SingleChance", "1-0", true)]
    [InlineData("SingleChanceTimer", "1-0", false)]
    [InlineData("JoloTargetTimer", "1-0", false)]
    [InlineData("DorarWheel", "1-0", false)]
    [InlineData("DorarWheelTimer", "1-0", false)]
    [InlineData("RavoZedaviro", "1-0", true)]
    [InlineData("RavoZedaviroTimer", "1-0", false)]
    [InlineData("KivoCricket", "1-1", true)]
    [InlineData("KivoCricketTimer", "1-1", false)]
    [InlineData("WheelOfRiches", "20", true)]
    [InlineData("DoubleChance", "0-0-0", true)]
    [InlineData("DoubleChanceTimer", "0-0-0", false)]
    [InlineData("TripleWheel", "0-0-0-0", false)]
    [InlineData("TripleWheelTimer", "0-0-0-0", false)]
    public void Rebet_takes_the_last_chip_and_not_a_hundredth_more(string room, string result, bool isOffered)
    {
        // The first round loses its 10, so the rebet finds 10 or 9.99. In the second case the bet
        // must not be laid, whether the button is disabled or refuses after the click.
        Assert.Equal((true, 10, 0), AfterRebet(balance: 20));
        Assert.Equal((isOffered, 0, 9.99), AfterRebet(balance: 19.99));

        (bool WasOffered, double Staked, double Left) AfterRebet(double balance)
        {
            using var evening = Evening.At(room, balance, second: 20);
            Place(evening);
            evening.House.NextResult(result);
            // Timed tables draw by themselves; the others need the click.
            if (!Table.IsTimed)
                evening.Click("Spin");
            evening.Until(() => evening.House.All.HandsOf(Evening.Player) == 1, 80, "the draw");
            evening.Seconds(20);
            var wasOffered = WheelPlay.CanPress("Rebet");
            if (wasOffered)
                evening.Click("Rebet");
            // The total counts only if bIsnewBet says that a bet has been laid for the new round;
            // otherwise 0 is reported.
            return (wasOffered, Table.bIsnewBet ? Table.totalBet : 0, Left);
        }
    }

    [Theory]
    [InlineData("SingleChance", "1-0")]
    [InlineData("DorarWheel", "1-0")]
    [InlineData("RavoZedaviro", "1-0")]
    [InlineData("KivoCricket", "1-1")]
    [InlineData("DoubleChance", "0-0-0")]
    [InlineData("TripleWheel", "0-0-0-0")]
    public void A_series_takes_the_last_chip_and_not_a_hundredth_more(string room, string result)
    {
        // Three losing rounds cost 30. With 29.99 the third would find 9.99, so the series ends
        // after two.
        Assert.Equal((3, 0), AfterSeries(balance: 30));
        Assert.Equal((2, 9.99), AfterSeries(balance: 29.99));

        (long Rounds, double Left) AfterSeries(double balance)
        {
            using var evening = Evening.At(room, balance);
            Place(evening);
            // The switch to a series has one of two names, depending on the room.
            evening.Click(Find.ByName("Toggle") is null ? "More" : "Toggle");
            // Three results are queued in both cases, though the short balance uses only two.
            for (var round = 0; round < 3; round++)
                evening.House.NextResult(result);
            evening.Click("Spin");
            evening.Seconds(60);
            return (evening.House.All.HandsOf(Evening.Player), Left);
        }
    }

    [Theory]
    [MemberData(nameof(AllRooms))]
    public void Double_takes_the_last_chip_and_not_a_hundredth_more(string room)
    {
        // Doubling costs another 10: 20 ends at 0, and 19.99 keeps the single stake and 9.99.
        Assert.Equal((20, 0), After(PlaceAndDouble, room, balance: 20));
        Assert.Equal((10, 9.99), After(PlaceAndDouble, room, balance: 19.99));

        static void PlaceAndDouble(Evening evening)
        {
            Place(evening);
            // Only at the one-wheel tables is the look of the button checked. It is dimmed when
            // the rest can't pay the 10, yet it is clicked all the same.
            if (Table is OneWheelTable)
                Assert.Equal(Left < 10, ButtonFace.Of(Table.doubleButton!).IsDimmed());
            evening.Click("Double");
        }
    }

    [Theory]
    [MemberData(nameof(AllRooms))]
    public void A_chip_takes_the_whole_balance_and_not_a_hundredth_more(string room)
    {
        Assert.Equal((10, 0), After(Place, room, balance: 10));
        Assert.Equal((0, 9.99), After(Place, room, balance: 9.99));
    }

    /// <summary>
    /// Starts three seconds into the cycle, while timed tables take bets. The table is read before
    /// the evening is disposed of, since Table searches the current scene.
    /// </summary>
    static (double Staked, double Left) After(Action<Evening> act, string room, double balance)
    {
        using var evening = Evening.At(room, balance, second: 3);
        act(evening);
        return (Table.totalBet, Left);
    }

    static void Place(Evening evening)
    {
        // These two tables need a bet type besides chip and spot, so they have to be told apart
        // first.
        if (Table is TWGameManager)
            evening.PlaceOn(TripleWheelBets.BetType.INNER, 10, 7);
        else if (Table is DCGameManager)
            evening.PlaceOn(DCAllBets.BetType.SPLIT, 10, 7);
        else
            evening.PlaceOn(10, 7);
    }
}
