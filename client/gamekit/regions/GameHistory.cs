using Salon.Engine;

namespace Salon.Client.GameKit;

/// The history window of a table of regions.
public sealed class GameHistory : Component
{
    /// One for each column.
    public Label[] lblContents = [];

    /// What the player sees of them.
    public RowList Rows = null!;

    public void UpdateHistory(List<string> content)
    {
        for (var i = 0; i < content.Count; i++)
            lblContents[i].Text += content[i] + "\n";
    }
}
