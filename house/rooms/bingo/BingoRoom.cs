/*
 * Runs a bingo table on which a player makes one move per "MD" message and gets one "MR" back.
 * Handle reads the move, Make checks it against what waits for the player and passes it on, and
 * Send adds the state that results. Play may leave a held win or a full jackpot, and while either
 * waits no new Play is open. A waiting jackpot also blocks Take and DoubleUp, so it has to be
 * taken first. Describe and Leave pay out whatever is still waiting.
 */
using Salon.Net;
using Salon.Rules.Bingo;
using Salon.Rules.Cards;
using static Salon.Rules.Bingo.BingoRules;

namespace Salon.GameServer.Bingo;

/// Bingo with a double-up and a jackpot. A bonus lights a star, and the tenth star pays the player's pot. Win, stars and
/// pot are stored in the ledger, so the room itself has no state. A result is a BingoDraw, or a card for the double-up.
public sealed class BingoRoom() : Room("Bingo")
{
    /// <summary>
    /// These are the keys of the amounts kept for a player. Under another key, the amounts already
    /// stored would no longer be found.
    /// </summary>
    const string StarsKept = "stars", PotKept = "pot";

    public override double ShowingSeconds => 5;

    /// <summary>
    /// Counts only a full jackpot, not a held win.
    /// </summary>
    public override bool Owes(Seat seat) => JackpotOf(seat) > 0;

    /// Pays out everything that was waiting for the player, since his table always starts afresh.
    protected override void Describe(Seat seat, NetObject state)
    {
        // Paying comes first, so that the balance below includes what was waiting.
        PayAllThatWaits(seat);
        state.PutDouble("realchips", (double)seat.Balance);
    }

