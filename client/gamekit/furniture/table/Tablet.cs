using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// A result as shown by sign, strip and history: a coloured plate with a text or a picture on it. Without a colour there is
/// no plate, and the picture can fill a whole cell. Bonus, such as "2X", hangs from it on a tag.
public sealed record Tablet(string Text, SKColor Color, Sprite? Sign = null, string Bonus = "")
{
    /// The position in a strip with lanes: -1 left, 0 centre, 1 right.
    public int Lane { get; init; }

    public static Tablet Of(Sprite picture) => new("", SKColors.Empty, picture);
}
