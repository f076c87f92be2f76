namespace Salon.Client.Art.Sounds;

/// Numbers in notes. The tens are struck low, one by one; the height of the last note is the unit; odd ones lean into it.
static class CallOuts
{
    const double BetweenTens = 0.17;
    const double Lean = 0.085;

    /// Red rings: brass over a major floor.
    public static Wave Red(int number) => Number(number, brass: true);

    /// Black knocks: wood over a minor floor.
    public static Wave Black(int number) => Number(number, brass: false);

    /// Zero is a bell, double zero two.
    public static Wave Bells(int count)
    {
        const double between = 0.42;
        const double second = 0.09;
        var stage = new Stage(2.4);
        for (int i = 0; i < count; i++)
        {
            stage
                .Add(Players.Bell(65, 2), between * i, 0.8, -0.15, 0.3)
                .Add(Players.Bell(72, 2), between * i + second, 0.7, 0.15, 0.3);
        }
        return stage
            .Add(ElectricPiano.Play(53, 0.3, 1.6), 0.01, 0.25)
            .LastNote(between * (count - 1) + second)
            .Hear();
    }

    static Wave Number(int number, bool brass)
    {
        var stage = new Stage(2.4);
        double at = 0;
        for (int ten = 0; ten < number / 10; ten++, at += BetweenTens)
        {
            // damped: a bar that still rings hides the next stroke
            stage.Add(Note(brass, brass ? 60 : 57, 0.5, 0.06), at, 0.6, -0.2, 0.2);
        }
        if (number >= 10)
            at += 0.06;
        int unit = number % 10;
        if (unit % 2 == 1)
        {
            stage.Add(Note(brass, Scale.Steps[unit - 1], 0.35, 0.08), at, 0.42, 0.1, 0.2);
            at += Lean;
        }
        stage.Add(Note(brass, Scale.Steps[unit], 0.7, 1.1), at, 1 + 0.06 * unit, 0.1, 0.25);
        foreach (int note in brass ? new[] { 53, 57, 60 } : [50, 53, 57])
        {
            // soft, or its overtones hide the unit
            stage.Add(ElectricPiano.Play(note, 0.12, brass ? 1 : 0.6), at + 0.004, brass ? 0.13 : 0.09, -0.1, 0.2);
        }
        return stage.LastNote(at).Hear();
    }

    static float[] Note(bool brass, int note, double force, double seconds) =>
        brass ? Players.Vibraphone(note, force, seconds) : Players.Marimba(note, force);
}
