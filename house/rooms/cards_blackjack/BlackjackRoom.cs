/*
 * Plays blackjack as a series of commands on one BlackjackPlay per player. Begin takes the bets
 * and deals, Move applies one command, and both return the play while it goes on or null once End
 * has paid it and sent "FINAL". After a hit, stand, double or split the round stays open even if
 * no hand is left to play: the next "GETACTIONS" then ends it. The deal and the insurance answer
 * can end it at once.
 */
using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.GameServer.CardsBlackjack;

/// <summary>
/// The money and the round must change together: doubling a hand of 10 raises Money by 10 and
/// doubles the hand in Round.
/// </summary>
public sealed record BlackjackPlay(Hand Money, BlackjackRound Round);

/// Blackjack with six decks, shuffled for every round.
public sealed class BlackjackRoom() : MovesRoom<BlackjackPlay>("Blackjack")
{
    /// <summary>
    /// The keys also name the replies, since Refuse adds "_RES" to them. "GETACTIONS" is missing
    /// here, so its refusal sends nothing.
    /// </summary>
    static readonly Dictionary<string, BJAction> moves = new()
    {
        ["DEAL"] = BJAction.DEAL,
        ["HIT"] = BJAction.HIT,
        ["STAND"] = BJAction.STAND,
        ["DOUBLE"] = BJAction.DOUBLEDOWN,
        ["SPLIT"] = BJAction.SPLIT,
        ["SURRENDER"] = BJAction.SURRENDER,
        ["INSURANCE"] = BJAction.INSURANCE,
    };

    protected override BlackjackPlay? Begin(Seat seat, string command, NetObject parameters)
    {
        if (command != "DEAL")
            throw new BetRefused("no cards are dealt");
        // The bets are checked before anything is staked, and the stake is taken before a result
        // is used up.
        var bets = ReadBets(parameters);
        var money = seat.Stake(bets.Sum(bet => bet.Stake));
        var play = new BlackjackPlay(money, new(new Shoe(Decks, Chance, PlayingCard.ParseAll(TakeResult())), bets));
        seat.Send("DEAL_RES", BlackjackAnswers.Deal(play));
        // With no hand left to play after the deal, "FINAL" follows "DEAL_RES" directly.
        return play.Round.Current == null ? End(seat, play) : play;
    }

    protected override BlackjackPlay? Move(Seat seat, BlackjackPlay play, string command, NetObject parameters)
    {
        var position = parameters.GetInt("betposition");
        if (command == "GETACTIONS")
            return TellActions(seat, play, position);
        var action = moves.GetValueOrDefault(command);
        var (money, round) = play;
        if (!round.Allows(position, action))
            throw new BetRefused("that move is not open");
        // Kept from before the move, because Current may then be the next hand or null, while the
        // reply is about this one.
        var hand = round.Current!;
        switch (action)
        {
            case BJAction.INSURANCE:
                return Insure(seat, play, parameters.GetBool("insured"));
            case BJAction.HIT:
                round.Hit();
                seat.Send("HIT_RES", BlackjackAnswers.Card(round, hand));
                break;
            case BJAction.STAND:
                round.Stand();
                seat.Send("STAND_RES", BlackjackAnswers.Taken());
                break;
            case BJAction.DOUBLEDOWN:
                // The raise comes first: if it fails, the round is still untouched. It also has to
                // use the stake from before the doubling.
                money.Raise(hand.Stake);
                round.Double();
                seat.Send("DOUBLE_RES", BlackjackAnswers.Card(round, hand));
                break;
            case BJAction.SPLIT:
                money.Raise(hand.Stake);
                // The round is split while the arguments are evaluated, so the message already
                // sees the first hand without the card it gave away.
                seat.Send("SPLIT_RES", BlackjackAnswers.Split(round, hand, round.Split()));
                break;
        }
        return play;
    }

    protected override void Finish(Seat seat, BlackjackPlay play)
    {
        var (money, round) = play;
        // The returns below depend on the dealer's final cards, so the round has to be finished
        // first.
        round.Finish();
        money.Pay(round.Hands.Sum(hand => hand.ReturnAgainst(round.Dealer)));
        // Records the dealer's cards first, then each hand: two hands make three groups.
        Settle(string.Join(" | ", round.Hands.Prepend(round.Dealer).Select(hand => string.Join(' ', hand.Cards))), money);
    }

    /// <summary>
    /// Only the round is written. Read gets the money back as its Hand argument.
    /// </summary>
    protected override string Write(BlackjackPlay play) => BlackjackNotes.Write(play.Round);

    protected override BlackjackPlay Read(Hand hand, string play) => new(hand, BlackjackNotes.Read(play, Chance));

    protected override void Refuse(Seat seat, string command, string reason)
    {
        if (moves.ContainsKey(command))
            seat.Send(command + "_RES", BlackjackAnswers.Refused());
    }

    /// Returns no cards to put on top of the shoe.
    protected override string DrawResult(Random chance) => "";

    protected override bool CanCome(string result) => PlayingCard.AreCards(result);

    /// <summary>
    /// Reads one bet per spot, in whole chips between MinBet and MaxBet. A missing array gives an
    /// empty list, while a repeated spot, 2.5 chips or NaN is refused.
    /// </summary>
    static List<(int Spot, double Stake)> ReadBets(NetObject parameters)
    {
        List<(int Spot, double Stake)> bets = [];
        foreach (INetObject sent in parameters.GetNetArray("dealbets") ?? new NetArray())
        {
            var spot = sent.GetInt("betposition");
            var stake = sent.GetDouble("betamount");
            if (!Spots.Contains(spot) || bets.Exists(bet => bet.Spot == spot) || stake is not (>= MinBet and <= MaxBet) || stake % 1 != 0)
                throw new BetRefused($"no {stake} on {spot}");
            bets.Add((spot, stake));
        }
        return bets;
    }

    BlackjackPlay? Insure(Seat seat, BlackjackPlay play, bool isInsured)
    {
        // Insure may move the round on to another hand, so the one being answered for is kept
        // here.
        var hand = play.Round.Current!;
        // Insurance costs half the stake, so a hand of 10 raises the money by 5.
        if (isInsured)
            play.Money.Raise(hand.Stake / 2);
        play.Round.Insure(isInsured);
        seat.Send("INSURANCE_RES", BlackjackAnswers.Insurance(hand));
        if (play.Round.Current == null)
            return End(seat, play);
        // While another hand still has to be asked, neither message is sent and the play simply
        // goes on.
        if (!play.Round.OffersInsurance)
            seat.Send("NOBJ", new());
        return play;
    }

    BlackjackPlay? TellActions(Seat seat, BlackjackPlay play, int position)
    {
        var hand = play.Round.Current;
        // With no hand left, the table must ask for Nobody. That request is what ends a round
        // after its last hit, stand, double or split.
        if (position != (hand?.Position ?? Nobody))
            throw new BetRefused($"it is not the turn of {position}");
        if (hand == null)
            return End(seat, play);
        seat.Send("GETACTIONS_RES", BlackjackAnswers.Actions(play.Round, hand));
        return play;
    }

    BlackjackPlay? End(Seat seat, BlackjackPlay play)
    {
        // Paying comes first, so that the balance in "FINAL" includes the returns.
        Finish(seat, play);
        seat.Send("FINAL", BlackjackAnswers.Final(play.Round, seat.Balance));
        return null;
    }
}
