/*
 * Holds the bets of a casino war table and links chips, spots and decks. A clicked chip goes
 * through OnChipClicked, PlaceBet and AddBet to the deck whose index in DeckRegions equals the
 * spot's BetPos, and RemoveLastBet takes the same way back. The table's totalBetPlaced and each
 * deck's own total change together. Before bets can be placed, Init must have collected the spots
 * and chips, and the decks must have registered through OnDeckRegionCreated.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Adds clicked chips to the selected spot, without checking any balance.
public abstract class CasinoWarLogic : Component
{
    public Node? MarkerTemplate, pfChipPlaced;

    /// If off, a single chip is shown for any total.
    public bool MultipleChipsOnBetRegion;

    public Vector3 ChipScale = Vector3.One;

    /// Named by their values.
    public List<Sprite> SpriteChips = [];

    /// <summary>
    /// Lists a spot once, however many chips lie on it, and only while its deck's total is above
    /// zero.
    /// </summary>
    public List<CWBetRegion> betsPlaced = [];
    public double chipamt, totalBetPlaced;
    public CWDeckRegion?[] DeckRegions = [];

    CWChip[] chips = [];
    CWBetRegion[] betRegions = [];
    int iBetRegionSelected = -1;

    /// <summary>
    /// Throws if no node has the tag or the node carries no CasinoWarLogic.
    /// </summary>
    public static CasinoWarLogic OfScene => Find.ByTag("GameController")!.Get<CasinoWarLogic>()!;

    /// <summary>
    /// Null while nothing is selected, since ElementAtOrDefault accepts the index -1.
    /// </summary>
    public CWBetRegion? BetRegionSelected => betRegions.ElementAtOrDefault(iBetRegionSelected);

    public void Init()
    {
        betRegions = [.. Find.ByTag("BetRegion")!.GetAllInChildren<CWBetRegion>().OrderBy(spot => spot.BetPos)];
        // Must follow the line above, because the position is looked up among the collected spots.
        SelectBetRegion(9);
        // The ascending order is what CWDeckRegion.FindChips needs to pick the largest chip first.
        chips = [.. Find.ByTag("Chips")!.GetAllInChildren<CWChip>().OrderBy(chip => chip.ChipValue)];
    }

    public virtual void SelectBetRegion(int betPos)
    {
        BetRegionSelected?.Highlight?.Enabled = false;
        // An unknown position gives -1, so the old highlight goes out and later chip clicks do
        // nothing.
        iBetRegionSelected = Array.FindIndex(betRegions, spot => spot.BetPos == betPos);
        BetRegionSelected?.Highlight?.Enabled = true;
    }

    /// <summary>
    /// Does nothing here; a subclass has to put the deck into DeckRegions, or AddBetOnDeck finds no
    /// entry and throws.
    /// </summary>
    public virtual void OnDeckRegionCreated(CWDeckRegion deck)
    {
    }

    public double[] GetChipsValue() => [.. chips.Select(chip => chip.ChipValue)];

    public void OnChipClicked(double value)
    {
        if (BetRegionSelected is { } spot)
            PlaceBet(spot, value);
    }

    public void PlaceBet(CWBetRegion spot, double amount) => AddBet(spot, amount);

    public void AddBet(CWBetRegion spot, double amount)
    {
        if (!betsPlaced.Contains(spot))
            betsPlaced.Add(spot);
        totalBetPlaced += amount;
        AddBetOnDeck(spot.BetPos, amount);
    }

    public void AddBetOnDeck(int betPos, double amount) => DeckRegions[betPos]!.OnBetAdded(amount);

    public void RemoveLastBet(CWBetRegion spot)
    {
        // A listed spot has at least one bet on its stack, so Peek does not meet an empty one; a
        // spot without bets is ignored.
        if (betsPlaced.Contains(spot))
            RemoveBet(spot, DeckRegions[spot.BetPos]!.DeckInfo.betsStack.Peek());
    }

    public void RemoveBet(CWBetRegion spot, double amount)
    {
        var deck = DeckRegions[spot.BetPos]!;
        totalBetPlaced -= amount;
        deck.OnBetRemoved(amount);
        // Tested after the deck has lowered its total. With bets of 10 and 50, taking back the 50
        // leaves 10 and the spot stays listed; taking back the 10 removes it.
        if (deck.DeckInfo.totalBetPlaced <= 0)
            betsPlaced.Remove(spot);
    }

    public void UpdateChips(double amount) => chipamt += amount;

    public bool CheckForOverrideBet(string betPos, int betType, double amt, int maxBet) => chipamt > 1;

    /// Places a test chip in the middle of the collider.
    public void placeBet1(int betType, string betPos, Vector3 position, Collider collider, int minBet, int maxBet)
    {
        // The amount is tested first, so no marker is copied when chipamt is above 1. Without a
        // template nothing is placed either.
        if (chipamt > 1 || MarkerTemplate?.Copy(Find.ByName("BetRegion")) is not { } marker)
            return;
        (marker.LocalScale, marker.Position, marker.Rotation) = (new Vector3(1.5f), collider.WorldCenter, Quaternion.Identity);
        marker.Active = true;
        Log.Info("betamt is:" + NumberText.Of(chipamt));
        marker.GetInChildren<Label>()?.Text = NumberText.Of(chipamt);
    }
}

public sealed class CWGameLogic : CasinoWarLogic
{
    const int Positions = 16;

    public override void OnDeckRegionCreated(CWDeckRegion deck)
    {
        // Created by the first deck that registers and not in OnStart, so decks may start before
        // this component. Valid positions are 0 to 15.
        if (DeckRegions.Length == 0)
            DeckRegions = new CWDeckRegion?[Positions];
        DeckRegions[deck.DeckInfo.deckPos] = deck;
        Log.Info($"DeckRegions init of position {deck.DeckInfo.deckPos}");
    }

    protected override void OnStart() => Init();
}
