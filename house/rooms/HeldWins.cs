using Salon.Net;

namespace Salon.GameServer;

public static class HeldWins
{
    /// Moves the held win to the balance. Returns the "TAKE" that reports it, or only the balance if nothing was held.
    public static NetObject Take(Seat seat, bool areBetsSent)
    {
        var from = seat.HeldFrom;
        var win = seat.TakeHeld();
        var told = new NetObject();
        told.PutUtfString("game_name ", seat.Room.Id);
        told.PutDouble("realchips", (double)seat.Balance);
        told.PutDouble("winamt", (double)win);
        told.PutUtfString("betssent", areBetsSent ? "1" : "0");
        told.PutDouble("betamt", (double)(from?.Stake ?? 0));
        told.PutUtfString("lastresult", from?.Result ?? "0");
        told.PutInt("handid", (int)(from?.Number ?? 0));
        return told;
    }
}
