/*
 * Checks how the Andar Bahar table keeps its balance and house card when the house says less than
 * usual. Several cases place a bet, suppress one of the house's own messages and say a barer one
 * by hand in its place, the round result through `SayResult`. The assertions then look at the
 * balance shown, often beside the one the house keeps, or at the scene the player ends in. A
 * message has to be dropped or delayed before the house is due to send it.
 */
using Salon.Net;
using Salon.Tests.CardsAndarBahar;
using static Salon.Tests.CardsAndarBahar.AndarBaharHabits;

namespace Salon.Client.Tests.Games.CardsAndarBahar;

/// A house that sends no balance with a result or a refusal, and no house card with the time.
public sealed class PlainHouseTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each case, so no stake or suppressed message carries over
    /// to the next one.
    /// </summary>
    readonly Evening evening = Evening.At("AndarBaharTimer", 1000);

    public void Dispose() => evening.Dispose();

    [Fact]
    public void The_win_is_added_once_and_the_next_round_opens_with_the_house_card_from_the_result()
    {
        evening.Bet("Andhar", 100);
        evening.Arrange(2);
        evening.House.Drop("MR");
        evening.Until(() => evening.House.Seconds > 40.3, 60);
        evening.House.TopUp(5);
        evening.Seconds(1);
        // The stake of 100 has left 900 and the top-up made it 905, so a win of 200 added once
        // gives 1105; added twice it would give 1305.
        SayResult("200", "0");
        evening.AwaitWin();
        Assert.Equal((1105.0, 1105.0), (Table.ShownBalance, evening.House.Balance));

        evening.House.Drop("TIME");
        evening.Seconds(6);
        // This TIME names no card, so D9 can come only from `nextHandDealerCard` in the result.
        // The padded lower-case name must still be taken as this table's.
        var time = new NetObject();
        time.PutUtfString("game_name", " andarbahartimer ");
        time.PutInt("timer", 3);
        evening.House.Say("TIME", time);
        evening.Seconds(3);
        Assert.Equal((true, "D9"), (Table.canBet, $"{Table.dealer.houseCard.Face}"));
    }

    [Fact]
    public void A_balance_sent_after_a_refusal_is_adopted()
    {
        evening.Bet("Andhar", 100);
        evening.House.RefuseNextBet();
        evening.House.Drop("INVALID_BET");
        evening.Until(() => evening.House.Seconds > 38, 60);
        // The bare refusal says nothing about chips. If the table both returned the stake of 100
        // and added to the balance that follows, it would show more than 1000.
        evening.House.Say("INVALID_BET", new());
        var balance = new NetObject();
        balance.PutDouble("realchips", 1000);
        evening.House.Say("refreshChips", balance);
        evening.House.Drop("MR");
        evening.Seconds(3);
        SayResult("-1", "1");
        evening.AwaitWin();
        Assert.Equal((1000.0, 1000.0), (Table.ShownBalance, evening.House.Balance));
    }

    /// In this case, the client can't know whether the balance includes the win.
    [Theory]
    [InlineData("200", "Loading")]
    [InlineData("0", "AndarBaharTimer")]
    public void A_top_up_without_its_amount_never_counts_a_win_twice(string win, string scene)
    {
        evening.Bet("Andhar", 100);
        evening.Arrange(win == "0" ? 1 : 2);
        evening.House.Drop("MR");
        evening.Until(() => evening.House.Seconds > 40.3, 60);
        evening.House.Drop("refreshChips");
        evening.House.TopUp(5);
        var balance = new NetObject();
        balance.PutDouble("realchips", evening.House.Balance);
        // Gives the new balance but not how much was added. With a win of 200 the table can't tell
        // whether to add it and gives up to Loading; with a win of 0 both readings agree, so play
        // goes on.
        evening.House.Say("refreshChips", balance);
        evening.Seconds(0.5);
        SayResult(win, win == "0" ? "1" : "0");
        evening.Seconds(3);
        Assert.Equal(scene, Evening.Scene);
        if (scene != "Loading")
            Assert.Equal(evening.House.Balance, Table.ShownBalance);
    }

    [Theory]
    [InlineData("before")]
    [InlineData("without")]
    public void A_result_may_come_before_or_without_its_cards(string how)
    {
        evening.Bet("Andhar", 100);
        evening.Arrange(2);
        if (how == "before")
            evening.House.Delay("PMR", 2);
        else
            evening.House.Drop("PMR");
        evening.AwaitWin();
        // The win is paid in both cases, 1000 - 100 + 200 = 1100, whether or not the two cards
        // ever reach the table.
        Assert.Equal((how == "before" ? 2 : 0, 1100.0), (Table.dealer.ActiveCards.Count, Table.ShownBalance));
    }

    [Theory]
    [InlineData("pastresults")]
    [InlineData("dealerCard")]
    public void An_unreadable_room_state_leads_to_the_sign_in(string key)
    {
        Evening.Table.LevelSelect();
        evening.UntilScene("MainMenu");
        // Puts a number where a string belongs and moves the string to the unused key `was`, which
        // keeps the frame valid JSON. The relay is set in the menu, so that it catches the state
        // sent on sitting down.
        evening.House.Relay = frame => frame.Replace($"\"{key}\":[\"s\",", $"\"{key}\":[\"i\",7],\"was\":[\"s\",");
        evening.SitDown("AndarBaharTimer");
        evening.UntilScene("Loading", within: 2);
    }

    void SayResult(string win, string side)
    {
        var result = new NetObject();
        result.PutUtfString("winamount", win);
        result.PutUtfString("result", side);
        result.PutUtfString("nextHandStart", "5000");
        result.PutUtfString("dealerCard", "HA");
        result.PutUtfString("handid", "7");
        result.PutUtfString("nextHandDealerCard", "D9");
        evening.House.Say("MR", result);
    }
}
