using System.Globalization;

namespace Salon.Client.Session.Older;

/// Finds values in a response's pairs, which are separated by "&".
readonly struct OlderResponse(string text)
{
    public bool Has(string words) => text.Contains(words, StringComparison.Ordinal);

    /// The text after the mark, up to the next `end` or "&".
    public string? After(string mark, char end = '&') => text.Split(mark, 2) is [_, var rest] ? rest.Split(end, '&')[0] : null;

    public double? Amount(string mark) =>
        double.TryParse(After(mark), CultureInfo.InvariantCulture, out var amount) && double.IsFinite(amount) ? amount : null;

    /// Reads it from a part such as "T1=id=12,name=triplewheel".
    public string? TableIdOf(string game) => text.Split('&')
        .Select(piece => piece.Split(','))
        .Where(parts => parts.Any(part => part.Split('=') is [_, var name, ..] && name.Equals(game, StringComparison.OrdinalIgnoreCase)))
        .Select(parts => Array.Find(parts, part => part.Contains("=id="))?.Split("=id=", 2)[1])
        .LastOrDefault(id => id?.Length > 1);
}
