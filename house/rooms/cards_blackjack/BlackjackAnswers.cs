/*
 * Builds the messages that BlackjackRoom sends, from the round as it stands at the moment of the
 * call. A move must therefore be made on the round before its answer is built. Answers to moves
 * start from Taken, which sets the status, while Actions and Final carry none. Deal and Split
 * describe hands through Decks, and the codes of the open moves come from ActionCodes throughout.
 */
using Salon.Net;
using Salon.Rules.CardsBlackjack;

namespace Salon.GameServer.CardsBlackjack;

/// The messages of the blackjack room. Only the final one reveals the dealer's hidden card.
static class BlackjackAnswers
{
    const int NotAccepted = 101;

    public static NetObject Taken() => Status(BlackjackRules.Accepted, "ok");

    public static NetObject Refused() => Status(NotAccepted, "refused");

    public static NetObject Deal(BlackjackPlay play)
    {
        // The sum covers the open card alone: with a 7 open and a king hidden, the table is told
        // 7, not 17.
        var open = play.Round.Dealer.Cards[0];
        var answer = Taken();
        answer.PutUtfString("handid", $"{play.Money.Number}");
        answer.PutUtfString("dealerCard", $"{open}");
        answer.PutUtfString("dealercardsum", $"{BlackjackRules.Count([open]).Total}");
        // All hands are listed here, while Split lists only the two it made.
        answer.PutNetArray("decksdata", Decks(play.Round, play.Round.Hands));
        answer.PutBool("insurance", play.Round.OffersInsurance);
        return answer;
    }

    public static NetObject Card(BlackjackRound round, BlackjackHand hand)
    {
        var answer = Taken();
        answer.PutInt("currentpos", hand.Position);
        // The last card is the one just drawn, so this must follow the hit or the double. The hand
        // is passed in because the round may already have moved on to the next one.
        answer.PutUtfString("card", $"{hand.Cards[^1]}");
        answer.PutUtfString("cardssum", hand.TotalText);
        answer.PutInt("result", (int)hand.OwnResult);
        answer.PutIntArray("validactions", ActionCodes(round, hand));
        return answer;
    }

    /// <summary>
    /// Both hands are sent again, since the split changed the cards and open moves of the first as
    /// well. The stake is that of the new hand.
    /// </summary>
    public static NetObject Split(BlackjackRound round, BlackjackHand first, BlackjackHand second)
    {
        var answer = Taken();
        answer.PutDouble("betamount", second.Stake);
        answer.PutNetArray("decksdata", Decks(round, [first, second]));
        return answer;
    }

    public static NetObject Insurance(BlackjackHand hand)
    {
        var answer = Taken();
        // Read from the hand, so the round must have taken the player's choice already.
        answer.PutDouble("insuranceAmount", hand.Insurance);
        return answer;
    }

    public static NetObject Actions(BlackjackRound round, BlackjackHand hand)
    {
        var answer = new NetObject();
        answer.PutIntArray("validactions", ActionCodes(round, hand));
        return answer;
    }

    /// <summary>
    /// Needs a finished round and the balance after payment. The winamounts are the same returns
    /// that the room adds up to pay: hands returning 20 and 0 show 20 and 0, and 20 was paid.
    /// </summary>
    public static NetObject Final(BlackjackRound round, decimal balance)
    {
        var hands = new NetArray();
        foreach (var hand in round.Hands)
        {
            var message = new NetObject();
            message.PutInt("deckposition", hand.Position);
            message.PutDouble("winamount", hand.ReturnAgainst(round.Dealer));
            // Unlike the result in Decks and Card, which is the hand's own, this one is measured
            // against the dealer.
            message.PutInt("result", (int)hand.ResultAgainst(round.Dealer));
            hands.AddNetObject(message);
        }
        var answer = new NetObject();
        answer.PutDouble("realchips", (double)balance);
        answer.PutUtfStringArray("dealerCards", CardCodes(round.Dealer));
        answer.PutUtfString("dealercardsum", $"{round.Dealer.Total}");
        answer.PutInt("dealerresult", (int)round.Dealer.OwnResult);
        answer.PutNetArray("finalbetposinfo", hands);
        return answer;
    }

    static NetObject Status(int status, string comment)
    {
        var answer = new NetObject();
        answer.PutInt("status", status);
        answer.PutUtfString("comment", comment);
        return answer;
    }

    /// <summary>
    /// Describes the given hands in their order. The round is needed only to find which moves each
    /// hand has open.
    /// </summary>
    static NetArray Decks(BlackjackRound round, IEnumerable<BlackjackHand> hands)
    {
        var decks = new NetArray();
        foreach (var hand in hands)
        {
            var message = new NetObject();
            message.PutInt("deckposition", hand.Position);
            message.PutUtfStringArray("cardslist", CardCodes(hand));
            message.PutIntArray("nextactions", ActionCodes(round, hand));
            message.PutUtfString("cardssum", hand.TotalText);
            message.PutInt("result", (int)hand.OwnResult);
            decks.AddNetObject(message);
        }
        return decks;
    }

    static string[] CardCodes(BlackjackHand hand) => [.. hand.Cards.Select(card => $"{card}")];

    /// <summary>
    /// The enum values themselves go out, so renumbering BJAction would change what tables read.
    /// </summary>
    static int[] ActionCodes(BlackjackRound round, BlackjackHand hand) => [.. round.ActionsOf(hand).Select(action => (int)action)];
}
