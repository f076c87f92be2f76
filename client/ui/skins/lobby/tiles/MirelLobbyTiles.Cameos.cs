using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Cameos: the game's picture from a room's poster. Like posters, they are painted when first shown.
public static partial class MirelLobbyTiles
{
    /// The colour saturation of a room that can't be opened.
    const float DrainedColour = 0.15f;

    public static readonly Color CameoTint = Color.White;

    static readonly Vector2 posterSize = new(250, 200);
    static readonly Area posterWindow = new(52, 60, 144, 130);
    static readonly Dictionary<string, (Texture? Source, Sprite? Cameo)> cameos = [];

    /// For a room that can be opened: in full colour, painted at its size.
    public static Sprite? OpenCameo(RoomInfo room) => LobbyPictures.Game(room.imgPath, DesignWidth, DesignWidth / CameoAspect);

    /// For one that can't: cropped and desaturated.
    public static Sprite? Cameo(RoomInfo? room)
    {
        if (string.IsNullOrEmpty(room?.imgPath))
            return null;
        var poster = Resources.Load<Sprite>(room.imgPath);
        // A poster is painted again when the window's size changes.
        if (cameos.TryGetValue(room.imgPath, out var known) && known.Source == poster?.Texture)
            return known.Cameo;
        known.Cameo?.Texture.Destroy();
        var cameo = poster is not null && Engrave(poster.Texture, Cut(poster)) is { } texture
            ? new Sprite(texture, name: "cameo_" + poster.Name)
            : null;
        cameos[room.imgPath] = (poster?.Texture, cameo);
        return cameo;
    }

    /// r: whole pixels from the source's lower left corner. Null if it is too small to show.
    public static Texture? Engrave(Texture source, Area r)
    {
        var (width, height) = ((int)r.Width, (int)r.Height);
        return width < 8 || height < 8 ? null : new Texture(width, height, new Lazy<byte[]>(Copy), "cameo_" + source.Name);

        byte[] Copy()
        {
            var (pixels, poster) = (new byte[width * height * 4], source.Pixels);
            var top = source.Height - (int)r.Top;
            for (var row = 0; row < height; row++)
                Array.Copy(poster, ((top + row) * source.Width + (int)r.Left) * 4, pixels, row * width * 4, width * 4);
            for (var at = 0; at < pixels.Length; at += 4)
                Drain(pixels.AsSpan(at, 3));
            return pixels;
        }
    }

    public static void ReleaseCameos()
    {
        foreach (var (_, cameo) in cameos.Values)
            cameo?.Texture.Destroy();
        cameos.Clear();
    }

    static Area Cut(Sprite poster)
    {
        var scale = poster.Area.Size / posterSize;
        var centre = new Vector2(poster.Area.X, poster.Area.Y) + posterWindow.Center * scale;
        var size = posterWindow.Size * scale;
        var half = Vector2.Min(size, new(size.Y * CameoAspect, size.X / CameoAspect)) / 2;
        var (low, high) = (Vector2.Round(centre - half), Vector2.Round(centre + half));
        return Area.Between(
            Math.Max(0, low.X), Math.Max(0, low.Y), Math.Min(poster.Texture.Width, high.X), Math.Min(poster.Texture.Height, high.Y));
    }

    static void Drain(Span<byte> rgb)
    {
        var light = 0.299f * rgb[0] + 0.587f * rgb[1] + 0.114f * rgb[2];
        foreach (ref var channel in rgb)
            channel = (byte)Math.Clamp(MathF.Round(light + (channel - light) * DrainedColour), 0, 255);
    }
}
