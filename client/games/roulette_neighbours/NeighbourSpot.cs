using System.Collections.Immutable;
using Salon.Client.Roulette;
using Salon.Rules;
using Salon.Rules.RouletteNeighbours;

namespace Salon.Client.RouletteNeighbours;

/// A spot of a table with a racetrack. Spots on the track are named by the key of their neighbour bet.
public abstract class NeighbourSpot : RouletteSpot
{
    bool IsOnTrack => betType == BetType.NEIGHBOUR;

    public override ImmutableArray<int> Numbers => IsOnTrack ? NeighbourBets.Of(betPos) : base.Numbers;

    public override double Staked => IsOnTrack ? gameLogic.getNeighbourBetsAmt(this) : base.Staked;

    public override void PlaceChip()
    {
        if (IsOnTrack)
            gameLogic.AddNetBetObject(this);
        else
            base.PlaceChip();
    }
}
