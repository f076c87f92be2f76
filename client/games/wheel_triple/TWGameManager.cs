using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.Digits;
using Salon.Rules.WheelTriple;

namespace Salon.Client.WheelTriple;

/// Three rings, 000 to 999. The triple board shows one hundred at a time, but there can be bets in all ten.
public abstract class TWGameManager : DigitTable
{
    const string SomeAreFull = "Max Bet Limit Reached for some!";

    /// No random pick may raise the total above this, at either table.
    const double PickLimit = 300_000;

    static readonly string[] ringKeys = ["wheel1result", "wheel2result", "wheel3result"];

    protected TWGameManager() => bonusStrings = ["N", "2X"];

    /// For the random picks. It is seeded from the clock, so an evening on a test's clock is always the same.
    public Random Chance { get; } = new(Time.Clock.GetTimestamp().GetHashCode());

    public ChangeBetPositions changeBetPos = null!;
    public CoinFlight coins = null!;

    /// Covers the boards while no chip can be placed.
    public Node raycastBlocker = null!;

    /// Cover the random picks of the two boards from the moment when the bets are sent until new ones may be placed.
    public Node doublerdbg = null!, triplerdbg = null!;

    /// The hundred of the last result, or -1.
    public int resultValue { get; private set; } = -1;

    protected override void ShowButtons()
    {
        base.ShowButtons();
        raycastBlocker.Active = doublerdbg.Active = triplerdbg.Active = !TakesBets || IsRebetOffered;
    }

    protected override int SendRank(Spot spot) => spot.Type;

    protected override double checkValidness(int kind, Spot spot, double chip) =>
        RefusesOnPlate(totalBet >= maxTotalBetLimit, DigitTexts.LimitReached)
        | RefusesOnPlate(dBalance < chip, DigitTexts.TooLittle) ? 0 : chip;

    protected override bool RefusesToJoin(Spot spot, double amount)
    {
        var sum = Stakes[spot] + amount;
        if (Stakes[spot] == spot.Max)
        {
            var areAllFull = Stakes.Keys[^1] == spot && Stakes.All(stake => stake.Value == spot.Max);
            return RefusesOnPlate(true, IsTimed && areAllFull ? DigitTexts.LimitReached : SomeAreFull);
        }
        return Refuses(amount >= spot.Max || totalBet + (IsTimed ? sum : amount) > maxTotalBetLimit, DigitTexts.PassesTotal)
            || Refuses(sum > spot.Max, DigitTexts.PassesSpot);
    }

    /// Returns whether this many chips can't replace the bets on a board. It tells the player why.
    public bool RefusesPick(int count, IReadOnlyList<DigitCell> board) =>
        RefusesAtSpot()
        || Refuses(dBalance < betAmt * count, "Insufficient Balance To Place Bet ")
        || Refuses(totalBet > 0 && totalBet + betAmt * count > PickLimit, "Bet Can't Be Placed As It Exceeds MaxBet")
        || Refuses(betAmt > board[0].Spot.Max, DigitTexts.MaximumOf(board[0].Spot))
        || RefusesOnPlate(Stakes.Count - BetsOn(board) + count > DigitSpots.MaxSpotsStaked, DigitTexts.LimitReached);

    /// Removes the bets of the double board, or those of the hundred that is shown.
    public void clearAllBetsByType(IEnumerable<DigitCell> board) => Remove(board.Select(cell => cell.Spot));

    /// Returns the number of bets that a right click on a random pick compares with the pick's count.
    public int BetsBeside(DigitCell[] board) => board[0].Spot.Type == TripleRules.TripleType ? BetsOn(board) : Stakes.Count;

    int BetsOn(IReadOnlyList<DigitCell> board) => board.Count(cell => Stakes[cell.Spot] > 0);

    /// Called by a click on the cover of the random picks.
    public void RandomImageClick() =>
        _ = Refuses(!BetAcceptFlag, Texts.Closed)
            || RefusesOnPlate(bIsWheelRotating, DigitTexts.WaitForWheel)
            || RefusesOnPlate(IsRebetOffered, "Please click on Rebet Button!");

    /// Repeats the bets, and switches the board to the hundred of the first three-digit one.
    protected override bool PayAgain()
    {
        if (!base.PayAgain())
            return false;
        if (Stakes.Keys.FirstOrDefault(spot => spot.Type == TripleRules.TripleType) is { } first)
            changeBetPos.BetNumbersRange(HundredOf(first));
        return true;
    }

    protected override void ShowStakes()
    {
        base.ShowStakes();
        changeBetPos.MarkStaked([.. Stakes.Keys.Where(spot => spot.Type == TripleRules.TripleType).Select(HundredOf)]);
    }

    protected override int?[] ReadDigits(NetObject message) =>
        [.. ringKeys.Select(key => message.ContainsKey(key) ? message.GetInt(key) : (int?)null)];

    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        wheelPanel.StartRotating();
        ClearAllBetWhenRebetAvailble();
    }

    /// Hides the chips when the rings start. The bets stay for Rebet.
    void ClearAllBetWhenRebetAvailble() => ShowChips(false);

    protected override bool EndsRound(int ring, int restedBefore) => ring == 0;

    /// The winning cells can only light up once the board shows their hundred.
    protected override void Settle(WheelResult result)
    {
        resultValue = 100 * result.Numbers[0];
        changeBetPos.BetNumbersRange(resultValue);
        base.Settle(result);
        if (result.Win > 0)
            coins.CoinInstantition();
    }

    static int HundredOf(Spot spot) => spot.Position.Length < 3 ? 0 : 100 * (spot.Position[0] - '0');
}
