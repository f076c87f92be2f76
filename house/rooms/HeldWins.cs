using Salon.Net;

namespace Salon.GameServer;

public static class HeldWins
{
    /// Moves the held win to the balance. Returns the "TAKE" that reports it, or only the balance if nothing was held.
    public static NetObject Take(Seat seat, bool areBetsSent)
    {
        var from = seat.HeldFrom;
        var win = seat.TakeHeld();
        // The balance in the message includes them.
        seat.Untold = 0;
        var message = new NetObject();
        message.PutUtfString("game_name ", seat.Room.Id);
        message.PutDouble("realchips", (double)seat.Balance);
        message.PutDouble("winamt", (double)win);
        message.PutUtfString("betssent", areBetsSent ? "1" : "0");
        message.PutDouble("betamt", (double)(from?.Stake ?? 0));
        message.PutUtfString("lastresult", from?.Result ?? "0");
        message.PutInt("handid", (int)(from?.Number ?? 0));
        return message;
    }
}
