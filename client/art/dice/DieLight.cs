using System.Numerics;

namespace Salon.Client.Art;

/// The colour of a point on a die: paint, pips, lamp, reflections of the room, and film.
sealed class DieLight(RoundedCube cube, int[] faces, Vector3 toEye)
{
    public static readonly Vector3 Lamp = Vector3.Normalize(new(-0.58f, 1, -0.42f));

    static readonly Vector3 ivory = Squared(0.9f, 0.85f, 0.745f), hollow = Squared(0.1f, 0.085f, 0.085f),
        ruby = new(0.4f, 0.012f, 0.035f), gold = new(0.8f, 0.56f, 0.2f);

    readonly record struct Surface(Vector3 Paint, Vector3 Normal, float Roughness, bool IsMetal = false, float Open = 1);

    public Vector3 At(Vector3 point)
    {
        var surface = Look(cube.Inside(point));
        var normal = cube.Outside(surface.Normal);
        float facing = MathF.Max(Vector3.Dot(normal, toEye), 0), lit = MathF.Max(Vector3.Dot(normal, Lamp), 0);
        var sky = (0.45f + 0.55f * Math.Clamp((point.Y + 1) / 1.1f, 0, 1)) * surface.Open;

        var lamp = new Vector3(1, 0.9f, 0.78f) * (1.32f * lit * surface.Open);
        var room = Vector3.Lerp(new(0.17f, 0.13f, 0.12f), new(0.36f, 0.35f, 0.38f), normal.Y / 2 + 0.5f) * sky;
        var gloss = surface.IsMetal ? surface.Paint : new Vector3(0.045f);
        gloss += (Vector3.Max(new Vector3(1 - surface.Roughness), gloss) - gloss) * MathF.Pow(1 - facing, 5);
        var mirrored = LampRoom.Shared.Mirrored(Vector3.Reflect(-toEye, normal), surface.Roughness);

        var color = surface.Paint * (lamp + room) * (surface.IsMetal ? 0.2f : 1)
            + gloss * (mirrored * (0.25f + 0.75f * sky) + new Vector3(Spark(normal, surface.Roughness) * lit));
        return Film(color);
    }

    /// The lamp's own reflection.
    float Spark(Vector3 normal, float roughness)
    {
        var half = MathF.Max(Vector3.Dot(normal, Vector3.Normalize(Lamp + toEye)), 0);
        var width = roughness * roughness + 0.002f;
        var spread = half * half * (width * width - 1) + 1;
        return MathF.Min(width * width / (spread * spread * 4), 30);
    }

    Surface Look(Vector3 point)
    {
        var normal = RoundedCube.LocalNormal(point);
        var (value, distance, center) = NearestPip(point);
        var radius = DieFace.RadiusOf(value);
        if (distance > radius + DieFace.RingWidth)
            return new Surface(ivory, normal, 0.1f);
        if (distance > radius)
            return new Surface(gold, normal, 0.25f, IsMetal: true);

        var bowl = Vector3.Normalize(center * (1 + radius * 0.9f) - point);
        return new Surface(
            value == 1 ? ruby : hollow, Vector3.Normalize(normal * 0.25f + bowl * 0.75f), 0.16f, Open: 0.55f + 0.45f * distance / radius);
    }

    (int Value, float Distance, Vector3 Center) NearestPip(Vector3 point)
    {
        var size = Vector3.Abs(point);
        var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        var sign = MathF.Sign(point[axis]);
        var value = faces[axis * 2 + (sign > 0 ? 0 : 1)];
        var place = axis switch { 0 => new Vector2(point.Y, point.Z), 1 => new(point.X, point.Z), _ => new(point.X, point.Y) };

        var (best, nearest) = (float.MaxValue, default(Vector2));
        foreach (var pip in DieFace.Pips(value))
        {
            var distance = Vector2.Distance(place, pip * DieFace.PipSpacing);
            if (distance < best)
                (best, nearest) = (distance, pip * DieFace.PipSpacing);
        }
        var center = axis switch
        {
            0 => new Vector3(sign, nearest.X, nearest.Y),
            1 => new Vector3(nearest.X, sign, nearest.Y),
            _ => new Vector3(nearest, sign),
        };
        return (value, best, center);
    }

    static Vector3 Film(Vector3 light)
    {
        var exposed = light * (2.51f * light + new Vector3(0.03f)) / (light * (2.43f * light + new Vector3(0.59f)) + new Vector3(0.14f));
        return Vector3.SquareRoot(Vector3.Clamp(exposed, default, Vector3.One));
    }

    static Vector3 Squared(float red, float green, float blue) => new(red * red, green * green, blue * blue);
}