    protected override void Leave(Seat seat)
    {
        base.Leave(seat);
        PayAllThatWaits(seat);
    }

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        if (command != "MD")
            return;
        var answer = new NetObject();
        var move = BingoMove.Play;
        long hand;
        try
        {
            var entries = parameters.GetNetArray("MDOS")?.OfType<INetObject>().ToList();
            // The first entry carries the move and the rest are its bets. An empty or missing
            // array fails the pattern and is refused.
            if (entries is not [var first, .. var bets] || !first.ContainsKey("state"))
                throw new BetRefused("the move has no state");
            // The cast lets any number through. One that names no move matches no case in Make and
            // is refused there.
            move = (BingoMove)first.GetInt("state");
            hand = Make(seat, move, bets, answer);
        }
        catch (Exception refusal) when (refusal is BetRefused or InvalidCastException)
        {
            // A refused move still gets an answer, with hand 0. The moves fill the answer only
            // after settling, so nothing of a draw is in it yet.
            Log($"refused {seat.Name}: {refusal.Message}");
            hand = 0;
        }
        Send(seat, move, hand, answer);
    }

    protected override string DrawResult(Random chance) => BingoDraw.By(chance).ToString();

    /// <summary>
    /// Both kinds are allowed because Play and DoubleUp take from the same source. Each replaces a
    /// result of the other kind with a random one of its own.
    /// </summary>
    protected override bool CanCome(string result) => BingoDraw.Read(result) is not null || PlayingCard.TryParse(result, out _);

    /// <summary>
    /// A pot of 12.5 counts as 12.5 once the stars reach Stars, and as 0 with one star fewer.
    /// </summary>
    static decimal JackpotOf(Seat seat) => seat.Kept(StarsKept) == Stars ? seat.Kept(PotKept) : 0;

    /// Makes a move and returns the number of its hand.
    long Make(Seat seat, BingoMove move, List<INetObject> bets, NetObject answer) => (move, JackpotOf(seat) > 0, seat.Held > 0) switch
    {
        (BingoMove.Play, false, false) => Play(seat, StakesOf(bets), answer),
        (BingoMove.Take, false, true) => Take(seat),
        (BingoMove.DoubleUp, false, true) => DoubleUp(seat, bets, answer),
        (BingoMove.TakeJackpot, true, _) => TakeJackpot(seat),
        _ => throw new BetRefused($"{move} is not open"),
    };

    /// <summary>
    /// Returns the stakes by ticket number, with 0 for a ticket without a bet.
    /// </summary>
    static double[] StakesOf(List<INetObject> bets)
    {
        var stakes = new double[Tickets];
        foreach (var bet in bets)
        {
            var (ticket, amount) = (bet.GetInt("bettype"), bet.GetDouble("betamount"));
            // The range is tested before the ticket is used as an index. An accepted stake is at
            // least 1, so a value above 0 marks a second bet on the same ticket. NaN and infinity
            // fail as non-integers.
            if (ticket is < 0 or >= Tickets || stakes[ticket] > 0 || amount < 1 || !double.IsInteger(amount))
                throw new BetRefused($"{amount} on ticket {ticket}");
            stakes[ticket] = amount;
        }
        return stakes.Sum() <= MaxStaked ? stakes : throw new BetRefused("the tickets hold too much");
    }

    long Play(Seat seat, double[] stakes, NetObject answer)
    {
        // Staking comes before TakeResult, so a stake that fails uses up no result.
        var hand = seat.Stake(stakes.Sum());
        var draw = BingoDraw.Read(TakeResult()) ?? BingoDraw.By(Chance);
        // A stake of 10 on a ticket that the draw returns threefold wins 30, and an empty ticket
        // wins 0.
        double[] wins = [.. stakes.Select((stake, ticket) => stake * draw.Returns(ticket))];
        var stars = seat.Kept(StarsKept) + (draw.IsBonus ? 1 : 0);
        var pot = seat.Kept(PotKept) + hand.Stake * PotShare;
        hand.Pay(wins.Sum());
        // A table offers no jackpot below one chip, so a smaller pot is added to the win.
        if (stars == Stars && pot < 1)
        {
            hand.Pay((double)pot);
            stars = pot = 0;
        }
        hand.Keep(StarsKept, stars);
        hand.Keep(PotKept, pot);
        // The win may include a small pot: 0.4 from the tickets and 0.7 from the pot make 1.1,
        // which is held. A win below one chip is not, so the next Play stays open.
        if (hand.Win >= 1)
            hand.Hold();
        Settle(draw.ToString(), hand);
        BingoAnswers.PutDraw(answer, draw, wins);
        return hand.Number;
    }

    static long Take(Seat seat)
    {
        // Make lets only a seat with a held win come here, so HeldFrom is set. The number is read
        // while the win is still held.
        var hand = seat.HeldFrom!.Number;
        seat.TakeHeld();
        return hand;
    }

    long DoubleUp(Seat seat, List<INetObject> bets, NetObject answer)
    {
        var guess = bets is [var only] ? only.GetInt("bettype") : 0;
        // Exactly one bet is needed, as any other count leaves the guess at 0. The second test
        // refuses a double-up that could lift the player above Chips.Most: 300 held needs room for
        // 600 on top of the balance.
        if (guess is not (Big or Small) || seat.Held * 2 + seat.Balance > Chips.Most)
            throw new BetRefused("no such double-up");
        var hand = seat.StakeHeld();
        // DrawResult makes only bingo draws, so without a card among the results one comes from a
        // fresh deck.
        if (!PlayingCard.TryParse(TakeResult(), out var card))
            card = new Shoe(1, Chance).Draw();
        hand.Pay(Doubles(guess, card) ? 2 * (double)hand.Stake : 0);
        hand.Hold();
        Settle(card.ToString(), hand);
        BingoAnswers.PutCard(answer, card);
        return hand.Number;
    }

    long TakeJackpot(Seat seat)
    {
        // Read before the stars and the pot are set to 0, since it is worked out from both.
        var jackpot = JackpotOf(seat);
        var hand = seat.FreeHand();
        hand.Pay((double)jackpot);
        hand.Keep(StarsKept, 0);
        hand.Keep(PotKept, 0);
        Settle("jackpot", hand);
        return hand.Number;
    }

    void PayAllThatWaits(Seat seat)
    {
        seat.TakeHeld();
        // Without this test TakeJackpot would wipe the stars and the pot of a player who is still
        // collecting.
        if (JackpotOf(seat) > 0)
            TakeJackpot(seat);
    }

    /// Sends an answer, with the current state added. The answer to a refused move has the hand "0" and nothing but the
    /// state.
    static void Send(Seat seat, BingoMove move, long hand, NetObject answer)
    {
        // Read after the move, so the answer shows what waits now.
        var (held, jackpot) = (seat.Held, JackpotOf(seat));
        answer.PutInt("prevstate", (int)move);
        // This is the number of stars, not an amount of chips.
        answer.PutInt("jackpot", (int)seat.Kept(StarsKept));
        answer.PutBool("gameover", held + jackpot == 0);
        answer.PutDouble("winamount", (double)held);
        if (jackpot > 0 || move is BingoMove.Play or BingoMove.DoubleUp)
            answer.PutDouble("jackpotwinamount", (double)jackpot);
        answer.PutDouble("jackpotamt", (double)seat.Kept(PotKept));
        answer.PutDouble("realchips", (double)seat.Balance);
        answer.PutUtfString("oncorners", "");
        answer.PutUtfString("handid", hand.ToString());
        seat.Send("MR", answer);
    }
}
