using Salon.Client.GameKit;
using Salon.Net;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// The house's "MR" message for any move. Values that a move doesn't have are 0 or empty.
public sealed record BingoAnswer
{
    public BingoMove Move { get; private init; }
    public string Hand { get; private init; } = "";
    public bool IsGameOver { get; private init; }
    public double Win { get; private init; }
    public double JackpotWin { get; private init; }
    public double Pot { get; private init; }
    public int Stars { get; private init; }
    public double Balance { get; private init; }

    public int[] Numbers { get; private init; } = [];
    public bool IsBonus { get; private init; }
    public string[] TicketWins { get; private init; } = [];
    public string WinOn { get; private init; } = "";

    /// With the rank first: "AH".
    public string Card { get; private init; } = "";

    /// With the suit first, like the names of the pictures: "HA".
    public string CardName => string.Concat(Card.Reverse());

    /// Whether the house refused the move: the answer has no hand, no draw and no card.
    public bool IsRefusal => Hand == "0" && TicketWins.Length == 0 && Card == "";

    public static BingoAnswer Read(NetObject message)
    {
        var move = (BingoMove)message.GetInt("prevstate");
        return new()
        {
            Move = move,
            Hand = Text("handid"),
            IsGameOver = message.GetBool("gameover"),
            Win = message.Amount("winamount"),
            JackpotWin = CanWinJackpot(move) || message.ContainsKey("jackpotwinamount") ? message.Amount("jackpotwinamount") : 0,
            Pot = message.Amount("jackpotamt"),
            Stars = message.GetInt("jackpot"),
            Balance = message.Amount("realchips"),
            Numbers = [.. Enumerable.Range(1, BingoRules.Side).Select(letter => message.GetInt($"result{letter}"))],
            IsBonus = message.GetBool("bonusimage"),
            TicketWins = Text("winontickets") is { Length: > 0 } wins ? [.. wins.Split('\'').Select(AmountOf)] : [],
            WinOn = Text("winon"),
            Card = Text("doubleupcard"),
        };

        string Text(string key) => message.GetUtfString(key) ?? "";

        static bool CanWinJackpot(BingoMove move) => move is BingoMove.Play or BingoMove.DoubleUp;

        static string AmountOf(string entry) => entry.Split(':').ElementAtOrDefault(1) ?? "";
    }
}
