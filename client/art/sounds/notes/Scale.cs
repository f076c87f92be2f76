namespace Salon.Client.Art.Sounds;

/// All that the house says stands on F G A C D, so that whatever meets, agrees.
static class Scale
{
    /// A step for each digit, from F4 up to D6.
    public static readonly int[] Steps = [65, 67, 69, 72, 74, 77, 79, 81, 84, 86];
}
