using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// A result as sign, strip and history show it: a coloured plate with a text or a picture on it. Without a colour there is
/// no plate, and the picture may be a whole cell of the table's own. Bonus, such as "2X", hangs from it on a tag.
public sealed record Tablet(string Text, SKColor Color, Sprite? Sign = null, string Bonus = "")
{
    /// In a strip with lanes: -1 left, 0 middle, 1 right.
    public int Lane { get; init; }

    public static Tablet Of(Sprite picture) => new("", SKColors.Empty, picture);
}
