using Salon.Engine;

namespace Salon.Client.Wheel;

/// Markers that a result leaves on the board.
public class WheelResults : Component
{
    public List<Node> allResults { get; } = [];

    public void ClearBet()
    {
        allResults.ForEach(marker => marker.Destroy());
        allResults.Clear();
    }
}
