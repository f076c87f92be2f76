using Salon.Engine;

namespace Salon.Client.GameKit;

/// The rows of a history window, written into one label a column.
public sealed class HistoryColumns(params Label[] columns)
{
    public int Rows { get; private set; }

    public void Add(params ReadOnlySpan<string> values)
    {
        var separator = Rows == 0 ? "\n" : "\n\n";
        for (var i = 0; i < columns.Length; i++)
            columns[i].Text += separator + values[i];
        Rows++;
    }
}
