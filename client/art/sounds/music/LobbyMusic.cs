/*
 * Renders the lobby's score into one looping wave. Play lays down piano and bass bar by bar, then
 * the melody, then the brushes, all on one stage and with one source of chance. Time turns bars
 * and beats, both counted from 0, into seconds, and Late shifts the result a little. The melody is
 * written with bars and beats from 1, so PlayMelody subtracts one from each.
 */
namespace Salon.Client.Art.Sounds;

/// The house band plays the lobby's score.
sealed class LobbyMusic
{
    /// Eight beats are as long as the badge's intro, so its ball comes to rest on the first tonic chord.
    const double Beat = Intro.Rest / 8;

    /// Position of the second eighth note within a beat.
    const double Swing = 0.64;

    readonly Random chance;
    readonly Stage stage = new(LobbyScore.Bars.Length * 4 * Beat, loops: true);

    LobbyMusic(Random chance) => this.chance = chance;

    public static Wave Play(Random chance)
    {
        var music = new LobbyMusic(chance);
        for (int bar = 0; bar < LobbyScore.Bars.Length; bar++)
        {
            music.PlayPiano(bar);
            music.PlayBass(bar);
        }
        music.PlayMelody();
        music.PlayBrushes();
        return music.stage.Hear();
    }

    void PlayPiano(int number)
    {
        int[][] chords = LobbyScore.Bars[number].Chords;
        // Bars are counted from 0 here, so an odd index is an even bar to a musician.
        bool even = number % 2 == 1;
        if (chords.Length == 2)
        {
            double second = number % 4 == 1 ? 1 + Swing : 2;   // sometimes the second chord comes an eighth early
            // The first chord is held 0.06 beats into the second, and the second 0.08 beats into
            // the next bar, so no gap is heard between them.
            Chord(chords[0], number, 0, second + 0.06, 0.42);
            Chord(chords[1], number, second, 4.08 - second, 0.36);
            return;
        }
        Chord(chords[0], number, 0, even ? 4.08 : 2.7, 0.44);
        if (!even)
            Chord(chords[0], number, 2 + Swing, 1.45, 0.27);
    }

    void Chord(int[] notes, int bar, double beat, double beats, double force)
    {
        // The notes are rolled upwards, 3 to 11 milliseconds apart. As that step can't be
        // negative, their order holds.
        double at = Time(bar, beat) + Late(0.006, 0.008);
        for (int i = 0; i < notes.Length; i++)
        {
            bool top = i == notes.Length - 1;
            double own = chance.Near((top ? 1.1 : 0.9) * force, 0.12);
            stage.Add(ElectricPiano.Play(notes[i], own, beats * Beat), at, 0.3 * force + 0.12, -0.3 + 0.12 * i, 0.22);
            at += Late(0.007, 0.004);
        }
    }

    void PlayBass(int number)
    {
        var bar = LobbyScore.Bars[number];
        bool even = number % 2 == 1;
        Bass(bar.Root, number, 0, 1.9, 0.37);
        Bass(bar.Fifth, number, 2, even ? 0.95 : 1.8, 0.3);
        if (even)
        {
            // The remainder lets the last bar lead into the first, where the loop starts again.
            int next = LobbyScore.Bars[(number + 1) % LobbyScore.Bars.Length].Root;
            // A semitone from the next root, on the side of the fifth just played: from 31 to a
            // root of 41 it is 40, from 33 to 31 it is 32.
            int leading = next > bar.Fifth ? next - 1 : next + 1;
            Bass(leading, number, 3, 0.95, 0.28);
        }
    }

    void Bass(int note, int bar, double beat, double beats, double force) =>
        stage.Add(Players.Bass(note, beats * Beat), Time(bar, beat) + Late(-0.003, 0.006), chance.Near(force, 0.1), 0, 0.06);

    void PlayMelody()
    {
        foreach (var (bar, beat, beats, note) in LobbyScore.Melody)
        {
            // The extra half second lets a note ring into the next one.
            var sound = Players.Vibraphone(note, chance.Near(0.45, 0.2), beats * Beat + 0.5);
            stage.Add(sound, Time(bar - 1, beat - 1) + Late(0.014, 0.01), chance.Near(0.52, 0.12), 0.28, 0.35);
        }
    }

    /// Brushes circle on the drum, louder towards beats two and four, with a tap on each.
    void PlayBrushes()
    {
        // Five variants are made once and drawn at random for each beat, which avoids both an
        // obvious repetition and new noise for all 96 beats.
        var circles = Five(() => Rubbed.Noise(chance, 2 * Beat,
            u => Math.Pow(Math.Sin(Math.PI * u), 2), u => 1700 + 700 * Math.Sin(Math.PI * u), 1.9, 0.1));
        var taps = Five(() => Rubbed.Noise(chance, 0.11,
            u => Math.Min(1, 16 * u) * Math.Pow(1 - u, 3), _ => 1800, 1.9, 0.2));
        for (int beat = 0; beat < LobbyScore.Bars.Length * 4; beat++)
        {
            double at = beat * Beat;
            bool even = beat % 2 == 1;
            // A circle lasts two beats and is loudest in its middle, so starting 0.9 beats early
            // puts the peak just after the beat. For beat 0 this time is negative.
            stage.Add(circles[chance.Next(5)], at - 0.9 * Beat, chance.Near(even ? 0.17 : 0.06, 0.15), even ? 0.1 : -0.25, 0.1);
            if (even)
                stage.Add(taps[chance.Next(5)], at + 0.004, chance.Near(1, 0.15), 0.15);
            // Adds a swung tap after beat four of each bar and after beat two of every other bar:
            // in the first eight beats, after indices 1, 3 and 7.
            if (beat % 4 == 3 || beat % 8 == 1)
                stage.Add(taps[chance.Next(5)], at + Swing * Beat, chance.Near(0.4, 0.3), 0.15);
        }
    }

    static float[][] Five(Func<float[]> make) => [make(), make(), make(), make(), make()];

    /// <summary>
    /// Time(2, 0) is eight beats, which equals Intro.Rest.
    /// </summary>
    static double Time(int bar, double beat) => (4 * bar + beat) * Beat;

    /// Small random deviations in timing, as by a human player.
    double Late(double mean, double spread) => mean + spread * (chance.NextDouble() + chance.NextDouble() - 1);
}
