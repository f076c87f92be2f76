/*
 * Connects a dice game to the timed round. The base room runs the cycle, while the game answers
 * requests for details and words the results.
 */
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.Dice;

/// Its tables are told the length of a round on joining, and count from there.
public abstract class TimedDiceRoom(string id, DiceGame game, RoundCycle cycle) : TimedRoom(id, game, cycle)
{
    public override double ShowingSeconds => 5;

    protected DiceGame Game { get; } = game;

    protected override bool IsCounted => true;

    protected override bool TellsResultsTo(Seat seat) => true;

    protected override void Describe(Seat seat, NetObject state)
    {
        base.Describe(seat, state);
        // The cycle is split at the draw: with a draw at 40 in a cycle of 60, the table gets 40
        // and 20.
        state.PutInt("gametime", Cycle.DrawAt);
        state.PutInt("effectstime", Cycle.Length - Cycle.DrawAt);
    }

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        Game.TellDetails(seat, command);
        base.Handle(seat, command, parameters);
    }

    /// <summary>
    /// The hand may be null here, and the game must then still give a result.
    /// </summary>
    protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result) =>
        Game.Result(ResultNumbers.Read(result), hand, seat.Balance);
}
