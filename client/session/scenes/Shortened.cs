using Salon.Engine;

namespace Salon.Client.Session;

/// Shows an ellipsis at the end of a label that is too long even at its smallest size. Its Text isn't changed.
sealed class Shortened : Component
{
    (string Text, float Width) fitted;

    protected override void OnLateFrame()
    {
        var label = Node.Get<Label>()!;
        if (fitted == (label.Text, Rect.Width))
            return;
        fitted = (label.Text, Rect.Width);
        label.Drawn = null;
        for (var kept = label.Text.Length - 1; kept > 0 && label.PreferredWidth * label.BestFitMin / label.Size > Rect.Width; kept--)
            label.Drawn = label.Text[..kept] + "…";
    }
}
