using Salon.Client.GameKit;

namespace Salon.Client.Bingo;

public static class BingoTables
{
    public static TableEntry[] Tables => [new("Bingo", BingoScene.Build, BingoPoster.Poster)];
}
