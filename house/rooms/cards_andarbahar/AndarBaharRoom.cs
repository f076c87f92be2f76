using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsAndarBahar;

namespace Salon.GameServer.CardsAndarBahar;

/// Andar bahar with one deck. The house card is open from the start of the round. The others are drawn when betting
/// closes, and the round lasts as long as the tables take to deal them.
public sealed class AndarBaharRoom() : KitRoom(AndarBaharRules.Room, new AndarBaharGame(), AndarBaharRules.Cycle)
{
    /// No second below 2 is ever sent to a table, so none should ask any earlier.
    const int FirstSecond = 2;

    PlayingCard houseCard, nextHouseCard;

    public override double ShowingSeconds => IsDrawn ? UntilNextRound.TotalSeconds : base.ShowingSeconds;

    protected override string BetCommand => "PLAY";

    protected override bool SecondBetsReplace => true;

    protected override bool TellsLatecomers => true;

    protected override void Open()
    {
        houseCard = AnyCard();
        nextHouseCard = AnyCard();
        base.Open();
    }

    protected override void OnRoundBegan()
    {
        houseCard = nextHouseCard;
        nextHouseCard = AnyCard();
        base.OnRoundBegan();
    }

    protected override string TakeResult() => $"{AndarBaharDeal.Against(houseCard, Chance, PlayingCard.ParseAll(base.TakeResult()))}";

    protected override int LengthOf(string result) => AndarBaharRules.LengthOfRound(AndarBaharDeal.Parse(result).Cards.Count);

    protected override string PastText(string result)
    {
        var deal = AndarBaharDeal.Parse(result);
        return $"{(int)deal.Winner}-{deal.HouseCard}";
    }

    protected override void Describe(Seat seat, NetObject state)
    {
        base.Describe(seat, state);
        PutHouseCards(state);
    }

    /// Adds the house card to the time, for a table that missed the last result.
    protected override NetObject Time()
    {
        var time = base.Time();
        time.PutUtfString("dealerCard", $"{houseCard}");
        return time;
    }

    protected override NetObject Announcement(string result)
    {
        var deal = AndarBaharDeal.Parse(result);
        var message = new NetObject();
        message.PutUtfString("cardsForAndar", string.Join('|', deal.RowOf(BetPos.Andhar)));
        message.PutUtfString("cardsForBahar", string.Join('|', deal.RowOf(BetPos.Bahar)));
        return message;
    }

    protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result)
    {
        var message = base.Answer(seat, hand, bets, result);
        if (hand == null)
            message.PutUtfString("winamount", AndarBaharRules.NoWin);
        message.PutUtfString("result", $"{(int)AndarBaharDeal.Parse(result).Winner}");
        message.PutUtfString("nextHandStart", Milliseconds(TimeSpan.FromSeconds(Math.Round(UntilNextRound.TotalSeconds) + FirstSecond)));
        PutHouseCards(message);
        return message;
    }

    PlayingCard AnyCard() => new Shoe(1, Chance).Draw();

    void PutHouseCards(NetObject message)
    {
        message.PutUtfString("dealerCard", $"{houseCard}");
        message.PutUtfString("nextHandDealerCard", $"{nextHouseCard}");
    }
}

/// The result that is drawn or arranged is only the top of the deck: the room deals the rest.
sealed class AndarBaharGame() : BoardGame(AndarBaharRules.Board)
{
    public override Wager Accept(NetObject move)
    {
        var wager = base.Accept(move);
        return wager with { PaysBack = result => wager.PaysBack($"{(int)AndarBaharDeal.Parse(result).Winner}") };
    }

    public override string Draw(Random chance) => "";

    public override bool CanCome(string result) => PlayingCard.AreCards(result);
}
