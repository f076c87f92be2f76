/*
 * Filters one sample at a time, keeping its state in band and low. Call Tune before Next, which
 * otherwise returns only zeros, and don't copy the struct midway, as copies diverge.
 */
namespace Salon.Client.Art.Sounds;

/// A band-pass filter that stays stable while its centre frequency changes.
struct BandFilter(double width)
{
    double tuning;
    double share;
    double band;
    double low;

    public void Tune(double hz)
    {
        double x = Math.PI * hz / Wave.Rate;
        // Approximates the tangent of x, closely only while hz is well below the sample rate.
        tuning = x + x * x * x / 3;
        share = 1 / (1 + tuning * (tuning + width));
    }

    public double Next(double input)
    {
        double passed = (band + tuning * (input - low)) * share;
        double below = low + tuning * passed;
        band = 2 * passed - band;
        low = 2 * below - low;
        return passed * width;
    }
}
