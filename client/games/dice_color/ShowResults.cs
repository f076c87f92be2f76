using System.Numerics;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.DiceColor;

/// Writes a result for each of three wheels, marks its cell and calls it out. No scene uses it.
public sealed class ShowResults : Component
{
    readonly List<Node> allResults = [];

    /// The template of the markers.
    public Node resultsAnim = null!;

    /// Its children are the cells, starting with 0.
    public Node numParent = null!;

    public Label resultsLabel = null!, resultsLabel2 = null!, resultsLabel3 = null!;

    Label[] Labels => [resultsLabel, resultsLabel2, resultsLabel3];

    public void ShowNumber(int num, int wheelNumber)
    {
        Labels.ElementAtOrDefault(wheelNumber)?.Text = $"{num}\n";
        var cell = numParent.Children[num];
        var marker = resultsAnim.Copy(Find.ByName("BetRegion"));
        marker.LocalScale = Vector3.One;
        marker.LocalRotation = Quaternion.Identity;
        marker.Position = cell.Position + new Vector3(-2.9f, num == 0 ? 0.06f : 0.009f, 4);
        allResults.Add(marker);
        if (num != 0 && Resources.Load<AudioClip>("AudioClips/" + cell.Name) is { } clip)
            Node.Get<AudioSource>()?.PlayOnce(clip);
    }

    public void ClearBet()
    {
        allResults.ForEach(marker => marker.Destroy());
        allResults.Clear();
        foreach (var label in Labels)
            label.Text = "";
    }
}
