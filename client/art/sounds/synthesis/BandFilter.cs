namespace Salon.Client.Art.Sounds;

/// Lets one band pass. It stays calm while its middle moves.
struct BandFilter(double width)
{
    double tuning;
    double share;
    double band;
    double low;

    public void Tune(double hz)
    {
        double x = Math.PI * hz / Wave.Rate;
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
