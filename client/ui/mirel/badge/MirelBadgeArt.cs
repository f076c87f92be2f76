/*
 * Supplies the badge's textures, sprites and materials, and keeps each for reuse. A texture comes
 * either at once through Get or ahead of time through LoadAsync, which paints it on a worker and
 * ends in Arrived; both store the result with Keep. Sprites are cut from these textures on
 * request. ReleaseHero gives up what only the full badge needs, even while some of it is still
 * being painted. A reset empties all the caches.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Loads the badge's textures, cuts them into sprites, and makes the materials that let its words shine.
public static class MirelBadgeArt
{
    const string Folder = "ModernUI/Art/Badge/";
    const string TextPath = Folder + "badge_text";
    const string FxPath = Folder + "badge_fx";
    /// <summary>
    /// Must equal BadgeEffects.Width, and the height below its Height, as texel positions are
    /// divided by them to get coordinates from 0 to 1.
    /// </summary>
    const float FxWidth = 512;
    const float FxHeight = 256;

    /// Used by the full badge only.
    static readonly string[] HeroOnly =
    [
        Folder + "badge_base",
        Folder + "badge_rotor",
        Folder + "badge_rotor_blur",
        Folder + "badge_rim",
        Folder + "badge_castshadow",
        Folder + "badge_plaque",
        Folder + "badge_flat",
        Folder + "badge_dial_ring",
    ];

    static readonly Dictionary<string, Texture?> textures = [];
    /// <summary>
    /// Paths that gave no texture. They are not tried again until a reset, so that Get does not
    /// search for them on each call.
    /// </summary>
    static readonly HashSet<string> missing = [];
    /// <summary>
    /// Paths being painted whose result is still wanted. ReleaseHero removes a path to say that its
    /// result should be dropped on arrival.
    /// </summary>
    static readonly HashSet<string> loads = [];
    /// <summary>
    /// Whole pictures are stored under their path, cut ones under the path, a # and the sprite's
    /// name.
    /// </summary>
    static readonly Dictionary<string, Sprite> sprites = [];
    static Material? additive;

    static MirelBadgeArt() => Statics.OnReset(() =>
    {
        textures.Clear();
        missing.Clear();
        loads.Clear();
        sprites.Clear();
        additive = null;
    });

    public static Texture? Base => Get(Folder + "badge_base");
    public static Texture? Rotor => Get(Folder + "badge_rotor");
    public static Texture? RotorBlur => Get(Folder + "badge_rotor_blur");
    public static Texture? Rim => Get(Folder + "badge_rim");
    public static Texture? DialRing => Get(Folder + "badge_dial_ring");
    public static Texture? TextAtlas => Get(TextPath);
    public static Texture? FxAtlas => Get(FxPath);
    public static Texture? MiniBase => Get(Folder + "badge_mini_base");
    public static Texture? MiniRotor => Get(Folder + "badge_mini_rotor");

    /// A white texel of the effects atlas, for single-colour meshes.
    public static Vector2 FxWhite => new(
        (BadgeGeo.Glow.X + BadgeGeo.Glow.W / 2f) / FxWidth,
        (BadgeGeo.Glow.Y + BadgeGeo.Glow.H / 2f) / FxHeight);

    /// Shared by everything drawn additively: glows, sparks, arcs.
    public static Material Additive => additive ??= new Material(Shader.Additive) { ["_Width"] = 0, ["_Gain"] = 1 };

    public static Texture? Get(string path)
    {
        if (textures.GetValueOrDefault(path) is { } ready)
            return ready;
        if (missing.Contains(path))
            return null;
        return Keep(path, Resources.Load<Texture>(path));
    }

    /// Called once a frame. True when the texture is painted, or known to be missing.
    public static bool LoadAsync(string path)
    {
        if (textures.GetValueOrDefault(path) is not null || missing.Contains(path))
            return true;
        // Add is true only the first time, so calling this on each frame starts one worker and not
        // many.
        if (loads.Add(path))
            Workers.Run(() => LoadPainted(path), texture => Arrived(path, texture));
        return false;
    }

    public static void ReleaseHero()
    {
        foreach (string path in HeroOnly)
        {
            // The sprite goes too, or Whole would go on returning one whose texture has been
            // unloaded.
            sprites.Remove(path);
            // This includes textures painted ahead but never shown. Those still being painted are released when they arrive.
            bool loading = loads.Remove(path);
            if (textures.Remove(path) || !loading)
                Resources.Unload<Texture>(path);
        }
    }

    public static Sprite? Whole(string path)
    {
        if (sprites.TryGetValue(path, out var known))
            return known;
        return Get(path) is { } texture ? sprites[path] = new Sprite(texture) : null;
    }

    public static Sprite? Text(BadgeSprite g) => Sub(TextPath, g);

    public static Sprite? Fx(BadgeSprite g) => Sub(FxPath, g);

    public static Sprite? Sub(string path, BadgeSprite g)
    {
        // The name alone tells the cells of an atlas apart, so two cells with the same name would
        // get the same sprite.
        string key = path + "#" + g.Name;
        if (sprites.TryGetValue(key, out var known))
            return known;
        if (Get(path) is not { } texture)
            return null;
        return sprites[key] = new Sprite(
            texture,
            new Area(g.X, g.Y, g.W, g.H),
            new Vector2((float)g.Px, (float)g.Py),
            border: new Border(g.BorderL, g.BorderB, g.BorderR, g.BorderT),
            name: g.Name);
    }

    /// The cell's corners in the effects atlas: left, bottom, right, top.
    public static Vector4 FxUV(BadgeSprite g) =>
        new(g.X / FxWidth, g.Y / FxHeight, (g.X + g.W) / FxWidth, (g.Y + g.H) / FxHeight);

    /// One for each word; the badge moves its band.
    public static Material NewShine(BadgeWord w) => new(Shader.TextShine)
    {
        ["_Width"] = (float)w.Width,
        ["_Y0"] = (float)w.Y0,
        ["_Slant"] = 0.45f,
        ["_Gain"] = 0,
    };

    static Texture? LoadPainted(string path)
    {
        var texture = Resources.Load<Texture>(path);
        // The pixels are read only to have them painted here on the worker, and not later when the
        // texture is first drawn.
        _ = texture?.Pixels;
        return texture;
    }

    static void Arrived(string path, Texture? texture)
    {
        // If the path is no longer in loads, it was released while being painted, and the texture
        // is unloaded. The exception is a texture that has been stored again since then: it is in
        // use and must stay.
        if (loads.Remove(path))
            Keep(path, texture);
        else if (textures.GetValueOrDefault(path) is null)
            Resources.Unload<Texture>(path);
    }

    static Texture? Keep(string path, Texture? texture)
    {
        if (texture is null)
            missing.Add(path);
        // A missing texture is stored as null and also listed in missing; the lookups treat null
        // as not loaded, so it is the list that stops a new attempt.
        return textures[path] = texture;
    }
}
