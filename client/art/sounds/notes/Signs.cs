namespace Salon.Client.Art.Sounds;

/// Signals other than numbers and wins.
static class Signs
{
    /// The doorman's bell, for entering.
    public static Wave Welcome() => new Stage(2.4)
        .Add(Players.Bell(72, 1.6), 0, 0.7, -0.1, 0.3)
        .Add(Players.Bell(77, 1.8), 0.14, 0.8, 0.1, 0.3)
        .LastNote(0.14)
        .Hear();

    /// Two knocks on the table's edge, the second lower, for a refusal.
    public static Wave Refusal(Random chance) => new Stage(0.4)
        .Add(Materials.TableEdge.Strike(0.0010, 1.12), 0, 0.8)
        .Add(Materials.TableEdge.Strike(0.0010, 0.94), 0.125)
        .Add(Cloth.Pat(chance), 0.125, 0.4)
        .Hear();

    /// A hand sweeps over the cloth, and a knock closes the round.
    public static Wave NoMoreBets(Random chance)
    {
        const double knuckle = 0.4;
        return new Stage(1.2)
            .Add(Cloth.Palm(chance, 0.36), 0, 2.5, -0.2)
            .Add(Materials.TableEdge.Strike(0.0010), knuckle, 1, 0.1, 0.2)
            .Add(Cloth.Pat(chance), knuckle, 0.5, 0.1)
            .Add(Players.Marimba(60, 0.4), knuckle, 0.5, 0.1, 0.25)
            .Add(Players.Marimba(53, 0.4), knuckle, 0.5, -0.1, 0.25)
            .LastNote(knuckle)
            .Hear();
    }

    /// The notes follow a light that runs over a word for one second, slowly at both ends.
    public static Wave Reveal(Random chance)
    {
        int[] notes = [65, 69, 72, 74, 77, 81, 84];
        var air = Rubbed.Noise(chance, 1, u => 0.1 * Math.Pow(Math.Sin(Math.PI * u), 2), u => 700 + 900 * u, 0.8, 0);
        var stage = new Stage(2.4).Add(air, room: 0.3);
        for (int i = 0; i < notes.Length; i++)
        {
            double at = 0.5 - Math.Sin(Math.Asin(1 - i / 3.0) / 3);
            stage.Add(Players.Vibraphone(notes[i], 0.25, 1.4), at, 0.22 + 0.05 * i, -0.6 + 0.2 * i, 0.4);
        }
        return stage.Hear();
    }

    /// A bingo number is stamped on paper. The five stamps of a draw rise in pitch.
    public static Wave Stamp(Random chance, int nth) => new Stage(0.5)
        .Add(Cloth.Pat(chance))
        .Add(Players.Marimba(Scale.Steps[nth + 1], 0.5), 0.002, 0.55, 0.1 * nth - 0.3, 0.2)
        .Hear();
}
