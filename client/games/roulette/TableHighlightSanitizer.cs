/*
 * Bootstrap creates one node that outlives scene changes, and its component walks the active
 * scene's node tree once on creation and again after each load. Pictures in a known container are
 * made invisible and deaf to the pointer unless their node also carries a button or a spot.
 */
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Hides the plain pictures among a cloth's spots in every scene that loads, so that none of them blocks the pointer.
public sealed class TableHighlightSanitizer : Component
{
    static readonly string[] containers =
    [
        "1-DozenBets-images",
        .. Enum.GetValues<BetType>().Where(kind => kind != BetType.LINE).Select(ClothSpots.ContainerOf),
    ];

    /// Called at start-up.
    public static void Bootstrap()
    {
        var node = new Node("TableHighlightSanitizer_Global");
        node.KeepAcrossScenes();
        node.Add<TableHighlightSanitizer>();
    }

    public static void SanitizeOverlays()
    {
        foreach (var root in Scenes.Active.Roots)
            Sanitize(root, isInContainer: false);
    }

    protected override void OnCreate()
    {
        Scenes.Loaded += OnSceneLoaded;
        SanitizeOverlays();
    }

    /// <summary>
    /// The handler is static, so without this it would go on sweeping scenes after the component is
    /// gone.
    /// </summary>
    protected override void OnDestroy() => Scenes.Loaded -= OnSceneLoaded;

    static void OnSceneLoaded(Scene scene, bool isAdded) => SanitizeOverlays();

    static void Sanitize(Node node, bool isInContainer)
    {
        // Once set, the flag holds for the whole subtree, however deep.
        isInContainer |= containers.Contains(node.Name);
        if (isInContainer && node.Get<Picture>() is { } picture && node.Get<Button>() is null && node.Get<RouletteSpot>() is null)
        {
            picture.Enabled = picture.TakesPointer = false;
            picture.Color = picture.Color.WithAlpha(0);
        }
        foreach (var child in node.Children)
            Sanitize(child, isInContainer);
    }
}
