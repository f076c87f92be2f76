using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// The chosen category is gold, the others are lacquer. The lobby marks the chosen one by showing the button's own picture.
sealed class CategoryLook : Component
{
    bool? shown;

    protected override void OnLateFrame()
    {
        var isChosen = Node.Get<Picture>()!.Enabled;
        if (isChosen == shown)
            return;
        shown = isChosen;
        Node.Child("Plate")!.Active = !isChosen;
        Node.Child("Text")!.Get<Label>()!.Color = isChosen ? Words.GoldInk : Words.ButtonInk;
    }
}
