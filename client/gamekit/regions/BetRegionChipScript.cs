using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A chip in the tray. The chosen one is larger and disabled.
public class BetRegionChipScript : Component
{
    const float ChosenScale = 1.3f;

    public double ChipValue;

    public bool IsEnabled
    {
        get => Node.Get<Button>()!.Interactable;
        set
        {
            Node.Get<Button>()!.Interactable = value;
            Node.LocalScale = new Vector3(value ? 1 : ChosenScale);
        }
    }

    public void OnClick() => RegionTable.OfScene()!.Chips.SelectChip(ChipValue);

    protected override void OnCreate() => Node.Get<Button>()!.Clicked.Add(OnClick);
}
