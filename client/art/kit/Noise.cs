namespace Salon.Client.Art;

/// Pseudo-random numbers that are the same each time something is painted.
public static class Noise
{
    public static float At(int x, int y, uint seed)
    {
        var hash = (uint)x * 374761393u + (uint)y * 668265263u + seed * 2246822519u;
        hash = (hash ^ hash >> 13) * 1274126177u;
        return ((hash ^ hash >> 16) & 0xFFFFFF) / 16777216f;
    }
}
