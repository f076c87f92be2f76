using System.Globalization;
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Knows of the bets on the cloth which have lost, also in the frame in which the table forgets the result and clears them.
sealed class SettledBets : Component
{
    const float Near = 0.001f;

    bool resultWasShown;

    public RouletteTable Table = null!;
    public RouletteResults Results = null!;

    public bool HaveLost(Vector3 place) => resultWasShown && !Covered(place).Contains(Results.MarkedNumber);

    /// Runs after the chips have been looked at.
    protected override void OnLateFrame() => resultWasShown = Results.isAnim;

    IEnumerable<int> Covered(Vector3 place) => Node.GetAllInChildren<RouletteSpot>().Find(spot => Vector3.Distance(spot.Node.Position, place) < Near) is { } spot
        ? Table.getnos(spot.betType, int.Parse(spot.Name, CultureInfo.InvariantCulture))
        : [];
}
