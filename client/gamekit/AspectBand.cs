namespace Salon.Client.GameKit;

/// Values for screens of different width: the first one whose aspect ratio the screen reaches.
public sealed class AspectBand(float otherwise, params (float AtLeast, float Value)[] bands)
{
    public float At(float aspect)
    {
        foreach (var (atLeast, value) in bands)
        {
            if (aspect >= atLeast)
                return value;
        }
        return otherwise;
    }
}
