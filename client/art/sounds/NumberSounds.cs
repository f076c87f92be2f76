namespace Salon.Client.Art.Sounds;

/// The call-outs. A clip has the name of its cell.
static class NumberSounds
{
    public static readonly SoundMaker[] All =
    [
        .. Call("AudioClips", 0, 37, "00"),
        .. Call("Roulette12", 1, 12),
        .. Call("WheelofRichesAudio", 0, 38, "bonus", "free-spins"),
    ];

    /// beyond: the words for the cells after 36.
    static IEnumerable<SoundMaker> Call(string folder, int first, int last, params string[] beyond)
    {
        for (int number = first; number <= last; number++)
        {
            var word = number > 36 ? beyond[number - 37] : $"{number}";
            yield return new SoundMaker($"{folder}/{number}", -21, Behaviors.Said, _ => Croupier.Call(word));
        }
    }
}
