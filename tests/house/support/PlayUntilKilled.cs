namespace Salon.GameServer.Tests;

/// Plays as fast as it can, in a process that the test will kill, and writes down the hands that the house reported.
static class PlayUntilKilled
{
    public const string Argument = "--play-until-killed";

    public static void In(string folder)
    {
        var clock = new ManualClock();
        var ledger = Ledger.Open(new HouseFolder(folder).Accounts, clock);
        var house = new House(CoinRooms.All(), new() { Clock = clock, Ledger = ledger, Passwords = new Passwords(1) });
        var untimed = Guest.At(house, clock, "ann", CoinRooms.Untimed);
        Guest[] timed = [Guest.At(house, clock, "bob", CoinRooms.Timed), Guest.At(house, clock, "cem", CoinRooms.Timed)];
        while (true)
        {
            untimed.Bet(("heads", 3), ("tails", 2));
            foreach (var guest in timed)
                guest.Bet(("heads", 1));
            clock.Advance(TimeSpan.FromSeconds(30));
            foreach (var guest in timed.Append(untimed))
                Console.WriteLine(guest.Take("MR").GetUtfString("handid"));
        }
    }
}
