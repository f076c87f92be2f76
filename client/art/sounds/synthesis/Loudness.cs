namespace Salon.Client.Art.Sounds;

/// Loudness in LUFS, after ITU-R BS.1770.
static class Loudness
{
    const double Silence = -70;
    const double BelowMean = 10;

    /// Of a short sound: its loudest tenth of a second, which is about how long the ear integrates.
    public static double OfMoment(Wave wave) => Level(Powers(wave, step: 0.01, steps: 10).Max());

    /// Of a long sound: the mean without its pauses.
    public static double OfWhole(Wave wave)
    {
        var heard = Powers(wave, step: 0.1, steps: 4).Where(power => Level(power) > Silence).ToArray();
        if (heard.Length == 0)
            return double.NegativeInfinity;
        double gate = Level(heard.Average()) - BelowMean;
        return Level(heard.Where(power => Level(power) > gate).Average());
    }

    static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    /// Of each window, which is so many steps long and begins a step after the one before it. A step is in seconds.
    static List<double> Powers(Wave wave, double step, int steps)
    {
        int hop = (int)(step * Wave.Rate);
        var sums = new double[Math.Max(wave.Length / hop, steps) + 1];
        AddPower(wave.Left, sums, hop);
        AddPower(wave.Right, sums, hop);

        var powers = new List<double>();
        for (int at = 0; at + steps < sums.Length; at++)
            powers.Add((sums[at + steps] - sums[at]) / (steps * hop));
        return powers;
    }

    /// Adds up the energy after K-weighting, which boosts high frequencies and cuts deep bass. Each sum is that of everything
    /// before its step; a sound shorter than that counts as a whole.
    static void AddPower(ReadOnlySpan<float> side, double[] sums, int hop)
    {
        double head1 = 0, head2 = 0, ear1 = 0, ear2 = 0;
        double total = 0;
        for (int i = 0; i < side.Length; i++)
        {
            double head = side[i] + 1.69065929318241 * head1 - 0.73248077421585 * head2;
            double ear = 1.53512485958697 * head - 2.69169618940638 * head1 + 1.19839281085285 * head2
                + 1.99004745483398 * ear1 - 0.99007225036621 * ear2;
            double heard = ear - 2 * ear1 + ear2;
            (head2, head1) = (head1, head);
            (ear2, ear1) = (ear1, ear);
            total += heard * heard;
            if ((i + 1) % hop == 0)
                sums[(i + 1) / hop] += total;
        }
        for (int step = side.Length / hop + 1; step < sums.Length; step++)
            sums[step] += total;
    }
}
