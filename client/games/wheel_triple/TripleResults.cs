using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.WheelTriple;

/// Places a marker on a cell and announces its number. No round uses it: the winning cells light up instead.
public sealed class TripleResults : Component
{
    readonly List<Node> allResults = [];

    public Node resultsAnim = null!;

    /// Its children are the cells of the numbers.
    public Node numParent = null!;

    public void ShowNumber(int num)
    {
        var cell = numParent.Children[num];
        var marker = resultsAnim.Copy(Find.ByName("BetRegion"));
        marker.Position = cell.Position;
        marker.Active = true;
        allResults.Add(marker);
        if (Resources.Load<AudioClip>("AudioClips/" + cell.Name) is { } clip)
            Node.GetOrAdd<AudioSource>().PlayOnce(clip);
    }

    public void ClearBet()
    {
        allResults.ForEach(marker => marker.Destroy());
        allResults.Clear();
    }
}

public sealed class TWAndroidAppLink : LinkTooltip;
