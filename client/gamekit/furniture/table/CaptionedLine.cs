using Salon.Engine;

namespace Salon.Client.GameKit;

/// Fits a line of text into its space: first the letters get smaller, then it takes its caption's space, then its end is
/// cut off. An empty text is shown as a dash.
sealed class CaptionedLine : Component
{
    const float Smallest = 12;

    string? seen;
    float size, left, right;

    public Label Caption = null!;

    protected override void OnCreate()
    {
        size = Node.Get<Label>()!.Size;
        (left, right) = (Rect.OffsetMin.X, Rect.OffsetMax.X);
    }

    protected override void OnLateFrame()
    {
        var label = Node.Get<Label>()!;
        if (label.Text == seen)
            return;
        label.Drawn = null;
        label.Size = Smallest;
        Caption.Enabled = label.PreferredWidth <= right - left;
        Rect.OffsetMin = Rect.OffsetMin with { X = Caption.Enabled ? left : Caption.Rect.OffsetMin.X };
        label.Size = size;
        label.Size = Math.Clamp(MathF.Floor(size * Rect.Width / Math.Max(1, label.PreferredWidth)), Smallest, size);
        var whole = new System.Globalization.StringInfo(label.Text);
        for (var letters = whole.LengthInTextElements - 1; letters > 0 && label.PreferredWidth > Rect.Width; letters--)
            label.Text = whole.SubstringByTextElements(0, letters) + "…";
        seen = label.Text;
        label.Drawn = seen.Trim('-', ' ').Length == 0 ? "–" : null;
    }
}
