/*
 * Cuts a text at each backtick or hyphen; null or empty text gives a list with one empty string.
 */
namespace Salon.Client.Session;

/// Splits result texts.
public static class HelperFunction
{
    public static List<string> SplitResult(string? text) => [.. (text ?? "").Split('`')];

    public static List<string> SplitResult2(string? text) => [.. (text ?? "").Split('-')];
}
