using System.Globalization;
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// How a result has marked a region: as a winner without chips, or with chips.
public enum RegionLight { Off, Won, Paid }

/// A spot for chips. The name of its node is the number of its position, and its pivot is the position of the chips.
public class BetRegion : Component, IPointerClick, IPointerEnter, IPointerExit
{
    protected SBetInfo betInfo;
    protected RegionTable gameLogic = null!;

    /// If true, a click removes the bet.
    public bool bRemoveBet;

    /// Visible while the pointer is over the region.
    public Node? moImage;

    Vector3 chipPos;

    public SBetInfo BetInfo => betInfo;

    public double Stake => betInfo.totalBetPlaced;

    public int Position => int.Parse(betInfo.betPos, CultureInfo.InvariantCulture);

    public RegionLight Highlight { get; set; }

    public void CreateBetInfo(int _bettype, string _betpos, string _bettypename) => betInfo = new(_bettype, _betpos, _bettypename);

    public void SetBetDetail(double minBetLimit, double maxBetLimit)
    {
        betInfo.minRegionLimit = minBetLimit;
        betInfo.maxRegionLimit = maxBetLimit;
    }

    public virtual void SetPayoutDetail(double payout) => betInfo.payout = payout;

    public void OnClick()
    {
        Selection.Current = null;
        if (bRemoveBet)
            gameLogic.RemoveBet(this);
        else
            gameLogic.PlaceBet(this);
    }

    public void OnRightClick() => gameLogic.RemoveBet(this);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            OnRightClick();
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => moImage?.Active = true;

    public virtual void OnPointerExit(PointerEvent pointer) => moImage?.Active = false;

    /// Shows the region's stake beside the pointer, if the table has such a tip.
    public void callTooltip() => (gameLogic as BetRegionGameLogic)?.showToolTip(this, Node.Position);

    public void OnBetAdded(double betamt) => UpdateChips(betInfo.totalBetPlaced += betamt);

    public void OnBetRemoved(double betamt) => UpdateChips(betInfo.totalBetPlaced -= betamt);

    public void UpdateChips(double betamt)
    {
        RemoveChips();
        if (betamt <= 0 || gameLogic.pfChipPlaced is not { } template)
            return;
        chipPos = Vector3.Zero;
        var values = FindChips(betamt).DefaultIfEmpty(gameLogic.Chips.GetChips()[0].ChipValue);
        foreach (var value in gameLogic.MultipleChipsOnBetRegion ? values : values.Take(1))
            InstantiateChip(value, template);
        if (!gameLogic.MultipleChipsOnBetRegion)
            betInfo.chipsPlaced[0].Get<PlacedChip>()?.ShowSum(betamt);
    }

    /// Returns the chips that make up an amount, largest first. A rest below the smallest chip is ignored.
    public List<double> FindChips(double betamt)
    {
        var values = new List<double>();
        foreach (var chip in gameLogic.Chips.GetChips().Reverse())
        {
            for (; betamt >= chip.ChipValue; betamt -= chip.ChipValue)
                values.Add(chip.ChipValue);
        }
        return values;
    }

    void RemoveChips()
    {
        betInfo.chipsPlaced.ForEach(chip => chip.Destroy());
        betInfo.chipsPlaced = [];
    }

    void InstantiateChip(double value, Node template)
    {
        var chip = template.Copy(Node);
        chip.Get<PlacedChip>()!.Face = gameLogic.SpriteChips.First(sprite => sprite.Name == NumberText.Of(value));
        chip.LocalScale = gameLogic.ChipScale;
        chip.LocalPosition = chipPos;
        chip.Active = true;
        chipPos.Y += ChipPainter.Rise;
        betInfo.chipsPlaced.Add(chip);
    }

    protected override void OnCreate()
    {
        gameLogic = RegionTable.OfScene()!;
        Node.Get<Button>()?.Clicked.Add(OnClick);
    }

    protected override void OnStart() => gameLogic.Regions.OnBetRegionCreated(this);
}
