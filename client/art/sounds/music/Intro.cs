/*
 * Builds the intro by placing noises and notes on one stage, at times in seconds that must match
 * the animation. Play adds the badge, the rolling ball, its bounces and the closing chord. All
 * four steps draw from one Random, so with a seeded one a change in their order changes the sound.
 * LobbyMusic takes its tempo from Rest, so moving that moment also changes the speed of the
 * lobby's music.
 */
namespace Salon.Client.Art.Sounds;

/// The sound of the badge's intro, in time with its animation.
static class Intro
{
    /// The ball comes to rest.
    public const double Rest = 6.45414;

    const double Plaque = 0.12;
    const double Letters = 0.44;
    const double WheelComesUp = 0.85;
    const double LightOnRim = 2;
    const double BallOnTrack = 2.5656;
    const double BallLeavesTrack = 4.6;
    const double MusicMayRise = 6.2;

    /// <summary>
    /// Each gap is about 0.65 of the one before it: 0.476, 0.309, 0.201 seconds and so on.
    /// AddBounces weakens its blows by the same factor, so change both together.
    /// </summary>
    static readonly double[] bounces = [5.1767, 5.6527, 5.9621, 6.1632, 6.2939, 6.3788, 6.4341];
    static readonly int[] chord = [53, 60, 67, 69, 74];
    static readonly int[] sparks = [84, 86, 89];

    public static Wave Play(Random chance)
    {
        var stage = new Stage(9);
        AddBadge(stage, chance);
        AddTrack(stage, chance);
        AddBounces(stage, chance);
        AddRest(stage, chance);
        return stage.LastNote(MusicMayRise).Hear();
    }

    static void AddBadge(Stage stage, Random chance)
    {
        stage
            .Add(Cloth.Pat(chance, 0.005), Plaque, 0.9)
            .Add(Materials.TableEdge.Strike(0.0010, 0.7), Plaque, 0.35, 0, 0.3);
        for (int letter = 0; letter < 9; letter++)
            stage.Add(ChipSounds.Chip(chance), Letters + 0.03 * letter, 0.06 + 0.008 * letter, -0.5 + 0.12 * letter, 0.3);
        // The air swells during the first ninth of its 3.4 seconds and fades to nothing at the
        // end, while its pitch sinks from 430 to about 194 Hz.
        var air = Rubbed.Noise(chance, 3.4,
            u => Math.Min(1, 9 * u) * (1 - u) * Math.Exp(-2 * u), u => 170 + 260 * Math.Exp(-2.4 * u), 0.8, 0);
        stage
            .Add(air, WheelComesUp, 2.2, 0, 0.2)
            .Add(Players.Bell(84, 1.6), LightOnRim, 0.05, 0.3, 0.5);
    }

    /// The ball's speed and position on the track, as in the animation.
    static void AddTrack(Stage stage, Random chance)
    {
        const double seconds = BallLeavesTrack - BallOnTrack;
        stage
            .Add(Ball.Fret(chance, 0.4), BallOnTrack, 0.3, -0.5, 0.3)
            .Add(Ball.Bowl(chance), BallOnTrack, 0.5, -0.5, 0.3);
        foreach (int side in new[] { -1, 1 })
        {
            double Speed(double u) => Math.Exp(-seconds * u);
            // Runs from about -10.1 to 0.4948 radians, some 1.7 turns. Its rate of change is
            // proportional to Speed, so the two formulas must change together.
            double Angle(double u) => 0.4948 - 1.5972 * (Math.Exp(seconds * (1 - u)) - 1);
            double Near(double u) => (1 + 0.55 * side * Math.Cos(Angle(u))) * (0.8 - 0.25 * Math.Sin(Angle(u)));
            // The first factor fades the noise in and out over a twentieth of its length, about
            // 0.1 seconds, so that it doesn't start or stop abruptly.
            double Force(double u) => Math.Min(1, 20 * Math.Min(u, 1 - u)) * (0.25 + 0.75 * Speed(u)) * Near(u);
            stage.Add(Rubbed.Noise(chance, seconds, Force, u => 330 + 420 * Speed(u), 0.8, 0.4), BallOnTrack, 1.8, 0.75 * side);
        }
    }

    static void AddBounces(Stage stage, Random chance)
    {
        double hard = 1;
        foreach (double at in bounces)
        {
            stage
                .Add(Ball.Fret(chance, 0.6 * hard), at, 0.55 * hard, 0.35, 0.3)
                .Add(Ball.Bowl(chance), at, 0.8 * hard, 0.35, 0.3);
            hard *= 0.65;
        }
    }

    static void AddRest(Stage stage, Random chance)
    {
        for (int i = 0; i < chord.Length; i++)
            stage.Add(ElectricPiano.Play(chord[i], 0.45, 1.7), Rest + 0.011 * i, 0.12, -0.3 + 0.15 * i, 0.3);
        stage
            .Add(Players.Bell(77, 2), Rest, 0.2, 0.2, 0.4)
            .Add(Players.Bell(84, 2), Rest + 0.2, 0.12, -0.2, 0.4);
        // The gaps widen from about 0.05 to 0.11 seconds, which gives 15 sparks that thin out.
        for (double at = 0.1; at < 1.2; at += 0.04 + 0.07 * at)
        {
            int note = sparks[chance.Next(sparks.Length)];
            stage.Add(Players.Vibraphone(note, 0.2, 0.6), Rest + at, 0.05, chance.NextDouble() - 0.5, 0.5);
        }
    }
}
