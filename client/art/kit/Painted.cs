using Salon.Engine;

namespace Salon.Client.Art;

/// Paintings as sprites, painted for just the pixels that the window has. Each is made once; when the window has changed its
/// size, it is painted anew behind the same sprite.
public static class Painted
{
    sealed record Entry(Sprite Sprite, Func<float, Painting> Paint)
    {
        public float Density { get; set; }
    }

    static readonly Dictionary<string, Entry> all = [];

    /// Pixels a canvas unit.
    static float Density => Math.Clamp(Screen.Height / TablePlan.Height, 1, 4);

    /// The name tells the painting with all that it depends on but the density.
    public static Sprite Get(string name, Func<float, Painting> paint)
    {
        lock (all)
        {
            if (!all.TryGetValue(name, out var entry))
                all.Add(name, entry = new(paint(Density).ToSprite(name), paint) { Density = Density });
            Sharpen(entry);
            return entry.Sprite;
        }
    }

    public static void Sharpen()
    {
        lock (all)
            foreach (var entry in all.Values)
                Sharpen(entry);
    }

    static void Sharpen(Entry entry)
    {
        if (entry.Density == Density)
            return;
        entry.Density = Density;
        entry.Sprite.Renew(entry.Paint(Density).ToSprite(entry.Sprite.Name));
    }
}
