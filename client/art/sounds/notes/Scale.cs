namespace Salon.Client.Art.Sounds;

/// All musical sounds use F G A C D, so that they are in harmony when they overlap.
static class Scale
{
    /// One step per digit, from F4 up to D6.
    public static readonly int[] Steps = [65, 67, 69, 72, 74, 77, 79, 81, 84, 86];
}
