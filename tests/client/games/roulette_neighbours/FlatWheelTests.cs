/*
 * Checks the flat wheel of the timed neighbours table and what follows a spin: the win, the offer
 * to replay, new chips and top-ups. PlayTo brings a round to its result, while StartSpin returns
 * with the wheel still turning, so that a test can step in. The order and the seconds between
 * calls matter, because Replay appears only some seconds after the result.
 */
using Salon.Client.RouletteNeighbours;
using Salon.Client.Tests.Games.Roulette;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteNeighbours;

public class FlatWheelTests
{
    const string Room = "RouletteNeighboursTimer";

    static NERGameLogicTimer Table => Find.ByType<NERGameLogicTimer>()!;

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Both_wheels_end_on_every_number_in_time(int framesPerSecond)
    {
        BareWheel.EndsOnEveryNumber(NeighbourKinds.OnDemand, framesPerSecond, within: 8);
        using var evening = Evening.At(Room);
        for (var number = 0; number <= 36; number++)
        {
            // Coarse frames get through the betting time quickly; the frame rate under test is set
            // again just before the spin.
            evening.Frame = TimeSpan.FromSeconds(0.2);
            evening.Until(() => Table.tot == 50, 60);
            evening.Frame = TimeSpan.FromSeconds(1.0 / framesPerSecond);
            evening.StartSpin(number);
            evening.Until(() => !Table.isWheelRotating, 20);
            var wheel = Table.newWheelBallManager;
            Assert.Equal($"{number}", wheel.HighLightText.Text);
            var ball = Find.ByName("ActualBall")!.Position;
            // The ball's place is judged by the nearest number mark, so the picture itself is
            // tested and not only the text beside it.
            var nearest = wheel.allNumbers.MinBy(mark => (mark.Position - ball).Length())!;
            Assert.Equal($"{number}", nearest.Name);
            // Ahead is an angle that wraps round at 360: 359.7 is just 0.3 away from the mark and
            // must pass.
            Assert.True(Math.Min(wheel.Ahead, 360 - wheel.Ahead) < 0.6 && TestHost.Sees($"{number}h"));
        }
    }

    [Fact]
    public void Replay_waits_for_the_prompt_and_a_big_win_pays_for_it()
    {
        using var evening = Evening.At(Room, balance: 100);
        evening.Place(100, STRAIGHT, 17);
        evening.PlayTo(17);
        Assert.Equal(3600, Table.winLabel.Won);
        Table.Rebet();
        // The whole balance was staked, so 3600 is the win alone. A replay asked for before the
        // prompt is ignored; the one after it costs 100 and leaves 3500.
        Assert.Equal((3600, false), (Table.ShownBalance, TestHost.Sees("Rebet")));
        evening.Seconds(5.8);
        Assert.Equal(("Please click on Replay button", false), (Evening.AlertText, TestHost.Sees("NewWheelPanel")));
        evening.Click("Rebet");
        Assert.Equal(3500, Table.ShownBalance);
    }

    [Fact]
    public void Until_Replay_appears_a_new_chip_takes_the_place_of_the_old_bets()
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.Place(100, STRAIGHT, 17);
        evening.PlayTo(5);
        evening.Seconds(4);
        Assert.Equal(("5 TRY AGAIN PLACE YOUR BETS", false), (evening.Drawn.Sign, TestHost.Sees("Rebet")));
        evening.Place(10, STRAIGHT, 8);
        // The old 100 are lost and not staked again: 1000 - 100 - 10 = 890, with only the new 10
        // on the table.
        Assert.Equal((10, 890), (Table.totalBet, Table.ShownBalance));
    }

    [Fact]
    public void Bets_that_the_balance_cannot_repeat_go_and_leave_their_result()
    {
        // One chip more than the stake leaves 1 after the loss, too little to repeat 100 but not
        // an empty balance.
        using var evening = Evening.At(Room, balance: 101);
        evening.Place(100, STRAIGHT, 17);
        evening.PlayTo(5);
        evening.Seconds(5.8);
        Assert.Equal(("Insufficient Balance to Play", "5", 0), (Evening.AlertText, Table.winLabel.Result?.Text, Table.totalBet));
    }

    [Fact]
    public void A_top_up_while_the_wheel_runs_into_the_next_round_is_in_the_balance()
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.Place(10, STRAIGHT, 17);
        evening.StartSpin(5);
        evening.Seconds(6.2);
        evening.House.TopUp(100);
        evening.Until(() => !Table.isWheelRotating, 20);
        // The amount is already in the balance, 1000 - 10 + 100, so nothing may be left waiting
        // for Refresh.
        Assert.Equal((1090, false), (Table.ShownBalance, Table.isRefreshChips));
    }

    /// <summary>
    /// 37 is the first number above the wheel's 0 to 36, and the other row is no number at all.
    /// </summary>
    [Theory]
    [InlineData("37")]
    [InlineData("red")]
    public void A_result_that_is_no_number_of_the_wheel_turns_nothing(string result)
    {
        using var evening = Evening.At(Room, second: 48);
        // The answer is built by hand and sent as PMR, since it has to carry a result that the
        // wheel does not have.
        var told = new Net.NetObject();
        told.PutUtfString("result", result);
        evening.House.Say("PMR", told);
        evening.Seconds(0.2);
        Assert.Equal(("Please Wait Network is not Responding", false), (Evening.AlertText, TestHost.Sees("NewWheelPanel")));
        evening.UntilScene("Loading");
    }
}
