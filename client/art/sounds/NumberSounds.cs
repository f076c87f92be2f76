namespace Salon.Client.Art.Sounds;

/// The call-outs. A clip bears the name of its cell.
static class NumberSounds
{
    static readonly int[] red = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];

    public static readonly SoundMaker[] All =
    [
        .. Call("AudioClips", 0, 37, red.Contains),
        .. Call("Roulette12", 1, 12, number => number % 2 == 1),
        .. Call("WheelofRichesAudio", 0, 38, _ => true),
    ];

    static IEnumerable<SoundMaker> Call(string folder, int first, int last, Func<int, bool> isRed)
    {
        for (int number = first; number <= last; number++)
        {
            int called = number;
            Func<Random, Wave> recipe = called switch
            {
                0 => _ => CallOuts.Bells(1),
                > 36 => _ => CallOuts.Bells(called - 35),
                _ when isRed(called) => _ => CallOuts.Red(called),
                _ => _ => CallOuts.Black(called),
            };
            yield return new SoundMaker($"{folder}/{called}", -21, Manners.Said, recipe);
        }
    }
}
