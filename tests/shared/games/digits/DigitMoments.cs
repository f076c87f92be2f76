namespace Salon.Tests.Digits;

/// The moments that both digit wheels have in common, played with each table's own bets.
public sealed class DigitMoments(Action<Evening> bets)
{
    /// Each ring shows each of its digits once.
    public static IEnumerable<Outcome> ResultsOf(int digits) =>
        from first in Enumerable.Range(0, 10)
        let shown = Enumerable.Range(first, digits).Select(digit => digit % 10)
        select new Outcome($"{string.Join('-', shown)}-0", string.Concat(shown)) { Brought = string.Join(' ', shown) };

    /// Places one chip as soon as betting is open, and spins if that is up to the player.
    public static void PlayOneRound(Evening evening, Enum kind)
    {
        evening.Until(() => Evening.Digits.TakesBets, 110);
        evening.Step();
        evening.PlaceOn(kind, 10, 7);
        if (Engine.TestHost.Sees("Spin"))
            evening.Click("Spin");
    }

    public Action<Evening> Spin(double seconds) => evening =>
    {
        bets(evening);
        evening.Click("Spin");
        evening.Seconds(seconds);
    };

    /// seconds: how long to wait after the last result.
    public Action<Evening> Rounds(double seconds, params string[] results) => evening =>
    {
        bets(evening);
        foreach (var (round, result) in results.Index())
        {
            if (round > 0)
                evening.RebetWhenOffered();
            evening.TurnRingsTo(result);
        }
        evening.Seconds(seconds);
    };

    public Action<Evening> History(params string[] results) => evening =>
    {
        Rounds(5.4, results)(evening);
        evening.Click("History");
        evening.Seconds(0.6);
    };
}
