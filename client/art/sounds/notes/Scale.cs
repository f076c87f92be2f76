namespace Salon.Client.Art.Sounds;

/// <summary>All that the house says stands on F G A C D, so that whatever meets, agrees.</summary>
static class Scale
{
    /// <summary>A step for each digit, from F4 up to D6.</summary>
    public static readonly int[] Steps = [65, 67, 69, 72, 74, 77, 79, 81, 84, 86];
}
