/*
 * Plays casino war in rounds of one or two moves. Begin takes the stakes, deals a card to each
 * side and ends the round at once unless the cards tie; a tie is returned as an open WarPlay,
 * which Move ends by a fold or a war. Both finish through End, which settles the hand before it
 * reports it, while Finish settles an open tie as a fold without sending an answer. Write and Read
 * turn an open round into text and back.
 */
using System.Text.RegularExpressions;
using Salon.Net;
using Salon.Rules.Cards;
using static Salon.Rules.CardsWar.WarRules;

namespace Salon.GameServer.CardsWar;

/// A round, with the two cards that were dealt last.
public sealed record WarPlay(Hand Money, int Stake, Shoe Shoe, PlayingCard Player, PlayingCard Dealer)
{
    /// <summary>
    /// Above 0 the player's card wins, below 0 the dealer's, and 0 is a tie.
    /// </summary>
    public int Lead => Compare(Player, Dealer);
}

/// Casino war with six decks, shuffled for every round. Each "MD" is answered by one "MR", or by "INVALID_BET".
public sealed partial class WarRoom() : MovesRoom<WarPlay>("CasinoWar")
{
    public override double ShowingSeconds => 5;

    protected override WarPlay? Begin(Seat seat, string command, NetObject parameters)
    {
        if (!IsMove(seat, command))
            return null;
        // The text "0,0`50-1`10" is a stake of 50 with 10 on the tie; "0,0`50" has no tie bet. Six
        // digits at most keep both numbers and their sum within an int.
        var deal = DealText().Match(parameters.GetUtfString("md") ?? "");
        var stake = deal.Success ? int.Parse(deal.Groups["play"].Value) : 0;
        var tie = deal.Groups["tie"].Success ? int.Parse(deal.Groups["tie"].Value) : 0;
        // A tie bet of 0 passes, but one above 0 must reach MinBet as well. Refusing here comes
        // before money or a result is taken.
        if (stake < MinBet || tie is > 0 and < MinBet or > MaxTieBet || stake + tie > MaxBet)
            throw new BetRefused($"no deal for {stake} and {tie} on the tie");
        var money = seat.Stake(stake + tie);
        var shoe = new Shoe(Decks, Chance, PlayingCard.ParseAll(TakeResult()));
        var play = new WarPlay(money, stake, shoe, shoe.Draw(), shoe.Draw());
        if (play.Lead != 0)
            return End(seat, play, play.Lead > 0 ? WinReturns : 0);
        // The tie bet is paid now, but the hand stays unsettled until the player folds, goes to
        // war or Finish is called.
        money.Pay(tie * TieBetReturns);
        Send(seat, play, money.Win, isOver: false);
        return play;
    }

    protected override WarPlay? Move(Seat seat, WarPlay play, string command, NetObject parameters)
    {
        if (!IsMove(seat, command))
            return play;
        var move = parameters.GetUtfString("md");
        if (move == $"{FoldMove},{play.Stake}")
            return End(seat, play, FoldReturns);
        if (move != $"{WarMove},{play.Stake}")
            throw new BetRefused("neither war nor fold");
        // The same stake is added again, yet the returns below are multiplied by the first stake
        // alone, since play.Stake doesn't change.
        play.Money.Raise(play.Stake);
        var war = play with { Player = play.Shoe.Draw(), Dealer = play.Shoe.Draw() };
        return End(seat, war, war.Lead > 0 ? WonWarReturns : war.Lead == 0 ? TiedWarReturns : 0);
    }

    protected override void Finish(Seat seat, WarPlay play) => Settle(play, FoldReturns);

    protected override string Write(WarPlay play) => $"{play.Stake} {play.Player} {play.Dealer}";

    protected override WarPlay Read(Hand hand, string play)
    {
        var words = play.Split(' ');
        // The shoe isn't part of the text, so a war after reading is dealt from a new one.
        return new(hand, int.Parse(words[0]), new(Decks, Chance), PlayingCard.Parse(words[1]), PlayingCard.Parse(words[2]));
    }

    protected override void Refuse(Seat seat, string command, string reason) => seat.Send("INVALID_BET", new());

    /// Returns no cards to put on top of the shoe.
    protected override string DrawResult(Random chance) => "";

    protected override bool CanCome(string result) => PlayingCard.AreCards(result);

    [GeneratedRegex(@"\A0,0`(?<play>[0-9]{1,6})(-1`(?<tie>[0-9]{1,6}))?\z")]
    private static partial Regex DealText();

    /// Returns whether the command is a move. A request for the limits is answered here, at any time.
    static bool IsMove(Seat seat, string command)
    {
        if (command == "BETDETAILS_REQ")
        {
            var limits = new NetObject();
            limits.PutUtfString("maxbet", $"{MaxBet}");
            limits.PutUtfString("minbet", $"{MinBet}");
            seat.Send("betdetails", limits);
        }
        return command == "MD";
    }

    static void Send(Seat seat, WarPlay play, decimal win, bool isOver)
    {
        var answer = new NetObject();
        answer.PutUtfString("playerCards", $"{play.Player}");
        answer.PutUtfString("dealerCards", $"{play.Dealer}");
        answer.PutUtfString("handid", $"{play.Money.Number}");
        answer.PutUtfString("gameOver", isOver ? "1" : "0");
        answer.PutUtfString("tiewin", isOver || win == 0 ? NoTieWin : GameServer.Chips.Text(win));
        answer.PutUtfString("winamount", GameServer.Chips.Text(win));
        // While the round is open, the tie win isn't counted in the balance yet, so it is added
        // here.
        answer.PutUtfString("realchips", GameServer.Chips.Text(seat.Balance + (isOver ? 0 : win)));
        seat.Send("MR", answer);
    }

    WarPlay? End(Seat seat, WarPlay play, double returns)
    {
        // Only what was won since the last answer is told: if 100 was told for the tie and the
        // total is now 150, this reports 50.
        var toldBefore = play.Money.Win;
        Settle(play, returns);
        Send(seat, play, play.Money.Win - toldBefore, isOver: true);
        return null;
    }

    void Settle(WarPlay play, double returns)
    {
        play.Money.Pay(play.Stake * returns);
        Settle($"{play.Player} {play.Dealer}", play.Money);
    }
}
