namespace Salon.Engine;

/// A page of the gallery (`./play gallery`): an element or effect with all its states side by side, or a whole scene at
/// a typical moment. The gallery finds all derived classes by itself; `./shots NAME` saves a page's pictures.
public abstract class GalleryPage
{
    /// "ButtonPage" in the namespace Salon.Client.Art is listed as "Art / Button".
    public virtual string Name => GetType().Name.EndsWith("Page") ? GetType().Name[..^4] : GetType().Name;
    public virtual string Group => GetType().Namespace?.Split('.')[^1] ?? "";

    /// Whether it is drawn on the fixed 16:9 stage, like the tables, or in the whole window.
    public virtual bool OnStage => true;

    /// The background, if the page doesn't cover everything.
    public virtual Color Background => Color.Hex(0x17161A);

    /// When pictures are taken, in seconds after the page opens.
    public virtual double[] Moments => [1];

    /// Builds the page's nodes; no hook runs until it returns. The canvas has 1280 × 720 units.
    public abstract void Build(Node canvas);
}
