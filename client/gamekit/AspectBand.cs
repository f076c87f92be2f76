namespace Salon.Client.GameKit;

/// Values for screens of different shapes: the first band whose aspect ratio the screen reaches applies.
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
