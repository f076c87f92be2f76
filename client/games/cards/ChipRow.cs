using Salon.Engine;

namespace Salon.Client.Cards;

public static class ChipRow
{
    const float ChosenScale = 1.3f;

    /// Lifts the chip that the player has in his hand, and no other.
    public static void Mark(IEnumerable<Button> chips, Button? chosen)
    {
        foreach (var chip in chips)
            chip.Node.LocalScale = chip == chosen ? new(ChosenScale, ChosenScale, 1) : new(1);
    }
}
