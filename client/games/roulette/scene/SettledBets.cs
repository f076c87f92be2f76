using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Knows which bets on the cloth have lost, even in the frame in which the table forgets the result and clears them.
sealed class SettledBets : Component
{
    const float Near = 0.001f;

    int? numberBefore;

    public RouletteTable Table = null!;

    public bool HaveLost(Vector3 place) => (Table.WinningNumber ?? numberBefore) is { } number
        && Node.GetAllInChildren<RouletteSpot>().Find(spot => Vector3.Distance(spot.Node.Position, place) < Near) is { } staked
        && !staked.Numbers.Contains(number);

    /// Runs after the chips have been checked.
    protected override void OnLateFrame() => numberBefore = Table.WinningNumber;
}
