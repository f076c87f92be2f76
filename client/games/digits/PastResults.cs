namespace Salon.Client.Digits;

/// A result's figures, such as "047", and the word of its multiplier.
public sealed record PastResult(string Figures, string Word);

/// The last five results. show: called with them whenever one is added, oldest first.
public sealed class PastResults(Action<IReadOnlyList<PastResult>> show)
{
    public const int Shown = 5;

    readonly List<PastResult> results = [];

    public void Add(string figures, string word)
    {
        results.Add(new(figures, word));
        if (results.Count > Shown)
            results.RemoveAt(0);
        show(results);
    }
}
