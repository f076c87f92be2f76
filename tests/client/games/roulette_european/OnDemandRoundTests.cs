/*
 * Plays rounds at the on-demand roulette and checks what the player is shown afterwards: sign,
 * balance, strip, history and buttons. The evening, the table and the helpers Bet, Spin and
 * Settled are inherited from AtTheOnDemandTable. A test sets the coming result at the house, sends
 * the bets, lets game time run and then reads the table or the drawn picture.
 */
using Salon.Client.GameKit;
using Salon.Client.Tests.Games.Roulette;
using Salon.Engine;
using Salon.Engine.Audio;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class OnDemandRoundTests : AtTheOnDemandTable
{
    [Fact]
    public void A_round_from_chip_to_win()
    {
        Spin(win: true);
        evening.Seconds(1);
        var drawn = evening.Drawn;
        // 10 on 17 brings 360 back: 1000 - 10 + 360 = 1350.
        Assert.Equal(("17 YOU WON 360", 1350), (drawn.Sign, drawn.Balance));
        Assert.Equal(["17"], drawn.Strip);
        Assert.Equal(["1. 17: 10, 360"], Table.Lines());
        Assert.True(TestHost.Sees("Rebet"));
        Assert.False(TestHost.Sees("Spin"));
    }

    [Fact]
    public void The_call_out_is_ready_before_the_ball_rests()
    {
        // A clip that is still loaded would be ready anyway, and the last check would prove
        // nothing.
        Resources.Unload<AudioClip>("AudioClips/17");
        Bet();
        evening.House.All.NextResult("ERoulette", "17");
        Table.sendBetsInfo();
        evening.Seconds(1);
        Assert.True(Table.BIsWheelRotating());
        Assert.True(Resources.Load<AudioClip>("AudioClips/17")!.IsReady);
    }

    [Fact]
    public void Only_the_last_fifteen_results_stay_in_the_strip()
    {
        // The 17 comes first and fifteen zeros follow, so a strip of sixteen would still show the
        // 17.
        for (var round = 0; round < 16; round++)
        {
            Spin(win: round == 0);
            Table.Rebet();
        }
        evening.Seconds(1);
        Assert.Equal(Enumerable.Repeat("0", 15), evening.Drawn.Strip);
    }

    [Fact]
    public void The_bets_of_the_last_round_are_staked_again_or_make_way()
    {
        Spin(win: false);
        Table.Rebet();
        Assert.Equal(980, Table.ShownBalance);
        Table.ClearAllBet();
        Assert.Equal(990, Table.ShownBalance);

        Spin(win: false);
        // Two lost rounds leave 980. The new chip makes it 970, and a total of 10 instead of 20
        // shows that the old bets are gone.
        Evening.PressSpot(OTHER, 1);
        Assert.Equal(("970.00", "10"), (Evening.LabelText("Balance"), Evening.LabelText("Total")));
    }

    [Fact]
    public void A_spin_with_the_old_bets_is_paid_once()
    {
        Spin(win: false);
        evening.House.All.NextResult("ERoulette", "0");
        Table.sendBetsInfo();
        // The second call comes while the wheel turns and must not take another 10 from the 980.
        Table.sendBetsInfo();
        Assert.Equal(980, Table.ShownBalance);
        Settled();
        Assert.Equal(980, Table.ShownBalance);
    }

    [Fact]
    public void Windows_put_the_buttons_aside()
    {
        Bet();
        Table.ShowHistory();
        Table.ShowRules();
        Assert.Equal((false, true, false), (TestHost.Sees("HistoryWindow"), TestHost.Sees("RulesWindow"), TestHost.Sees("Spin")));
        Table.HideRules();
        Assert.Equal((false, true), (TestHost.Sees("RulesWindow"), TestHost.Sees("Spin")));
    }

    [Fact]
    public void Double_pulses_and_the_centre_piece_turns_between_rounds()
    {
        Bet();
        evening.Seconds(0.5);
        Assert.False(RailButton.Of(Table.doubleButton)!.Shines);
        Assert.True(Table.doubleButton.LocalScale.X > 1.1);
        Spin(win: false);
        var middle = Find.ByName("Object004")!;
        var before = middle.LocalRotation;
        evening.Seconds(1);
        Assert.NotNull(middle.Get<Solid>());
        Assert.NotEqual(before, middle.LocalRotation);
        Assert.True(Table.IsAtRest);
    }
}
