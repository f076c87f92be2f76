/*
 * A choice takes two calls in order: SetChipIndex stores the position, then SelectedChip raises
 * the event and marks the chip at that position.
 */
using Salon.Client.Cards;
using Salon.Engine;

namespace Salon.Client.CardsAndarBahar;

/// The row of chips. The chosen one can't be chosen again.
public sealed class ChipsController : Component
{
    public Button[] BetChips = [];

    int chipsIndex, lastSelectedChip = -1;

    public event Action<Node>? onSelectedChip;

    public void SetChipIndex(int index) => chipsIndex = index;

    public void SelectedChip(Node go)
    {
        if (chipsIndex == lastSelectedChip)
            return;
        onSelectedChip?.Invoke(go);
        Mark(chipsIndex);
    }

    public void Reset() => Mark(-1);

    void Mark(int index)
    {
        lastSelectedChip = index;
        // After Reset the index is -1, which matches no button, so all become clickable again.
        for (var i = 0; i < BetChips.Length; i++)
            BetChips[i].Interactable = i != index;
        ChipRow.Mark(BetChips, BetChips.ElementAtOrDefault(index));
    }
}
