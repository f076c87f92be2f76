/*
 * Connects a dice game to the untimed round: the base room runs the betting, and the game words
 * the results and refusals.
 */
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.Dice;

public sealed class DiceRoom : UntimedRoom
{
    readonly DiceGame game;

    public DiceRoom(string id, DiceGame game) : base(id, game) => this.game = game;

    public override double ShowingSeconds => 5;

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        // This answers only requests for details; the base room still gets the command afterwards.
        game.TellDetails(seat, command);
        base.Handle(seat, command, parameters);
    }

    protected override NetObject Answer(Seat seat, Hand hand, IReadOnlyList<Bet> bets, string result) =>
        game.Result(ResultNumbers.Read(result), hand, seat.Balance);

    protected override NetObject Refusal(Seat seat) => game.Refusal();
}
