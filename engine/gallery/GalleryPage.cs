namespace Salon.Engine;

/// One page of the gallery (`./play gallery`): an element or effect with all its states side by side, or a whole scene at
/// a telling moment. The gallery finds it by its class, which needs no registering; `./shots NAME` saves its pictures.
public abstract class GalleryPage
{
    /// "ButtonPage" in the namespace Salon.Client.Art is listed as "Art / Button".
    public virtual string Name => GetType().Name.EndsWith("Page") ? GetType().Name[..^4] : GetType().Name;
    public virtual string Group => GetType().Namespace?.Split('.')[^1] ?? "";

    /// Drawn on the fixed 16:9 stage, as tables are; otherwise on the whole window.
    public virtual bool OnStage => true;

    /// What lies behind it, if the page doesn't cover it all.
    public virtual Color Background => Color.Hex(0x17161A);

    /// Seconds after its opening at which pictures are taken.
    public virtual double[] Moments => [1];

    /// Builds it as a scene is built: the whole tree stands before the first hook runs. The canvas has 1280 × 720 units.
    public abstract void Build(Node canvas);
}
