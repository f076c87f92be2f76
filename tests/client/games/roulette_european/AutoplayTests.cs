/*
 * Checks how autoplay counts its spins, when it switches itself off and what the buttons show
 * between spins. The tests start from the 1000 of the base class, switch m_Toggle on and press
 * Enter for the first spin; Settled then waits for the wheel.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class AutoplayTests : AtTheOnDemandTable
{
    /// <summary>
    /// The chip of 1000 is the whole balance and loses to 0, so Rebet finds nothing to stake. The
    /// refusal must also switch the toggle off.
    /// </summary>
    [Fact]
    public void A_rebet_beyond_the_balance_switches_autoplay_off()
    {
        Table.AddChip1k();
        Evening.PressSpot(OTHER, 1);
        evening.House.All.NextResult("ERoulette", "0");
        evening.Press(Key.Enter);
        Settled();
        Table.m_Toggle!.On = true;
        Table.Rebet();
        Assert.Equal(("Insufficient Balance", false), (Evening.AlertText, Table.m_Toggle.On));
    }

    [Fact]
    public void Autoplay_spins_as_often_as_it_was_told()
    {
        Assert.Equal("10", Evening.LabelText("AutospinValue"));
        Bet();
        Table.m_Toggle!.On = true;
        // Pressed with the toggle already on, this must not add a spin: the first spin takes the
        // count from 10 to 9, and the history ends with ten rows.
        Table.autoSpinPlus();
        evening.Press(Key.Enter);
        Assert.Equal("9", Evening.LabelText("AutospinValue"));
        evening.House.TopUp(50);
        evening.Until(() => !Table.m_Toggle.On, within: 200);
        Assert.Equal("10", Evening.LabelText("AutospinValue"));
        Assert.Equal(10, Table.history.Rows.Count);
        Assert.Equal(evening.House.Balance, Table.dBalance);
    }

    [Fact]
    public void What_does_nothing_in_the_pause_looks_dim()
    {
        string[] buttons = ["Rebet", "Fewer", "More"];
        Bet();
        Table.m_Toggle!.On = true;
        evening.Press(Key.Enter);
        Settled();
        // One second after the result the series is in its pause and the buttons are dim. They
        // must light up again once the toggle is off.
        evening.Seconds(1);
        Assert.All(buttons, name => Assert.True(ButtonFace.Of(Find.ByName(name)!).IsDimmed(), name));
        Table.m_Toggle.On = false;
        evening.Seconds(3);
        Assert.All(buttons, name => Assert.False(ButtonFace.Of(Find.ByName(name)!).IsDimmed(), name));
    }

    /// <summary>
    /// Two chips of 500 use up the 1000 and lose. Autoplay must stop and offer Refresh, which then
    /// brings the 300.
    /// </summary>
    [Fact]
    public void A_top_up_helps_the_player_who_ran_out_of_chips_in_autoplay()
    {
        Table.AddChip500();
        Evening.PressSpot(STRAIGHT, 17);
        Evening.PressSpot(STRAIGHT, 17);
        Table.m_Toggle!.On = true;
        evening.House.All.NextResult("ERoulette", "0");
        evening.Press(Key.Enter);
        Settled();
        evening.House.TopUp(300);
        evening.Seconds(4);
        Assert.False(Table.m_Toggle.On);
        Assert.True(TestHost.Sees("Refresh"));
        Table.RefreshChips();
        Assert.Equal(300, Table.ShownBalance);
    }
}
