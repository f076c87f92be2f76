using System.Globalization;

namespace Salon.Client.Session.Older;

/// Finds things in a response's pairs, which "&" joins.
readonly struct OlderResponse(string text)
{
    public bool Has(string words) => text.Contains(words, StringComparison.Ordinal);

    /// What follows the mark, up to the next such end.
    public string? After(string mark, char end = '&') => text.Split(mark, 2) is [_, var rest] ? rest.Split(end, '&')[0] : null;

    public double? Amount(string mark) =>
        double.TryParse(After(mark), CultureInfo.InvariantCulture, out var amount) && double.IsFinite(amount) ? amount : null;

    /// From a piece such as "T1=id=12,name=triplewheel".
    public string? TableIdOf(string game) => text.Split('&')
        .Select(piece => piece.Split(','))
        .Where(parts => parts.Any(part => part.Split('=') is [_, var name, ..] && name.Equals(game, StringComparison.OrdinalIgnoreCase)))
        .Select(parts => Array.Find(parts, part => part.Contains("=id="))?.Split("=id=", 2)[1])
        .LastOrDefault(id => id?.Length > 1);
}
