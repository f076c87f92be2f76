using Salon.Engine;

namespace Salon.Client.Session;

/// The labels of a table in a list of tables.
public sealed class TableIds : Component
{
    public Label? tableid;
    public Label? count;
    public Label? stake;

    public void OnClick() => Log.Info("onclick pressed");
}
