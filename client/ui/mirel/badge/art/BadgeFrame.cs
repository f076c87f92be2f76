namespace Salon.Client.Mirel;

/// The badge is drawn in units of 1/400 of its radius, measured from its centre, y downwards.
static class BadgeFrame
{
    public const float Radius = 400;

    /// Side of the badge's square.
    public const float Side = 2.25f * Radius;

    /// Texels per badge radius in plaque, letters and shadow.
    public const float TexelsPerRadius = 2048 / 3f;
    public const float Density = TexelsPerRadius / Radius;
}
