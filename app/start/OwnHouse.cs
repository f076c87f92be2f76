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
        var address = Task.Run(launcher.FindOrStart);
        NetTransportFactory.Dial = (_, _) => new LateLink(async () =>
        {
            var house = await (address = FindAgain(address));
            return new NetworkTransport(house.Host, house.Port, house.CertSha256, Log.Info, TimeProvider.System);
        });
    }

    /// Waits for the search before it, or two houses would be started.
    static Task<HouseAddress> FindAgain(Task before) => Task.Run(async () =>
    {
        await before.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        return await launcher.FindOrStart();
    });
}
