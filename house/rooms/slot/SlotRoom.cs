/*
 * Runs a slot machine in which one command is a whole round. Handle passes "MD" to Spin, which
 * takes the stake, takes a result, pays the hand, settles it and then answers. Payout requests are
 * answered apart from that and touch no money.
 */
using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.Slot;

namespace Salon.GameServer.Slot;

/// Three reels of cards. A result is written "HA HK HQ". Each "MD" is answered by "INVALID_BET" or by one "MR", which has
/// no balance since the table keeps count itself.
public sealed class SlotRoom() : Room("ThreeReelSlots")
{
    public override double ShowingSeconds => 5;

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        if (command == "PAYOUTDETAILS_REQ")
            TellPayouts(seat);
        else if (command == "MD")
            Spin(seat, parameters);
    }

    /// <summary>
    /// The reels are drawn independently from the full deck, so the same card can appear more than
    /// once.
    /// </summary>
    protected override string DrawResult(Random chance) =>
        string.Join(' ', Enumerable.Range(0, SlotHands.Reels).Select(_ => PlayingCard.Deck[chance.Next(PlayingCard.Deck.Count)]));

    /// <summary>
    /// A result must have exactly one card for each reel, as Spin reads the cards without checking
    /// them again.
    /// </summary>
    protected override bool CanCome(string result) =>
        PlayingCard.AreCards(result) && PlayingCard.ParseAll(result).Length == SlotHands.Reels;

    static void TellPayouts(Seat seat)
    {
        var payouts = new NetObject();
        foreach (var hand in SlotHands.All)
            payouts.PutInt(hand.Key, hand.Pays);
        seat.Send("PAYOUTDETAILS", payouts);
    }

    void Spin(Seat seat, NetObject move)
    {
        Hand hand;
        try
        {
            // The stake comes before the result, so a refused spin uses up no result.
            hand = seat.Stake(StakeOf(move));
        }
        catch (Exception refusal) when (refusal is BetRefused or InvalidCastException)
        {
            Log($"refused {seat.Name}: {refusal.Message}");
            seat.Send("INVALID_BET", new());
            return;
        }
        var result = TakeResult();
        var cards = PlayingCard.ParseAll(result);
        // Pays multiplies the whole stake: a stake of 2 on a hand that pays 5 gives 10. Cards that
        // form no paying hand give 0.
        hand.Pay((double)hand.Stake * (SlotHands.Of(cards)?.Pays ?? 0));
        Settle(result, hand);
        Answer(seat, cards, hand.Number, hand.Win);
    }

    /// <summary>
    /// A message without "MDOS" yields null, which fits no range and is refused like a stake
    /// outside the limits. Both limits themselves are allowed.
    /// </summary>
    static double StakeOf(NetObject move) => move.GetNetObject("MDOS")?.GetDouble("totalbet") switch
    {
        >= SlotHands.MinBet and <= SlotHands.MaxBet and var stake => stake,
        var other => throw new BetRefused($"{other} is not within the limits"),
    };

    static void Answer(Seat seat, PlayingCard[] cards, long hand, decimal win)
    {
        var answer = new NetObject();
        answer.PutUtfString("slots", string.Join('`', cards));
        answer.PutUtfString("handid", hand.ToString());
        answer.PutUtfString("highlight", SlotHands.Highlight(cards));
        answer.PutDouble("winamt", (double)win);
        seat.Send("MR", answer);
    }
}
