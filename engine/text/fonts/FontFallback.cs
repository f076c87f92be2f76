/*
 * For tries the installed families first and then asks the system, whose answers are kept per code
 * point, including null when no font has the letter.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Salon.Engine.Text;

/// Which font draws a letter that another lacks: Montserrat, then Roboto in the same weight, then the system's fonts.
static class FontFallback
{
    static readonly string[] families = ["Montserrat", "Roboto"];
    static readonly ConcurrentDictionary<int, FontFace?> fromSystem = new();
    static readonly ConcurrentDictionary<string, FontFace> systemFaces = new();

    public static FontFace? For(FontFace face, int codePoint)
    {
        // "Cinzel-Bold" gives "Bold". Without a hyphen, IndexOf returns -1 and the whole name is
        // used.
        var weight = face.Name[(face.Name.IndexOf('-') + 1)..];
        foreach (var family in families)
        {
            if (FontFiles.TryLoad($"{family}-{weight}") is { } other && other.Has(codePoint))
                return other;
        }
        return fromSystem.GetOrAdd(codePoint, FindInSystem);
    }

    static FontFace? FindInSystem(int codePoint)
    {
        var typeface = SKFontManager.Default.MatchCharacter(codePoint);
        // Keyed by family, so that letters found in the same family share one FontFace.
        return typeface == null ? null : systemFaces.GetOrAdd(typeface.FamilyName, name => new FontFace(name, typeface));
    }
}
