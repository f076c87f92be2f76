using Salon.Net;
using Salon.Rules.WheelCricket;

namespace Salon.GameServer.WheelCricket;

public static class CricketWheelRooms
{
    const string Command = "R1";

    static readonly CricketGame game = new();
    static readonly WheelAnswers answers = new(CricketBoard.Pays, "result");

    public static Room[] All() => [new PlainRoom(), new TimerRoom()];

    sealed class PlainRoom() : WheelRoom("KivoCricket", game, answers)
    {
        protected override string BetCommand => Command;
    }

    sealed class TimerRoom() : CountedWheelRoom("KivoCricketTimer", game, answers)
    {
        protected override string BetCommand => Command;
    }

    /// The total "betamt" that the table sends along is ignored.
    sealed class CricketGame() : BoardGame(CricketBoard.Board, CricketBoard.Pays.AllOdds)
    {
        protected override List<Bet> Read(NetObject move) =>
            BetsText.TryRead(move.GetUtfString("md"))?.ConvertAll(bet => new Bet(bet.Type, bet.Position, bet.Amount))
            ?? throw new BetRefused("the bets can't be read");
    }
}
