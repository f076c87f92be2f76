/*
 * Builds the messages for the deal, the insurance answer and the moves. At supplies the object
 * with the position, to which Deal and Insurance add their own fields; CommandOf gives the
 * command's name separately.
 */
using Salon.Net;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// The table's requests to the house.
static class BlackjackRequests
{
    /// Returns the command for a move; null if the action isn't a move.
    public static string? CommandOf(BJAction action) => action switch
    {
        BJAction.HIT or BJAction.STAND or BJAction.SPLIT or BJAction.SURRENDER => $"{action}",
        BJAction.DOUBLEDOWN => "DOUBLE",
        _ => null,
    };

    /// <summary>
    /// Puts every spot it is given into the list, in the same order and without checking the bet,
    /// so the caller chooses which spots take part.
    /// </summary>
    public static NetObject Deal(IEnumerable<SDeckInfo> spots)
    {
        var bets = new NetArray();
        foreach (var spot in spots)
        {
            var bet = At(spot.deckPos);
            bet.PutDouble("betamount", spot.totalBetPlaced);
            bets.AddNetObject(bet);
        }
        var deal = new NetObject();
        deal.PutNetArray("dealbets", bets);
        return deal;
    }

    public static NetObject Insurance(int position, bool insured)
    {
        var answer = At(position);
        answer.PutBool("insured", insured);
        return answer;
    }

    public static NetObject At(int position)
    {
        var move = new NetObject();
        move.PutInt("betposition", position);
        return move;
    }
}
