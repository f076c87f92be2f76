using Salon.Engine;

namespace Salon.Client.Cards;

public static class ChipRow
{
    const float ChosenScale = 1.3f;

    /// Raises the chosen chip and lowers all others.
    public static void Mark(IEnumerable<Button> chips, Button? chosen)
    {
        foreach (var chip in chips)
            chip.Node.LocalScale = chip == chosen ? new(ChosenScale, ChosenScale, 1) : new(1);
    }
}
