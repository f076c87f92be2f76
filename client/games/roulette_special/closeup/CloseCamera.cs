using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.RouletteSpecial;

/// Shows the winning number with a picture of its pocket.
public sealed class CloseCamera : ResultPanel
{
    /// The node that is shown and hidden.
    public Node wheelImage = null!;

    public Picture currentImage = null!;
    public Func<int, Sprite> imageTochange = null!;

    public void SetNumberToStop(int number) => NumberToStop = number;

    public void EnableDisable(bool enable)
    {
        wheelImage.Active = enable;
        resultText.Text = enable ? Pockets.LabelOf(NumberToStop) : "";
        if (enable)
            currentImage.Sprite = imageTochange(NumberToStop);
    }
}
