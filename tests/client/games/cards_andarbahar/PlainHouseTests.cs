using Salon.Net;
using Salon.Tests.CardsAndarBahar;
using static Salon.Tests.CardsAndarBahar.AndarBaharHabits;

namespace Salon.Client.Tests.Games.CardsAndarBahar;

/// A house that tells no balance with a result or a refusal, and no house card with the time.
public sealed class PlainHouseTests : IDisposable
{
    readonly Evening evening = Evening.At("AndarBaharTimer", 1000);

    public void Dispose() => evening.Dispose();

    [Fact]
    public void The_win_is_added_once_and_the_next_round_opens_with_the_card_of_the_result()
    {
        evening.Bet("Andhar", 100);
        evening.Arrange(2);
        evening.House.Drop("MR");
        evening.Until(() => evening.House.Seconds > 40.3, 60);
        evening.House.TopUp(5);
        evening.Seconds(1);
        SayResult("200", "0");
        evening.AwaitWin();
        Assert.Equal((1105.0, 1105.0), (Table.ShownBalance, evening.House.Balance));

        evening.House.Drop("TIME");
        evening.Seconds(6);
        var time = new NetObject();
        time.PutUtfString("game_name", " andarbahartimer ");
        time.PutInt("timer", 3);
        evening.House.Say("TIME", time);
        evening.Seconds(3);
        Assert.Equal((true, "D9"), (Table.canBet, $"{Table.dealer.houseCard.Face}"));
    }

    [Fact]
    public void The_balance_after_a_refusal_counts()
    {
        evening.Bet("Andhar", 100);
        evening.House.RefuseNextBet();
        evening.House.Drop("INVALID_BET");
        evening.Until(() => evening.House.Seconds > 38, 60);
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
