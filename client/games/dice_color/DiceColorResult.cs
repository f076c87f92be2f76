using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.DiceColor;

/// A row of the last results: a colour for each die.
public sealed class DiceColorResult : Component
{
    static readonly Color[] colors = [SignalColors.Yellow, SignalColors.Green, Color.Black, SignalColors.Red, Color.White, new(0, 0, 1)];

    public Picture dice1 = null!, dice2 = null!, dice3 = null!;

    /// What is no face is white.
    public static Color AssingColor(int face) => face >= 1 && face <= colors.Length ? colors[face - 1] : Color.White;

    public void SetResult(Color color1, Color color2, Color color3)
    {
        Node.Active = true;
        dice1.Color = color1;
        dice2.Color = color2;
        dice3.Color = color3;
    }

    public void SetResult(DiceColorResult prevResult) => SetResult(prevResult.dice1.Color, prevResult.dice2.Color, prevResult.dice3.Color);
}
