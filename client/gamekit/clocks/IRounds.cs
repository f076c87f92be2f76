using Salon.Net;

namespace Salon.Client.GameKit;

/// Keeps the time of a table whose rounds the house clocks.
public interface IRounds
{
    void Step();

    /// Gets each message of the house before the table does.
    void Hear(string command, NetObject told);
}
