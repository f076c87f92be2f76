namespace Salon.GameServer;

/// What the players have staked on the running round of a timed room. Stakes are stored by name, so they are kept when a
/// player leaves.
sealed class RoundPlays
{
    readonly Dictionary<string, Play> plays = [];

    public sealed record Play(Hand Hand, Wager Wager);

    public Play? Of(Seat seat) => plays.GetValueOrDefault(seat.Name);

    /// Replaces the player's earlier bets, whose chips can pay for the new ones. If these are refused, the earlier bets
    /// remain.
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

    /// Works out the wins. Returns the hands for which that succeeded.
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

    /// Gives back the stakes of all other hands. Returns the names of their players.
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
