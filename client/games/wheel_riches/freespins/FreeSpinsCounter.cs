using Salon.Engine;

namespace Salon.Client.WheelRiches;

/// Shows how many free spins remain. The words are on the marquee around it.
public sealed class FreeSpinsCounter : Component
{
    public Label Remaining = null!;

    public void Show(int spins)
    {
        Remaining.Text = $"{spins}";
        Remaining.Node.LocalScale = new(1.3f, 1.3f, 1);
        Remaining.Node.ScaleTo(1, 0.25).Eased(Ease.OutBack);
    }
}
