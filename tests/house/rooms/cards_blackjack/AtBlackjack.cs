/*
 * Gives blackjack tests a seated guest and the two kinds of message he sends: Deal puts all bets
 * into one DEAL, and Move names a command and the position it is for.
 */
using Salon.GameServer.CardsBlackjack;

namespace Salon.GameServer.Tests.Games.CardsBlackjack;

public abstract class AtBlackjack() : GuestInRoom(new BlackjackRoom(), "Blackjack")
{
    protected void Deal(params (int Spot, double Stake)[] bets)
    {
        var sent = new NetArray();
        foreach (var (spot, stake) in bets)
        {
            var bet = new NetObject();
            bet.PutInt("betposition", spot);
            bet.PutDouble("betamount", stake);
            sent.AddNetObject(bet);
        }
        var deal = new NetObject();
        deal.PutNetArray("dealbets", sent);
        guest.Say("DEAL", deal);
    }

    /// <summary>
    /// GETACTIONS is sent with -1, which stands for no single hand.
    /// </summary>
    protected void Move(string command, int position)
    {
        var move = new NetObject();
        move.PutInt("betposition", position);
        guest.Say(command, move);
    }
}
