/*
 * Defines a wheel with one bet per sign, a sign's index in Signs being its field number.
 */
using System.Collections.Immutable;

namespace Salon.Rules.WheelZodiac;

/// The wheel of the twelve signs.
public static class ZodiacRules
{
    /// <summary>
    /// Must stay above Pays, which reads its length during static initialization.
    /// </summary>
    public static readonly ImmutableArray<string> Signs =
        ["Libra", "Capricorn", "Aquarius", "Pisces", "Aries", "Taurus", "Gemini", "Cancer", "Leo", "Virgo", "Scorpio", "Sagittarius"];

    public static readonly WheelPays Pays = new(Signs.Length, OneField: 10.8, Min: 2, Max: 5000);

    public static readonly Board Board = new([.. Pays.Straights], TableMin: 2, TableMax: 20_000);
}
