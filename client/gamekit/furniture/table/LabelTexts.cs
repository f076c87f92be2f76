using System.Text;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Reads the texts that tables write on their labels, for those who draw them in another way.
static class LabelTexts
{
    /// What a table writes on, while the player sees something that is drawn from it.
    public static Label AddUnseenText(this Node node) => node.Add<Label>(label => (label.Drawn, label.TakesPointer) = ("", false));

    /// Without its colour tags.
    public static string Plain(string text)
    {
        if (!text.Contains('<'))
            return text;
        var plain = new StringBuilder(text.Length);
        var inTag = false;
        foreach (var character in text)
        {
            if (!inTag && character != '<')
                plain.Append(character);
            inTag = character == '<' || inTag && character != '>';
        }
        return plain.ToString();
    }

    /// "Time Left: 7" is a caption and a value.
    public static (string Caption, string Value) Split(string text)
    {
        var plain = Plain(text);
        var colon = plain.LastIndexOf(':');
        return colon < 0 ? ("", plain.Trim()) : (plain[..colon].Trim().ToUpperInvariant(), plain[(colon + 1)..].Trim());
    }

    /// A colour in a text says what a result is, not how it is painted.
    public static ResultKind KindOf(string text) =>
        text.Contains("=#ff0000", StringComparison.OrdinalIgnoreCase) ? ResultKind.Red
        : text.Contains("=#11F02E", StringComparison.OrdinalIgnoreCase) ? ResultKind.Green
        : ResultKind.Black;
}

public enum ResultKind { Red, Black, Green, Plain }
