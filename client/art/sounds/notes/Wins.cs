/*
 * Composes the sound of a win in two phases on one stage: a climb of single notes up to Landing,
 * then a chord with its accompaniment. The size selects the climb and the number of chord notes,
 * and its thresholds add up, so size 5 has the bass and bell of 3 and 4 as well as the running
 * chips.
 */
namespace Salon.Client.Art.Sounds;

/// Notes rise while a win is counted up, and resolve with the sheen. Larger wins have more steps and a fuller last chord.
static class Wins
{
    const double Landing = 0.8;

    static readonly int[][] climbs =
    [
        [65, 72],
        [65, 69, 72],
        [65, 69, 72, 74],
        [60, 65, 69, 72, 74],
        [60, 65, 67, 69, 72, 74],
    ];

    /// <summary>
    /// Not sorted: a win takes the first notes up to its size, so 77 must stay first as the one
    /// that is always played, and loudest.
    /// </summary>
    static readonly int[] chord = [77, 69, 72, 81, 84];
    static readonly int[] floor = [53, 60, 67];

    /// size: from 1 to 5.
    public static Wave Win(Random chance, int size)
    {
        var stage = new Stage(3.2);
        // A size outside 1 to 5 throws here.
        int[] climb = climbs[size - 1];
        // The steps divide the time before Landing evenly: size 1 plays at 0 and 0.4 seconds, then
        // lands at 0.8.
        for (int i = 0; i < climb.Length; i++)
            stage.Add(
                Players.Vibraphone(climb[i], 0.35 + 0.05 * i, 0.9), Landing * i / climb.Length, 0.55 + 0.06 * i, -0.3 + 0.1 * i, 0.25);
        for (int i = 0; i < size; i++)
            stage.Add(Players.Vibraphone(chord[i], 0.6, 1.6), Landing + 0.012 * i, i == 0 ? 0.9 : 0.45, 0.25 - 0.1 * i, 0.3);
        foreach (int note in floor)
            stage.Add(ElectricPiano.Play(note, 0.4, 1.3), Landing, 0.18 + 0.03 * size, -0.1, 0.2);
        if (size >= 3)
            stage.Add(Players.Bass(41, 1.2), Landing, 0.3, 0, 0.05);
        if (size >= 4)
            stage.Add(Players.Bell(77, 2), Landing + 0.02, 0.35, 0.1, 0.3);
        if (size == 5)
            AddRunningChips(stage, chance);
        return stage.LastNote(Landing).Hear();
    }

    static void AddRunningChips(Stage stage, Random chance)
    {
        for (int i = 0; i < 14; i++)
        {
            double at = Landing + 0.2 + 0.045 * i + 0.02 * chance.NextDouble();
            stage.Add(ChipSounds.Chip(chance), at, 0.1, chance.NextDouble() - 0.5, 0.25);
        }
    }
}
