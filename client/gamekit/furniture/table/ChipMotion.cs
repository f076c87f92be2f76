using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Watches the stacks on the cloth. New chips fall; removed ones fly to the balance, or sink if they have lost.
public sealed class ChipMotion : Component
{
    const float Apart = 0.02f, FlySeconds = 0.35f, SinkSeconds = 0.25f, SinkBy = 5;

    /// In world units. Stacks are much farther apart than this.
    const float Near = 0.001f;

    sealed record Stack(List<Node> Chips, Vector3 Place, bool Shown, double Amount)
    {
        public bool IsAt(Vector3 place) => Vector3.Distance(Place, place) < Near;
    }

    readonly List<Stack> stacks = [];

    /// Returns the chips of each bet on the table, lowest first, and null after the last bet.
    public Func<int, List<Node>?> StackAt = _ => null;

    /// Returns the amount of each of these bets. It is shown on stacks of several chips.
    public Func<int, double>? AmountAt;

    /// The greatest height of a visible stack, in chips.
    public int ChipsSeen = 6;

    /// Returns whether the bet at that position has lost. Called when its chips are removed.
    public Func<Vector3, bool> HasLost = _ => false;

    /// Returns how long winning chips stay visible on their spot, in seconds. Called when they are removed.
    public Func<float> Lingers = () => 0;

    /// The layer in which chips fly, and the node that they fly to.
    public Node Air = null!;
    public Node Home = null!;

    protected override void OnLateFrame()
    {
        if (HasChanged())
            Change();
    }

    bool HasChanged()
    {
        for (var i = 0; i < stacks.Count; i++)
            if (StackAt(i) != stacks[i].Chips || stacks[i].Chips[0].Active != stacks[i].Shown)
                return true;
        return StackAt(stacks.Count) is not null;
    }

    void Change()
    {
        var before = stacks.ToArray();
        stacks.Clear();
        for (var i = 0; StackAt(i) is { } chips; i++)
            stacks.Add(new(chips, chips[0].Position, chips[0].Active, AmountAt?.Invoke(i) ?? 0));
        var falling = 0;
        foreach (var stack in stacks.Except(before))
        {
            Land(stack, Array.Find(before, old => old.Shown && old.IsAt(stack.Place)), ref falling);
            if (AmountAt is not null && stack.Chips.Count > 1 && !before.Any(old => old.Chips == stack.Chips))
                stack.Chips[^1].Get<PlacedChip>()!.ShowSum(stack.Amount);
        }
        var leaving = 0;
        foreach (var old in before)
            if (old.Shown && !stacks.Exists(stack => stack.Shown && stack.IsAt(old.Place)))
                Leave(old, ref leaving);
        PutNearOnesInFront();
    }

    /// Drops new chips. If a stack has grown, only its topmost chip falls. A single chip falls without delay: its spot
    /// would be empty.
    void Land(Stack stack, Stack? grownFrom, ref int falling)
    {
        for (var i = 0; i < stack.Chips.Count; i++)
        {
            var chip = stack.Chips[i].Get<PlacedChip>()!;
            var below = Math.Max(0, stack.Chips.Count - ChipsSeen);
            chip.SeenAt = stack.Chips[Math.Max(0, i - below)].Position;
            if (grownFrom is not null && i < stack.Chips.Count - 1)
                chip.Rest();
            else if (grownFrom is not null && stack.Chips.Count == 1)
                chip.Fall(0);
            else
                chip.Fall(falling++ * Apart);
        }
    }

    void Leave(Stack stack, ref int leaving)
    {
        var hasLost = HasLost(stack.Place);
        var lingers = hasLost ? 0 : Lingers();
        foreach (var chip in stack.Chips)
        {
            var ghost = PlacedChip.AddFace(Air);
            var lying = chip.Get<PlacedChip>()!;
            (ghost.Sprite, ghost.Node.Position) = (lying.Face, lying.SeenAt);
            if (hasLost)
                Sink(ghost);
            else
                Fly(ghost, lingers + leaving++ * Apart);
            if (lingers > 0 && stack.Chips.Count > 1 && chip == stack.Chips[^1])
                PlacedChip.ShowSum(ghost, stack.Amount);
        }
    }

    static void Sink(Picture ghost)
    {
        Fade(ghost, SinkSeconds);
        ghost.Node.MoveLocalYTo(ghost.Node.LocalPosition.Y - SinkBy, SinkSeconds).Then(ghost.Node.Destroy);
    }

    void Fly(Picture ghost, float delay)
    {
        ghost.Node.MoveTo(Home.Position, FlySeconds).Eased(Ease.InCubic).After(delay).Then(ghost.Node.Destroy);
        ghost.Node.ScaleTo(0.6f, FlySeconds).Eased(Ease.InCubic).After(delay);
        Fade(ghost, FlySeconds * 0.3f).After(delay + FlySeconds * 0.7f);
    }

    static Tween Fade(Picture ghost, double seconds) =>
        Tweens.To(ghost, () => ghost.DrawnAlpha, alpha => ghost.DrawnAlpha = alpha, 0, seconds);

    void PutNearOnesInFront()
    {
        foreach (var stack in stacks.OrderByDescending(stack => stack.Place.Y))
            stack.Chips.ForEach(chip => chip.ToFront());
    }
}
