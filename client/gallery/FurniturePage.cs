using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Gallery;

/// The rails' furniture in all its states, and chips of all values.
public sealed class FurniturePage : PaintingPage
{
    static readonly int[] chips = [1, 2, 5, 10, 20, 25, 50, 75, 100, 200, 500, 1000, 3000, 5000, 10000];

    public override Color Background => Color.Hex(0x121115);

    public override void Build(Node canvas)
    {
        foreach (var state in Enum.GetValues<ButtonState>())
        {
            var x = 130 + 250 * (int)state;
            Put(canvas, $"button {state}", density => ButtonPainter.Paint(new(132, 56), state, density), x, 70);
            Put(canvas, $"key {state}", density => ButtonPainter.PaintStacked(new(68, 44), state, density), x - 50, 150);
            Put(canvas, $"small {state}", density => ButtonPainter.Paint(new(34, 34), state, density, cut: 6), x + 40, 150);
            Put(canvas, $"tab {state}", density => TabPainter.Paint(new(152, 38), state, density), x, 220);
            Put(canvas, $"heart {state}", density => MainButtonPainter.Paint("SPIN", state, density), x, 330);
        }
        for (var i = 0; i < chips.Length; i++)
        {
            var value = chips[i];
            Put(canvas, $"large chip {value}", density => ChipPainter.PaintForTray(value, 34.5f, density), 52 + 84 * i, 470);
            Put(canvas, $"chip {value}", density => ChipPainter.PaintForTray(value, 23, density), 52 + 84 * i, 560);
            Put(canvas, $"chip shade {value}", density => ChipPainter.PaintShadow(1, density), 52 + 84 * i, 640);
            Put(canvas, $"lying chip {value}", density => ChipPainter.PaintPlaced(value, density), 52 + 84 * i, 640);
        }
    }
}
