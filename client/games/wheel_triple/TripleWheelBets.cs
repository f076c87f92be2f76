using System.Globalization;
using System.Numerics;
using Salon.Client.Digits;
using Salon.Client.GameKit;

namespace Salon.Client.WheelTriple;

/// A spot of the triple table. If its name is a count with a 't', it is a random pick, and its cells are its whole board.
public sealed class TripleWheelBets : DigitSpot
{
    const float TipDrop = 14;

    public enum BetType { DEFAULT, NONE, INNER, COMBO, ROW, COL, TRIPLE, TRIPLEROW, TRIPLECOL }

    public enum TableBetType { Single, Double, Triple }

    public enum TripleTabGroup
    {
        Ten = 0, Hundred = 100, TwoHundred = 200, ThreeHundred = 300, FourHundred = 400,
        FiveHundred = 500, SixHundred = 600, SevenHundred = 700, EightHundred = 800, NineHundred = 900,
    }

    public BetType betType;

    /// The hundred that a spot of the triple board currently belongs to.
    public TripleTabGroup tabGroup;

    public TableBetType tBetType => betType switch
    {
        BetType.INNER => TableBetType.Single,
        < BetType.TRIPLE => TableBetType.Double,
        _ => TableBetType.Triple,
    };

    /// On the plaque of a cell, or on the arrow of a row or column, where it hides no number.
    public override Vector2 TipPlace => new(0, Cells.Length == 1 ? -TipDrop : -PointerTip.OverStack);

    protected override int Kind => (int)betType;

    TWGameManager Table => (TWGameManager)gameLogic;

    /// Places this many chips on different random numbers of the double board, replacing the bets there.
    public void makeBetRandom(int val)
    {
        if (Table.RefusesPick(val, Cells))
            return;
        Table.clearAllBetsByType(Cells);
        foreach (var cell in getRandomNumbers(val))
            Table.AddNetBetObject(Kind, cell.Spot);
    }

    /// Does the same in the hundred that is shown: a pick of the triple board has its cells.
    public void makeTripleRandom(int val) => makeBetRandom(val);

    /// A random pick removes its board's bets only if there are as many as it places.
    protected override void RemoveBet()
    {
        if (!Name.Contains('t'))
            base.RemoveBet();
        else if (int.Parse(Name.Trim('t'), CultureInfo.InvariantCulture) == Table.BetsBeside(Cells))
            Table.clearAllBetsByType(Cells);
    }

    IEnumerable<DigitCell> getRandomNumbers(int size)
    {
        DigitCell[] shuffled = [.. Cells];
        Table.Chance.Shuffle(shuffled);
        return shuffled.Take(size);
    }
}
