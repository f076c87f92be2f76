using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Gallery;

/// A page that shows paintings side by side on felt.
public abstract class PaintingPage : GalleryPage
{
    public override string Group => "Art";

    public override Color Background => Felts.Sapphire.ToColor();

    /// Places a painting with its pivot at that position.
    protected static Picture Put(Node page, string name, Func<float, Painting> paint, float x, float y)
    {
        var thing = Painted.Get("gallery " + name, paint);
        var picture = page.AddPainted(name, thing);
        picture.Rect.FitTo(thing);
        picture.Rect.AnchorMin = picture.Rect.AnchorMax = new(0, 1);
        picture.Rect.AnchoredPosition = new(x, -y);
        return picture;
    }
}
