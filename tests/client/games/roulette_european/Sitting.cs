/*
 * Wraps an Evening at one roulette room and gives tests short, typed access to its table, spots,
 * labels and balances. Objects are looked up in the scene at each use and not kept, so the answers
 * follow the scene as it changes. Disposing the sitting ends the evening.
 */
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.GameServer;
using Salon.Rules;

namespace Salon.Client.Tests.Games.RouletteEuropean;

/// An evening at a roulette.
sealed class Sitting<TTable> : IDisposable where TTable : RouletteTable
{
    /// The house speaks to a player a second after he has sat down; by default that second is over.
    public Sitting(string room, double balance = 10_000, double second = 0, double stay = 1.1)
    {
        Room = room;
        Host = Evening.At(room, balance, second, stay);
    }

    public Evening Host { get; }
    public House House => Host.House.All;
    public string Room { get; }
    public NetworkManager Session => Host.Session;
    public TTable Table => Find.ByType<TTable>()!;
    /// <summary>
    /// With no alert box in the scene the answer is an empty text, so the table is not asked.
    /// </summary>
    public string Alert => Find.ByName("AlertBox") is null ? "" : Table.Alerts.Message;
    public double HouseBalance => Host.House.Balance;

    public string Text(string label) => Find.ByName(label)?.Get<Label>()?.Text ?? "(hidden)";

    public bool Shows(string name) => Find.ByName(name) is not null;

    /// <summary>
    /// First throws if no spot has this kind and number, so a mistyped bet fails at once.
    /// </summary>
    public RouletteSpot Spot(BetType kind, int position) =>
        Find.AllByType<RouletteSpot>().First(spot => spot.betType == kind && spot.Name == $"{position}");

    public void Bet(BetType kind, int position) => Spot(kind, position).OnClick();

    public void Press(Key key) => Host.Press(key);

    public void TopUp(double chips) => Host.House.TopUp(chips);

    public void Dispose() => Host.Dispose();
}
