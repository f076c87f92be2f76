using Salon.Engine;

namespace Salon.Client.Wheel;

/// The light round a field: faint under the pointer if the field would take a chip, full or blinking when it has won.
public sealed class SpotLight : Component
{
    const float HoverAlpha = 0.6f, FadeSeconds = 0.1f;

    double wonAt, onSeconds, offSeconds, lasts;

    public WheelTable Table = null!;
    public Picture Glow = null!;

    public bool IsHovered { get; set; }

    public bool HasWon { get; private set; }

    public bool IsLit => HasWon && (Time.Now - wonAt) % (onSeconds + offSeconds) < onSeconds;

    /// If off is 0, the light stays on.
    public void Blink(double on, double off, double seconds = double.PositiveInfinity)
    {
        HasWon = true;
        wonAt = Time.Now;
        (onSeconds, offSeconds, lasts) = (on, off, seconds);
    }

    public void StopBlinking() => HasWon = false;

    protected override void OnLateFrame()
    {
        HasWon &= Time.Now - wonAt < lasts;
        var wanted = IsLit ? 1 : IsHovered && Table.TakesChips ? HoverAlpha : 0;
        Glow.DrawnAlpha = Maths.MoveTowards(Glow.DrawnAlpha, wanted, Time.Delta / FadeSeconds);
    }
}
