using Salon.Net;

namespace Salon.Client.GameKit;

/// Keeps time for a table whose rounds are timed by the house.
public interface IRounds
{
    void Step();

    /// Receives each message from the house before the table does.
    void Handle(string command, NetObject message);
}
