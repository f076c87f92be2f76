using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.App;

/// The house on this machine, for playing without an operator. It is found or started when the game starts, and again for
/// each new link, since it shuts down when nobody is playing.
static class OwnHouse
{
    static readonly HouseLauncher launcher = new(TimeProvider.System);

    public static void Open()
    {
        var search = Task.Run(launcher.FindOrStart);
        NetTransportFactory.Dial = (_, _) => new LateLink(async () =>
        {
            // Two searches at a time would start two houses.
            if (search.IsCompleted)
                search = Task.Run(launcher.FindOrStart);
            var house = await search;
            return new NetworkTransport(house.Host, house.Port, house.CertSha256, Log.Info, TimeProvider.System);
        });
    }
}
