/*
 * Compares the table's bets with a remembered list of stacks in each late frame and animates the
 * differences. When something has changed, Change takes a new snapshot, lets new stacks land,
 * sends off ghosts of those that have gone, and then puts the stacks in drawing order again. The
 * table's own chips only fall or rest; what flies or sinks is a copy in Air.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Watches the stacks on the cloth. New chips fall; those that leave fly to the balance, or sink where they have lost.
public sealed class ChipMotion : Component
{
    const float Apart = 0.02f, FlySeconds = 0.35f, SinkSeconds = 0.25f, SinkBy = 5;

    /// In the world, where stacks lie much farther apart.
    const float Near = 0.001f;

    /// <summary>
    /// Record equality compares the list by reference and the place and Shown by value. A bet
    /// counts as unchanged only while it keeps the same list object.
    /// </summary>
    sealed record Stack(List<Node> Chips, Vector3 Place, bool Shown)
    {
        public bool IsAt(Vector3 place) => Vector3.Distance(Place, place) < Near;
    }

    readonly List<Stack> stacks = [];
    bool resultWasShown;

    public RouletteTable Table = null!;
    public RouletteResults Results = null!;

    /// Where what flies is seen, and where it flies to.
    public Node Air = null!;
    public Node Home = null!;

    protected override void OnLateFrame()
    {
        if (HasChanged())
            Change();
        // Stored after Change, so Leave still knows that a result was showing a frame ago if the
        // showing ends together with the clearing of the chips.
        resultWasShown = Results.isAnim;
    }

    bool HasChanged()
    {
        if (Table.allBetsInfo.Count != stacks.Count)
            return true;
        // Reads the first chip of each stack, so a bet must have at least one.
        for (var i = 0; i < stacks.Count; i++)
            if (Table.allBetsInfo[i].chipsPlaced != stacks[i].Chips || stacks[i].Chips[0].Active != stacks[i].Shown)
                return true;
        return false;
    }

    void Change()
    {
        var before = stacks.ToArray();
        stacks.Clear();
        stacks.AddRange(Table.allBetsInfo.Select(bet => new Stack(bet.chipsPlaced, bet.chipsPlaced[0].Position, bet.chipsPlaced[0].Active)));
        // One counter runs through all the stacks, so the chips fall one after another: the third
        // starts after 0.04 seconds.
        var falling = 0;
        foreach (var stack in stacks)
            if (!before.Contains(stack))
                Land(stack, Array.Find(before, old => old.Shown && old.IsAt(stack.Place)), ref falling);
        var leaving = 0;
        // A stack whose place is still occupied by a visible one has been replaced, not removed,
        // and sends off no ghosts.
        foreach (var old in before)
            if (old.Shown && !stacks.Exists(stack => stack.Shown && stack.IsAt(old.Place)))
                Leave(old, ref leaving);
        PutNearOnesInFront();
    }

    /// Of a stack that has grown, only the topmost chip is new to the eye.
    static void Land(Stack stack, Stack? grownFrom, ref int falling)
    {
        for (var i = 0; i < stack.Chips.Count; i++)
        {
            var chip = stack.Chips[i].Get<LyingChip>()!;
            if (grownFrom is not null && i < stack.Chips.Count - 1)
                chip.Rest();
            else
                chip.Fall(falling++ * Apart);
        }
    }

    void Leave(Stack stack, ref int leaving)
    {
        // Without a result on show, chips that go were taken back, so they fly to the balance
        // whatever they cover.
        var hasLost = resultWasShown && !Covers(stack.Place, Results.MarkedNumber);
        foreach (var chip in stack.Chips)
        {
            var ghost = LyingChip.AddFace(Air);
            ghost.Sprite = chip.Get<Picture>()!.Sprite;
            ghost.Node.Position = chip.Position;
            if (hasLost)
                Sink(ghost);
            else
                Fly(ghost, leaving++ * Apart);
        }
    }

    /// <summary>
    /// Finds the bet's spot by position, then asks the table for its numbers. The spot's name must
    /// be an integer. If no spot lies there, the answer is false.
    /// </summary>
    bool Covers(Vector3 place, int number)
    {
        foreach (var spot in Node.GetAllInChildren<RouletteSpot>())
            if (Vector3.Distance(spot.Node.Position, place) < Near)
                return Table.getnos(spot.betType, int.Parse(spot.Name)).Contains(number);
        return false;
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
        // The fade fills the last 30% of the flight, so both end together. The fourth chip leaves
        // at 0.06 seconds, fades from 0.305 and is gone at 0.41.
        Fade(ghost, FlySeconds * 0.3f).After(delay + FlySeconds * 0.7f);
    }

    static Tween Fade(Picture ghost, double seconds) => Tweens.To(ghost, () => ghost.DrawnAlpha, alpha => ghost.DrawnAlpha = alpha, 0, seconds);

    void PutNearOnesInFront()
    {
        // Each stack brought to the front covers those before it, so the lowest on the screen
        // comes last. Within a stack, the list runs from bottom to top.
        foreach (var stack in stacks.OrderByDescending(stack => stack.Place.Y))
            stack.Chips.ForEach(chip => chip.ToFront());
    }
}
