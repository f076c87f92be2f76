using Salon.Engine;

namespace Salon.Tests;

/// Checks of a screen that don't need anyone to look at it.
public sealed partial class Evening
{
    const float SmallestText = 12, Tolerance = 1.5f;

    /// Returns visible labels that are too small to read or larger than their rectangles.
    public static IEnumerable<string> BadTexts()
    {
        foreach (var label in Find.AllByType<Label>())
        {
            if (!label.Enabled || label.Lines.All(line => line.Width == 0))
                continue;
            var isCut = label.Lines.Max(line => line.Width) > label.Rect.Width + Tolerance
                || label.Lines.Count > 1 && label.Lines.Sum(line => line.Height) > label.Rect.Height + Tolerance;
            if (isCut || label.FittedSize < SmallestText)
                yield return $"{label.Name} \"{label.Text}\" at {label.FittedSize}";
        }
    }

    /// Saves a picture if SALON_PICTURES is set, since painting takes a while.
    public static void Show(string picture)
    {
        if (Environment.GetEnvironmentVariable("SALON_PICTURES") is not null)
            Picture(picture + ".png");
    }
}
