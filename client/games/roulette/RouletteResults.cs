using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Art.Sounds;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// Shows and announces the winning number, and marks it on the cloth.
public abstract class RouletteResults : Component
{
    readonly List<Node> allResults = [];

    /// The template for the markers.
    public Node resultsAnim = null!;

    /// Its first children are the spots of the numbers, starting with 0.
    public Node numParent = null!;

    public TableSign? winLabel;

    public WheelPlan Wheel = WheelPlan.European;

    public Tablet? LastTablet { get; private set; }

    /// Whether a result is marked on the cloth.
    public bool isAnim { get; private set; }

    /// The number that was marked last.
    public int MarkedNumber { get; private set; }

    /// How far the marker is raised above the chips, as a fraction of its spot's height.
    protected virtual float MarkerLift => 0.28f;

    protected virtual string CallOuts => "AudioClips";

    public Tablet TabletOf(int number)
    {
        var color = Wheel.ColorOf(number);
        var lane = color switch { PocketColor.Red => -1, PocketColor.Black => 1, _ => 0 };
        return new(Pockets.LabelOf(number), Pockets.Tablet(color)) { Lane = lane };
    }

    public virtual void ShowNumber(int num)
    {
        LastTablet = TabletOf(num);
        winLabel?.ShowResult(LastTablet);
        MarkedNumber = num;
        Mark(numParent.Children[num]);
        CallOut(numParent.Children[num].Name);
        isAnim = true;
    }

    /// Shows a result without marker or sound.
    public void ShowPastResult(int num) => LastTablet = TabletOf(num);

    public void clearAnim()
    {
        allResults.ForEach(marker => marker.Destroy());
        allResults.Clear();
        isAnim = false;
    }

    public void ClearBet()
    {
        clearAnim();
        winLabel?.ShowResult(null);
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

    /// Loads the announcement in advance, so that it plays as soon as the ball rests.
    public void PrepareCallOut(int num) => SoundMakers.Prepare(PathOf(numParent.Children[num].Name));

    string PathOf(string number) => $"{CallOuts}/{number}";

    void CallOut(string number)
    {
        if (Node.Get<AudioSource>() is not { } source || Resources.Load<AudioClip>(PathOf(number)) is not { } clip)
            return;
        source.Clip = clip;
        source.Loop = false;
        source.Play();
    }
}
