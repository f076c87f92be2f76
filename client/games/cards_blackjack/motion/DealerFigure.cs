/*
 * Builds the dealer's two arms and an Animator that moves the dealing one. Each DealerState
 * becomes an animation that runs from the arm's present pose to the goal given by GoalOf. Whoever
 * holds the returned Animator picks the state through Parameter.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Engine;
using static Salon.Client.CardsBlackjack.BlackjackPlan;

namespace Salon.Client.CardsBlackjack;

/// <summary>
/// A name tells both ends of a movement, but GoalOf looks at the destination alone.
/// </summary>
public enum DealerState
{
    Idle, Deck, IdleToDeck, DeckToIdle, DeckToDealer, DealerToDeck, DealerToIdle,
    DeckToPlayer2, Player2ToDeck, Player2ToIdle, DeckToPlayer4, Player4ToDeck, Player4ToIdle,
}

/// The dealer: two gloved arms that reach out from under the upper rail. One deals while the other rests.
public static class DealerFigure
{
    public const string Parameter = "DealerState";

    /// Every card waits for two states, so this sets the pace of the deal.
    const double StateSeconds = 0.16;

    public static Animator Add(Node stage)
    {
        stage.AddThing("RestingArm", Arm(-1), new(OtherArm.X, OtherArm.Y), OtherArm.Degrees);
        var arm = stage.AddThing("DealingArm", Arm(1), new(Idle.X, Idle.Y), Idle.Degrees).Node;
        // Added after both arms, so that they reach out from under it.
        stage.AddRailOver();

        // The names come in the order of the enum's values, which start at 0 without gaps, so a
        // name's index equals its value.
        var animator = arm.Add<Animator>().Number(Parameter, Enum.GetNames<DealerState>());
        foreach (var state in Enum.GetValues<DealerState>())
        {
            var (x, y, degrees) = GoalOf(state);
            // Declared inside the loop, so each state keeps a starting pose of its own.
            var from = Vector3.Zero;
            animator.State($"{state}", StateSeconds, share =>
            {
                // The start is read when the state begins, not when it is built. The arm therefore
                // doesn't jump, even if the state before was cut short.
                if (share == 0)
                    from = new Vector3(arm.Place, arm.Degrees);
                var pose = Vector3.Lerp(from, new(x, y, degrees), Ease.InOutSine.At(share));
                arm.Place = new(pose.X, pose.Y);
                arm.Degrees = pose.Z;
            });
        }
        return animator;
    }

    static Sprite Arm(int side) => Painted.Get($"dealer's arm {side}", density => DealerArmPainter.Paint(side, density));

    static (float X, float Y, float Degrees) GoalOf(DealerState state) => state switch
    {
        DealerState.DeckToDealer => AtDealer,
        DealerState.DeckToPlayer2 => AtLeftSpot,
        DealerState.DeckToPlayer4 => AtRightSpot,
        DealerState.Deck or DealerState.IdleToDeck or DealerState.DealerToDeck
            or DealerState.Player2ToDeck or DealerState.Player4ToDeck => AtShoe,
        _ => Idle,
    };
}
