using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceSicBo;

sealed class SicBoGame() : DiceGame(SicBoRules.Board)
{
    static readonly (SicBoBet Bet, string Name)[] limited =
    [
        (SicBoBet.OneDie, "single"), (SicBoBet.Double, "double"), (SicBoBet.Pair, "paircombination"), (SicBoBet.Triple, "triple"),
        (SicBoBet.AnyTriple, "anytriple"), (SicBoBet.SmallOrBig, "smallbig"),
    ];

    public override NetObject Result(int[] dice, Hand? hand, decimal balance)
    {
        var told = Comment("0");
        for (var i = 0; i < dice.Length; i++)
            told.PutInt($"result{i + 1}", dice[i]);
        told.PutInt("smallbigpos", Won(SicBoBet.SmallOrBig).FirstOrDefault(-1));
        told.PutInt("pairwinpositions", Won(SicBoBet.Double).FirstOrDefault(0));
        told.PutInt("tripletpositions", Won(SicBoBet.Triple).FirstOrDefault(0));
        told.PutInt("totalwinpositions", Won(SicBoBet.Total).FirstOrDefault(-1));
        told.PutIntArray("paircombinationwinpositions", [.. Won(SicBoBet.Pair).DefaultIfEmpty(-1)]);
        told.PutUtfString("handid", $"{hand?.Number ?? 0}");
        told.PutDouble("realchips", (double)balance);
        told.PutDouble("winamount", (double)(hand?.Win ?? 0));
        return told;

        IEnumerable<int> Won(SicBoBet bet) =>
            Board.Spots.Where(spot => spot.Type == (int)bet && spot.Returns(dice) > 0).Select(spot => int.Parse(spot.Position));
    }

    public override NetObject Refusal() => Comment("1");

    protected override NetObject Limits()
    {
        var told = new NetObject();
        told.PutDouble("minbet", Board.TableMin);
        told.PutDouble("maxbet", Board.TableMax);
        foreach (var (bet, name) in limited)
        {
            var spot = Board.Spots.First(spot => spot.Type == (int)bet);
            told.PutDouble($"min{name}bet", spot.Min);
            told.PutDouble($"max{name}bet", spot.Max);
        }
        return told;
    }

    protected override NetObject Payouts()
    {
        var pays = SicBoRules.Payouts;
        var told = new NetObject();
        for (var i = 0; i < pays.OneDie.Length; i++)
            told.PutDouble($"onedice{i + 1}match", pays.OneDie[i]);
        told.PutDouble("double", pays.Double);
        told.PutDouble("anydouble", pays.Pair);
        told.PutDouble("triple", pays.Triple);
        told.PutDouble("anytriple", pays.AnyTriple);
        told.PutDouble("small", pays.Small);
        told.PutDouble("big", pays.Big);
        told.PutDoubleArray("total", [.. pays.Totals]);
        return told;
    }
}
