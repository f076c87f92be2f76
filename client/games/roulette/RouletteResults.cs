using System.Globalization;
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Shows and calls out the winning number, and marks it on the cloth.
public abstract class RouletteResults : Component
{
    const float MarkerLift = 0.28f;

    readonly List<Node> allResults = [];

    /// What every marker is a copy of.
    public Node resultsAnim = null!;

    /// Its first children are the spots of the numbers, from 0 on.
    public Node numParent = null!;

    public Label resultsLabel = null!;
    public TableSign? Sign;

    public Tablet? LastTablet { get; private set; }

    /// The last result as a line of the strip.
    public string previewsResult { get; private set; } = "";

    /// A result is marked on the cloth.
    public bool isAnim { get; private set; }

    /// The one marked last.
    public int MarkedNumber { get; private set; }

    /// What is no number, such as "00", is green.
    public static Tablet TabletOf(string result)
    {
        var isNumber = int.TryParse(result, NumberStyles.None, CultureInfo.InvariantCulture, out var number);
        var color = isNumber ? Pockets.ColorOf(number) : PocketColor.Green;
        return new(result, Pockets.Tablet(color)) { Lane = color switch { PocketColor.Red => -1, PocketColor.Black => 1, _ => 0 } };
    }

    public void ShowNumber(int num)
    {
        Tell(num);
        Sign?.ShowResult(LastTablet);
        MarkedNumber = num;
        Mark(numParent.Children[num]);
        CallOut(numParent.Children[num].Name);
        isAnim = true;
    }

    /// Without marker and sound.
    public void ShowPastResult(int num) => Tell(num);

    public void ClearBet()
    {
        allResults.ForEach(marker => marker.Destroy());
        allResults.Clear();
        resultsLabel.Text = "";
        Sign?.ShowResult(null);
        isAnim = false;
    }

    void Tell(int num)
    {
        LastTablet = TabletOf($"{num}");
        if (RouletteLayout.IsRed(num))
        {
            resultsLabel.Text = $"<color=#ff0000ff>{num}</color>";
            previewsResult = $"<color=#ff0000ff>{num}</color>\n";
        }
        else if (RouletteLayout.IsBlack(num))
        {
            resultsLabel.Text = $"{num}";
            previewsResult = $"     {num}\n";
        }
        else
        {
            resultsLabel.Text = $"<color=#11F02EFF>{num}</color>";
            previewsResult = $"<color=#11F02EFF>   {num}</color>\n";
        }
    }

    void Mark(Node spot)
    {
        var marker = resultsAnim.Copy(Find.ByName("BetRegion"));
        marker.LocalScale = Vector3.One;
        marker.LocalRotation = Quaternion.Identity;
        marker.Position = spot.Position;
        if (spot.Rect is { } rect)
            marker.Position += spot.Up * (rect.Height * spot.Scale.Y * MarkerLift);
        marker.Active = true;
        allResults.Add(marker);
    }

    void CallOut(string number)
    {
        if (Node.Get<AudioSource>() is not { } source || Resources.Load<AudioClip>("AudioClips/" + number) is not { } clip)
            return;
        source.Clip = clip;
        source.Loop = false;
        source.Play();
    }
}
