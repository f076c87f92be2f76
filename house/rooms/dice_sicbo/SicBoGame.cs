/*
 * Words the sic bo messages: results, refusals, limits and payouts. Result asks the spots of the
 * board which of them the dice pay, so the winning positions don't depend on the player's own
 * bets. Limits and Payouts read the board and the rules, and are sent when a table asks for them
 * through the base class.
 */
using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceSicBo;

sealed class SicBoGame() : DiceGame(SicBoRules.Board)
{
    /// <summary>
    /// Bet types whose own limits are told, with the middle part of their keys: "single" becomes
    /// "minsinglebet" and "maxsinglebet".
    /// </summary>
    static readonly (SicBoBet Bet, string Name)[] limited =
    [
        (SicBoBet.OneDie, "single"), (SicBoBet.Double, "double"), (SicBoBet.Pair, "paircombination"), (SicBoBet.Triple, "triple"),
        (SicBoBet.AnyTriple, "anytriple"), (SicBoBet.SmallOrBig, "smallbig"),
    ];

    public override NetObject Result(int[] dice, Hand? hand, decimal balance)
    {
        var message = Comment("0");
        for (var i = 0; i < dice.Length; i++)
            message.PutInt($"result{i + 1}", dice[i]);
        // The value for "no winner" differs by key: -1 here and for the total, but 0 for doubles
        // and triples.
        message.PutInt("smallbigpos", Won(SicBoBet.SmallOrBig).FirstOrDefault(-1));
        message.PutInt("pairwinpositions", Won(SicBoBet.Double).FirstOrDefault(0));
        message.PutInt("tripletpositions", Won(SicBoBet.Triple).FirstOrDefault(0));
        message.PutInt("totalwinpositions", Won(SicBoBet.Total).FirstOrDefault(-1));
        // Several pairs can win at once, so all are sent; without any, the array is [-1] instead
        // of empty.
        message.PutIntArray("paircombinationwinpositions", [.. Won(SicBoBet.Pair).DefaultIfEmpty(-1)]);
        message.PutUtfString("handid", $"{hand?.Number ?? 0}");
        message.PutDouble("realchips", (double)balance);
        message.PutDouble("winamount", (double)(hand?.Win ?? 0));
        return message;

        // Positions are parsed as numbers, so the spots of the types asked for here need numeric
        // positions.
        IEnumerable<int> Won(SicBoBet bet) =>
            Board.Spots.Where(spot => spot.Type == (int)bet && spot.Returns(dice) > 0).Select(spot => int.Parse(spot.Position));
    }

    public override NetObject Refusal() => Comment("1");

    protected override NetObject Limits()
    {
        var message = new NetObject();
        message.PutDouble("minbet", Board.TableMin);
        message.PutDouble("maxbet", Board.TableMax);
        foreach (var (bet, name) in limited)
        {
            // The first spot of a type speaks for the whole type. A type without a spot on the
            // board would throw here.
            var spot = Board.Spots.First(spot => spot.Type == (int)bet);
            message.PutDouble($"min{name}bet", spot.Min);
            message.PutDouble($"max{name}bet", spot.Max);
        }
        return message;
    }

    protected override NetObject Payouts()
    {
        var pays = SicBoRules.Payouts;
        var message = new NetObject();
        // Keys count from 1, so the first entry is sent as "onedice1match".
        for (var i = 0; i < pays.OneDie.Length; i++)
            message.PutDouble($"onedice{i + 1}match", pays.OneDie[i]);
        message.PutDouble("double", pays.Double);
        message.PutDouble("anydouble", pays.Pair);
        message.PutDouble("triple", pays.Triple);
        message.PutDouble("anytriple", pays.AnyTriple);
        message.PutDouble("small", pays.Small);
        message.PutDouble("big", pays.Big);
        message.PutDoubleArray("total", [.. pays.Totals]);
        return message;
    }
}
