using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// One bet per spot, shown by a single chip with the amount on it.
public abstract partial class OneWheelTable
{
    /// Stack holds that one chip. A new chip always comes with a new list.
    public sealed record betInfo(WheelSpot Spot, double betPlaced, List<Node> Stack)
    {
        public Node chipsPlaced => Stack[0];

        public int maxBet => Spot.maxBetLimit;

        public int bettype => Spot.BetTypeNumber;

        public string betpos => Spot.BetPos;
    }

    readonly List<betInfo> bets = [];

    public Node chipPlacedPrefab = null!;

    /// In the order in which the spots were first bet on.
    public IReadOnlyList<betInfo> allBetsInfo => bets;

    public override double totalBet
    {
        get
        {
            double total = 0;
            foreach (var bet in bets)
                total += bet.betPlaced;
            return total;
        }
    }

    public virtual bool TakesSpotKeys => !IsWindowOpened && !isAutoSpinOn;

    public override NetArray allBets
    {
        get
        {
            var all = new NetArray();
            foreach (var bet in bets)
            {
                var sent = new NetObject();
                sent.PutInt("bettype", bet.bettype);
                sent.PutUtfString("betpos", bet.betpos);
                sent.PutDouble("betamount", bet.betPlaced);
                sent.PutInt("maxbetlimit", bet.maxBet);
                all.AddNetObject(sent);
            }
            return all;
        }
    }

    public double getBetAmtOnPos(int bettype, string betPos) => IndexOf(bettype, betPos) is >= 0 and var index ? bets[index].betPlaced : 0;

    int IndexOf(int type, string position)
    {
        for (var i = 0; i < bets.Count; i++)
        {
            if (bets[i].bettype == type && bets[i].betpos == position)
                return i;
        }
        return -1;
    }

    /// Returns whether the spot can't take or give back a chip now, and tells the player why.
    public virtual bool RefusesAtSpot(bool isRemoval) =>
        RefusesChange(Texts.WaitAtSpot, isRemoval ? Texts.RepeatAtRemoval : Texts.RepeatAtSpot);

    public virtual void AddNetBetObject(WheelSpot betRegion)
    {
        if (RefusesChange(Texts.WaitAtSpot, Texts.RepeatAtPlacing) || !checkValidness(betRegion) || ExceedsLimit(betRegion))
            return;
        if (bets.Count == 0)
            EndResult();
        var lay = betRegion.getTotalBetAmount();
        Credit(-betAmt);
        Lay(betRegion, lay + betAmt);
        Sound(lay > 0 ? "Table/chip" : "Table/chip_felt");
    }

    /// Sets the spot's bet to that amount. No money moves.
    protected void Lay(WheelSpot spot, double amount)
    {
        var bet = new betInfo(spot, amount, [UpdatePlacedChip(spot, amount)]);
        var index = IndexOf(spot.BetTypeNumber, spot.BetPos);
        if (index < 0)
        {
            bets.Add(bet);
        }
        else
        {
            bets[index].chipsPlaced.Destroy();
            bets[index] = bet;
        }
        ShowTotal();
    }

    Node UpdatePlacedChip(WheelSpot spot, double amount)
    {
        var face = ChipFaces.LastOrDefault(value => value <= amount, ChipFaces[0]);
        var text = ChipLook.Short((int)amount);
        var chip = chipPlacedPrefab.Copy(spot.ChipPlace);
        chip.LocalPosition = default;
        var look = ChipLook.Of(face) with { Text = text };
        chip.Get<PlacedChip>()!.Face = Painted.Get($"lying chip {face} of {text}", density => ChipPainter.PaintPlaced(look, density));
        chip.Active = true;
        return chip;
    }

    public void RemoveBet(int _betType, string _betPos)
    {
        var index = IndexOf(_betType, _betPos);
        if (index < 0 || !bIsnewBet)
            return;
        Credit(bets[index].betPlaced);
        bets[index].chipsPlaced.Destroy();
        bets.RemoveAt(index);
        HasDoubled &= bets.Count > 0;
        ShowTotal();
        Sound("ModernUI/Audio/mirel_collect");
    }

    public override void DoubleBet()
    {
        if (RefusesChange(Texts.WaitAtButton, Texts.RepeatAtDouble)
            || (WhyNotDouble is { } why && Refuses(true, why))
            || bets.Count == 0)
            return;
        Credit(-totalBet);
        foreach (var bet in bets.ToArray())
            Lay(bet.Spot, 2 * bet.betPlaced);
        HasDoubled = true;
        Sound("Table/chip");
    }

    /// Places a chip on every odd or every even number; 0 counts as even.
    public virtual void OddEvenBet(bool odd)
    {
        var spots = Array.FindAll(betRegions, spot => spot.IsOdd == odd);
        var needed = spots.Length * betAmt;
        if (RefusesChange(Texts.WaitAtButton, Texts.RepeatAtDouble)
            || Refuses(betAmt == 0, Texts.NoChip)
            || Refuses(dBalance < needed, Texts.TooLittleForOddEven)
            || Refuses(maxTotalBetLimit < needed + totalBet, "Odd/Even Bet Can't be done, due to Max Bet Limit ")
            || Refuses(isAnyOddEvenBetReachedMaxBet(spots), OverSpotLimit))
            return;
        foreach (var spot in spots)
            AddNetBetObject(spot);
    }

    protected override void DropBets()
    {
        bets.ForEach(bet => bet.chipsPlaced.Destroy());
        bets.Clear();
    }

    protected override void ShowChips(bool shown) => bets.ForEach(bet => bet.chipsPlaced.Active = shown);
}
