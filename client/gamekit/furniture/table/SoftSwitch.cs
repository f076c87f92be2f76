using Salon.Engine;

namespace Salon.Client.GameKit;

/// Makes something appear and disappear softly, though code shows and hides it at once: code switches one node, and the
/// player sees another one beside it, which follows.
public sealed class SoftSwitch : Component
{
    float fraction;

    /// The node that code switches.
    public Node Switch = null!;

    /// The visible node. Inactive once it has faded out completely.
    public Node Seen = null!;

    public double SecondsIn = 0.22, SecondsOut = 0.16;
    public Ease EaseIn = Ease.OutCubic, EaseOut = Ease.Linear;

    /// Receives how far the node has appeared, from 0 (hidden) to 1 (fully visible). An ease may overshoot.
    public Action<float> Pose = _ => { };

    public Signal Appeared { get; } = new();

    public bool IsWanted => Switch is { Active: true, Alive: true };

    protected override void OnStart()
    {
        fraction = IsWanted ? 1 : 0;
        Seen.Active = IsWanted;
        Pose(fraction);
    }

    protected override void OnLateFrame()
    {
        var wanted = IsWanted ? 1 : 0;
        if (fraction == wanted)
            return;
        if (fraction == 0)
        {
            Seen.Active = true;
            Appeared.Invoke();
        }
        fraction = Maths.MoveTowards(fraction, wanted, Time.Delta / (float)(IsWanted ? SecondsIn : SecondsOut));
        Pose(IsWanted ? EaseIn.At(fraction) : 1 - EaseOut.At(1 - fraction));
        Seen.Active = fraction > 0;
    }
}
