using Salon.Net;

namespace Salon.GameServer;

/// The commands that a signed-in player can send from anywhere. All others are for the room he is in.
static class SessionCommands
{
    /// This game runs on the player's machine and has no room, but a lobby only shows games that the house lists.
    const string CrashGame = "Tamber";

    public static void Obey(House house, Player player, string command, NetObject parameters)
    {
        var answer = new NetObject();
        switch (command)
        {
            case "getrooms":
                answer.PutUtfString("listrooms", string.Join('`', house.Rooms.Select(room => room.Id).Append(CrashGame)));
                player.Send("availRooms", answer);
                break;
            case "getchips":
                if (player.Seat == null)
                    house.Refill(player);
                answer.PutDouble("realchips", (double)player.Balance);
                player.Send("chips", answer);
                break;
            case "getssid":
                answer.PutUtfString("id", player.Name);
                answer.PutUtfString("username", player.Name);
                player.Send("ssid", answer);
                break;
            case "HTBT":
                break;
            default:
                player.Seat?.Room.Take(player.Seat, command, parameters);
                break;
        }
    }
}
