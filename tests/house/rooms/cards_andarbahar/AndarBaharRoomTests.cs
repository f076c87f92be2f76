/*
 * Tests the timed Andar Bahar room with one guest, who joins before the tests begin and bets
 * through Play. The state received on joining is kept, because it names the house card of this
 * round and the one announced for the next. Waiting 41 s takes the round past its payout.
 */
using Salon.GameServer.CardsAndarBahar;

namespace Salon.GameServer.Tests.Games.CardsAndarBahar;

public sealed class AndarBaharRoomTests : IDisposable
{
    readonly TestHouse house = new(new AndarBaharRoom());
    readonly Guest guest;
    readonly NetObject state;
    readonly decimal first;

    public AndarBaharRoomTests()
    {
        guest = house.Guest("ann");
        state = guest.Join("AndarBaharTimer");
        // Makes sure that the balance covers the largest case, 30,000 + 20,010, so that it is not
        // refused for lack of chips.
        house.House.TopUp("ann", 100_000);
        first = house.House.BalanceOf("ann");
    }

    public void Dispose() => house.Dispose();

    [Theory]
    [InlineData("2", 100, 10)]
    [InlineData("0", 5, 10)]
    [InlineData("0", 10.5, 10)]
    [InlineData("0", 30_000, 20_010)]
    public void Bad_bets_are_refused_and_cost_nothing(string side, double amount, double onBahar)
    {
        Play((side, amount), ("1", onBahar));
        guest.Take("INVALID_BET");
        house.Wait(41);
        Assert.Equal("-1", guest.Take("MR").GetUtfString("winamount"));
        Assert.Equal(first, house.House.BalanceOf("ann"));
    }

    [Fact]
    public void Repeated_bets_count_once_and_the_next_house_card_is_the_one_announced()
    {
        var houseCard = state.GetUtfString("dealerCard")!;
        // Same rank, other suit: the first card dealt already matches and goes to Bahar, so Andar
        // gets none.
        var match = (houseCard[0] == 'S' ? "H" : "S") + houseCard[1];
        house.House.NextResult("AndarBaharTimer", match);
        Play(("1", 100));
        Play(("1", 100));
        house.Wait(41);
        var dealt = guest.Take("PMR");
        Assert.Equal((match, ""), (dealt.GetUtfString("cardsForBahar"), dealt.GetUtfString("cardsForAndar")));
        // A stake of 100 gains 90; two counted stakes would gain 180.
        Assert.Equal(first + 90, house.House.BalanceOf("ann"));
        house.Wait(5);
        var next = guest.Join("AndarBaharTimer");
        Assert.Equal(state.GetUtfString("nextHandDealerCard"), next.GetUtfString("dealerCard"));
        Assert.Equal($"1-{houseCard}", next.GetUtfString("pastresults"));
    }

    void Play(params (string Side, double Amount)[] bets) =>
        guest.Say("PLAY", Guest.Move([.. bets.Select(bet => (1, bet.Side, bet.Amount))]));
}
