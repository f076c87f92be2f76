/*
 * Adds the twister rules to the common dice game. Accept limits how many faces a player may bet
 * on, after the base class has read the wager. Result extends the common text result with flags
 * for range, parity and total, while Limits and Payouts answer the tables' requests.
 */
using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceTwister;

sealed class TwisterGame() : DiceGame(TwisterRules.Board)
{
    public override Wager Accept(NetObject move)
    {
        var wager = base.Accept(move);
        // Several bets on one face count once: bets on positions 1, 1 and 4 make two faces.
        var faces = wager.Bets.Where(bet => bet.Type == (int)TwisterBet.Face).DistinctBy(bet => bet.Position).Count();
        return faces <= TwisterRules.MaxFaces ? wager : throw new BetRefused($"bets on {faces} faces are too many");
    }

    public override NetObject Result(int[] dice, Hand? hand, decimal balance)
    {
        var message = TextResult(dice, hand, balance);
        message.PutUtfString("comment", "0");
        message.PutUtfString("hmlflag", TwisterRules.RangeFlags[TwisterRules.RangeOf(dice.Sum())]);
        message.PutUtfString("eomflag", TwisterRules.ParityFlags[TwisterRules.ParityOf(dice)]);
        // The total is sent as an offset, so the lowest total gives 0 and the next one 1.
        message.PutUtfString("totalflag", $"{dice.Sum() - TwisterRules.LowestTotal}");
        return message;
    }

    /// Returns the refusal with a text that the table shows.
    public override NetObject Refusal() => Comment("Your bets were not taken. Please try again.");

    protected override NetObject Limits()
    {
        var message = new NetObject();
        message.PutDouble("MINBET", Board.TableMin);
        message.PutDouble("MAXBET", Board.TableMax);
        message.PutInt("MAXSTRAIGHTPLAYS", TwisterRules.MaxFaces);
        return message;
    }

    protected override NetObject Payouts()
    {
        var message = new NetObject();
        // Keys and payouts are matched by order alone, and Zip drops whatever is left over on the
        // longer side, so both lists must change together.
        foreach (var (key, pays) in TwisterPayouts.Keys.Zip(TwisterRules.Payouts.All()))
            message.PutDouble(key, pays);
        message.PutDoubleArray("total", [.. TwisterRules.Payouts.Totals]);
        return message;
    }
}
