namespace Salon.Client.Skins;

public static class Greeting
{
    public static string For(int hour) => hour switch
    {
        >= 5 and <= 11 => "GOOD MORNING",
        >= 12 and <= 16 => "GOOD AFTERNOON",
        _ => "GOOD EVENING",
    };

    public static string DisplayName(string? name) => string.IsNullOrWhiteSpace(name) ? "PLAYER" : name.Trim();

    /// The null character if the name begins with neither a plain letter nor a digit.
    public static char Monogram(string? name)
    {
        var first = string.IsNullOrWhiteSpace(name) ? '\0' : char.ToUpperInvariant(name.Trim()[0]);
        return char.IsAsciiLetterOrDigit(first) ? first : '\0';
    }
}
