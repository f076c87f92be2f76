using Salon.Engine;

namespace Salon.Client.GameKit;

/// The history window of a table of regions.
public sealed class GameHistory : Component
{
    public RowList Rows = null!;
}
