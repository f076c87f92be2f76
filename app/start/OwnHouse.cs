using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.App;

/// This machine's own house, for playing without an operator. It is looked for, and started where there is none, as soon as
/// the game starts and again for each new link: it goes home when nobody plays.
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

    /// One at a time, or two would be started.
    static Task<HouseAddress> FindAgain(Task before) => Task.Run(async () =>
    {
        await before.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        return await launcher.FindOrStart();
    });
}
