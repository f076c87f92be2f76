using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceTwister;

sealed class TwisterGame() : DiceGame(TwisterRules.Board)
{
    public override Wager Accept(NetObject move)
    {
        var wager = base.Accept(move);
        var faces = wager.Bets.Where(bet => bet.Type == (int)TwisterBet.Face).DistinctBy(bet => bet.Position).Count();
        return faces <= TwisterRules.MostFaces ? wager : throw new BetRefused($"bets on {faces} faces are too many");
    }

    public override NetObject Result(int[] dice, Hand? hand, decimal balance)
    {
        var told = TextResult(dice, hand, balance);
        told.PutUtfString("comment", "0");
        told.PutUtfString("hmlflag", TwisterRules.RangeFlags[TwisterRules.RangeOf(dice.Sum())]);
        told.PutUtfString("eomflag", TwisterRules.ParityFlags[TwisterRules.ParityOf(dice)]);
        told.PutUtfString("totalflag", $"{dice.Sum() - TwisterRules.LowestTotal}");
        return told;
    }

    /// Returns the refusal with a text that the table shows.
    public override NetObject Refusal() => Comment("Your bets were not taken. Please try again.");

    protected override NetObject Limits()
    {
        var told = new NetObject();
        told.PutDouble("MINBET", Board.TableMin);
        told.PutDouble("MAXBET", Board.TableMax);
        told.PutInt("MAXSTRAIGHTPLAYS", TwisterRules.MostFaces);
        return told;
    }

    protected override NetObject Payouts()
    {
        var told = new NetObject();
        foreach (var (key, pays) in TwisterPayouts.Keys.Zip(TwisterRules.Payouts.All()))
            told.PutDouble(key, pays);
        told.PutDoubleArray("total", [.. TwisterRules.Payouts.Totals]);
        return told;
    }
}
