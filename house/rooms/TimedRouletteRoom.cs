using Salon.Rules;

namespace Salon.GameServer;

/// A roulette that announces the number a second before the wins, so both reach even a player who sits down just before
/// the draw.
public sealed class TimedRouletteRoom(string id, RouletteGame game, RoundCycle cycle) : TimedRoom(id, game, cycle)
{
    protected override bool TellsResultsTo(Seat seat) => true;
}
