/*
 * Bundles a label's type settings into a value that is varied by copying, as WithTracking does,
 * while Font looks the face up in MirelTheme's cache.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A label's typography. Sizes and tracking are in canvas units.
public struct MirelTextStyle(MirelFace face, int size, float tracking, bool caps, float lineHeight)
{
    public MirelFace Face = face;
    public int Size = size;
    public float Tracking = tracking;
    public bool Caps = caps;
    public float LineHeight = lineHeight;

    public readonly Font? Font => MirelTheme.FontFor(Face);

    public readonly MirelTextStyle WithTracking(float tracking) => this with { Tracking = tracking };

    /// <summary>
    /// Invariant capitals don't vary with the system's language; null stays null.
    /// </summary>
    public readonly string? Case(string? text) => Caps ? text?.ToUpperInvariant() : text;
}
