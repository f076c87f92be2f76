namespace Salon.Client.Art.Sounds;

/// Loudness in LUFS, after ITU-R BS.1770.
static class Loudness
{
    const double Silence = -70;
    const double BelowMean = 10;

    /// Of a short sound: its loudest tenth of a second, which is about how long the ear integrates.
    public static double OfMoment(Wave wave) => Level(Powers(wave, window: 0.1, step: 0.01).Max());

    /// Of a long sound: the mean without its pauses.
    public static double OfWhole(Wave wave)
    {
        var heard = Powers(wave, window: 0.4, step: 0.1).Where(power => Level(power) > Silence).ToArray();
        if (heard.Length == 0)
            return double.NegativeInfinity;
        double gate = Level(heard.Average()) - BelowMean;
        return Level(heard.Where(power => Level(power) > gate).Average());
    }

    static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    static List<double> Powers(Wave wave, double window, double step)
    {
        var sums = new double[wave.Length + 1];
        AddPower(wave.Left, sums);
        AddPower(wave.Right, sums);

        int size = (int)(window * Wave.Rate);
        int hop = (int)(step * Wave.Rate);
        var powers = new List<double>();
        for (int at = 0; at == 0 || at + size <= wave.Length; at += hop)
            powers.Add((sums[Math.Min(wave.Length, at + size)] - sums[at]) / size);
        return powers;
    }

    /// The energy after K-weighting, which boosts high frequencies and cuts deep bass.
    static void AddPower(ReadOnlySpan<float> side, double[] sums)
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
            sums[i + 1] += total;
        }
    }
}
