using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// The pawn is placed on the winning number's chips and hides their amount, so a plate at its foot shows the amount instead.
sealed class PawnPlate : Component
{
    const float Drop = 31;

    /// The stack's own tag, which would stick out on both sides of the pawn.
    Node? coveredTag;

    public RouletteTable Table = null!;

    protected override void OnStart()
    {
        if (Table.WinningNumber is not { } number || Table.ChipsOn(BetType.STRAIGHT, number) is not [.., { Active: true } top])
            return;
        coveredTag = top.GetInChildren<Label>()?.Node.Parent;
        coveredTag?.Active = false;
        StakeTag.Add(Node, Table.getBetAmtOnPos(BetType.STRAIGHT, number)).AnchoredPosition = new(0, -Drop);
    }

    protected override void OnDestroy()
    {
        if (coveredTag is { Alive: true })
            coveredTag.Active = true;
    }
}
