/*
 * Tests the Casino War room through its md strings and works out the chances of its bets. A string
 * holds the state, a comma, and the bets as position`amount, joined by hyphens; position 0 is the
 * main bet and 1 the bet on a tie. State 0 deals, and 4 goes to war after a tie.
 */
using Salon.GameServer.CardsWar;
using Salon.Rules.CardsWar;

namespace Salon.GameServer.Tests.Games.CardsWar;

public sealed class WarRoomTests() : GuestInRoom(new WarRoom(), "CasinoWar")
{
    [Theory]
    [InlineData("0,0`9")]
    [InlineData("0,0`10001")]
    [InlineData("0,0`9500-1`501")]
    [InlineData("0,0`100-1`1001")]
    [InlineData("0,0`100-1`5")]
    [InlineData("0,0`-100")]
    [InlineData("0,0`99999999999")]
    [InlineData("0,1`100")]
    [InlineData("4,100")]
    [InlineData("")]
    public void A_bad_deal_is_refused_and_costs_nothing(string md)
    {
        Say(md);
        Assert.Equal("INVALID_BET", guest.Heard());
        Assert.Equal(0, Gain);
    }

    [Theory]
    [InlineData("4,50")]
    [InlineData("3,1000")]
    [InlineData("0,0`100")]
    public void At_a_tie_only_war_and_fold_for_the_same_stake_are_accepted(string md)
    {
        // The sevens tie, then the ace beats the king. Two stakes of 100 return 300, so the gain
        // is 100.
        house.House.NextResult("CasinoWar", "H7 S7 DA CK");
        Say("0,0`100");
        Say(md);
        Say("4,100");
        Assert.Equal("MR INVALID_BET MR", guest.Heard());
        Assert.Equal(100, Gain);
    }

    [Fact]
    public void A_player_who_loses_the_connection_at_a_tie_folds_and_keeps_the_tie_win()
    {
        house.House.NextResult("CasinoWar", "H7 S7 DA CK");
        Say("0,0`100-1`10");
        house.House.CutLink("ann");
        // Folding loses half of the 100, while the 10 on the tie returns 110.
        Assert.Equal(-50 + 100, Gain);
    }

    [Fact]
    public void A_tie_win_can_be_staked_on_the_war()
    {
        house.House.NextResult("CasinoWar", "H7 S7 DA CK");
        // This stakes 10,000; the war can be paid only because the tie bet has already returned
        // 11,000.
        Say("0,0`9000-1`1000");
        Assert.Equal(1_000, Gain);
        Say("4,9000");
        Assert.Equal("MR MR", guest.Heard());
        Assert.Equal(-10_000 + 11_000 + 9_000 * 2, Gain);
    }

    [Fact]
    public void No_bet_returns_more_than_its_stake_or_less_than_four_fifths()
    {
        const double cards = 52 * WarRules.Decks, ofARank = 4 * WarRules.Decks;
        const double tie = (ofARank - 1) / (cards - 1);
        // Two cards of the tied rank are gone, so that rank has its own term; the other twelve
        // ranks are complete.
        const double secondTie = ((ofARank - 2) * (ofARank - 3) + 12 * ofARank * (ofARank - 1)) / ((cards - 2) * (cards - 3));
        const double untied = (1 - tie) / 2 * WarRules.WinReturns;
        const double war = (1 - secondTie) / 2 * WarRules.WonWarReturns + secondTie * WarRules.TiedWarReturns;
        Assert.InRange(tie * WarRules.TieBetReturns, 0.8, 1);
        Assert.InRange(untied + tie * WarRules.FoldReturns, 0.8, 1);
        // The war doubles the stake, but only after a tie, so the average stake is 1 + tie.
        Assert.InRange((untied + tie * war) / (1 + tie), 0.8, 1);
    }

    void Say(string md)
    {
        var move = new NetObject();
        move.PutUtfString("md", md);
        guest.Say("MD", move);
    }
}
