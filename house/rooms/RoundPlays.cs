namespace Salon.GameServer;

/// What the players have staked on the running round of a timed room. It goes by name, so it outlives a player's seat.
sealed class RoundPlays
{
    readonly Dictionary<string, Play> plays = [];

    public sealed record Play(Hand Hand, Wager Wager);

    public Play? Of(Seat seat) => plays.GetValueOrDefault(seat.Name);

    /// Takes the place of the player's earlier bets, whose chips pay for these; if these are refused, the earlier stand.
    public void Stake(Seat seat, Wager wager)
    {
        var earlier = Of(seat)?.Hand;
        earlier?.Player.Hands.Remove(earlier);
        try
        {
            plays[seat.Name] = new(seat.Stake(wager.Total), wager);
        }
        catch
        {
            earlier?.Player.Hands.Add(earlier);
            throw;
        }
    }

    /// Answers the hands whose win could be worked out.
    public List<Hand> Pay(Action<Hand, Wager> pay, Action<string> log)
    {
        var paid = new List<Hand>();
        foreach (var (hand, wager) in plays.Values)
        {
            try
            {
                pay(hand, wager);
                paid.Add(hand);
            }
            catch (Exception error)
            {
                log($"hand {hand.Number} of {hand.Name} is void: {error}");
            }
        }
        return paid;
    }

    /// Gives the stakes of all other hands back, and answers whose they were.
    public List<string> VoidAllBut(IEnumerable<Hand> settled)
    {
        var others = plays.Values.Select(play => play.Hand).Except(settled).ToList();
        foreach (var hand in others)
        {
            hand.Player.Hands.Remove(hand);
            plays.Remove(hand.Name);
        }
        return [.. others.Select(hand => hand.Name)];
    }

    public void Clear() => plays.Clear();
}
