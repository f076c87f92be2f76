using System.Globalization;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelRiches;

namespace Salon.GameServer.WheelRiches;

/// Free spins are drawn and paid with the hand that wins them, and only announced one by one. So the player can't lose
/// any by leaving, or if the house stops.
public sealed class RichesRoom() : MovesRoom<Queue<RichesRoom.FreeSpin>>("WheelOfRiches")
{
    public sealed record FreeSpin(int Number, decimal Win);

    readonly RichesGame game = new();

    public override bool Owes(Seat seat) => PlayOf(seat) != null;

    protected override void PutBalance(NetObject state, double balance)
    {
        var player = new NetObject();
        base.PutBalance(player, balance);
        state.PutNetObject("userinfo", player);
    }

    /// Sends payouts and limits. The table also has labels for spots that aren't on this board; they get what such a spot
    /// would win.
    protected override void Welcome(Seat seat)
    {
        seat.Send("PAYOUT", Texts(
            ("straight", RichesBoard.NumberWins), ("split", 13.5m), ("onerow", 8.6m), ("tworow", 3.8m), ("corner", 6.2m),
            ("column", 1.4m), ("evenodd", RichesBoard.HalfWins), ("redblack", RichesBoard.ColorWins), ("dozen", 1.4m)));
        var board = game.Board;
        var number = board.Find(RichesBoard.Straight, "0")!.Max;
        var outside = board.Find(RichesBoard.Outside, "1")!.Max;
        seat.Send("betdetails", Texts(
            ("minbet", board.TableMin), ("maxbet", board.TableMax), ("maxstraightbet", number), ("maxcornerbet", number),
            ("minrowbet", board.TableMin), ("maxrowsbet", number),
            ("maxoddevenbet", outside), ("maxdiamondsbet", outside), ("maxhalfsbet", outside)));
    }

    protected override Queue<FreeSpin>? Begin(Seat seat, string command, NetObject parameters)
    {
        if (command != "MD" || AsksForFreeSpin(parameters))
            return null;
        var wager = game.Accept(parameters);
        var hand = seat.Stake(wager.Total);
        var result = TakeResult();
        var numbers = ResultNumbers.Read(result);
        var spins = new Queue<FreeSpin>(numbers[0] == RichesBoard.FreeSpins
            ? numbers[1..].Select(number => new FreeSpin(number, Chips.Rounded(wager.PaysBack($"{number}"))))
            : []);
        hand.Pay(wager.PaysBack(result));
        Settle(result, hand);

        var untold = spins.Sum(spin => spin.Win);
        var message = Answer(hand.Number, "0", numbers[0], hand.Win - untold, seat.Balance - untold);
        message.PutBool("freespin", spins.Count > 0);
        message.PutInt("freespincount", spins.Count);
        message.PutBool("bonus", numbers[0] == RichesBoard.Bonus);
        message.PutUtfString("bonusvalue", numbers[0] == RichesBoard.Bonus ? $"{numbers[1]}" : "");
        seat.Send("MR", message);
        return spins.Count > 0 ? spins : null;
    }

    protected override Queue<FreeSpin>? Move(Seat seat, Queue<FreeSpin> spins, string command, NetObject parameters)
    {
        if (command != "MD")
            return spins;
        if (!AsksForFreeSpin(parameters))
            throw new BetRefused("free spins are still to be played");
        var spin = spins.Dequeue();
        var message = new NetObject();
        message.PutUtfString("freespinresult", $"{spin.Number}");
        message.PutUtfString("freespinwin", Chips.Text(spin.Win));
        message.PutUtfString("realchips", Chips.Text(ToldBalance(seat)));
        message.PutInt("remainingspins", spins.Count);
        seat.Send("MRFS", message);
        if (spins.Count > 0)
            return spins;
        RefillLater(seat);
        return null;
    }

    protected override void Finish(Seat seat, Queue<FreeSpin> spins)
    {
    }

    protected override void Refuse(Seat seat, string command, string reason) =>
        seat.Send("MR", Answer(0, "Bets were not accepted", 0, 0, ToldBalance(seat)));

    protected override string DrawResult(Random chance) => game.Draw(chance);

    protected override bool CanCome(string result) => game.CanCome(result);

    decimal ToldBalance(Seat seat) => seat.Balance - (PlayOf(seat)?.Sum(spin => spin.Win) ?? 0);

    static bool AsksForFreeSpin(NetObject move) =>
        move.GetNetArray("MDOS")?.OfType<INetObject>().Any(item => item.ContainsKey("freespin")) == true;

    static NetObject Answer(long hand, string comment, int pocket, decimal win, decimal balance)
    {
        var message = new NetObject();
        message.PutUtfString("handid", $"{hand}");
        message.PutUtfString("wheelresult", $"{pocket}");
        message.PutUtfString("comment", comment);
        message.PutUtfString("winamount", Chips.Text(win));
        message.PutUtfString("realchips", Chips.Text(balance));
        return message;
    }

    static NetObject Texts(params (string Key, decimal Value)[] values)
    {
        var message = new NetObject();
        foreach (var (key, value) in values)
            message.PutUtfString(key, value.ToString(CultureInfo.InvariantCulture));
        return message;
    }
}
