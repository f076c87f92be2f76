/*
 * Ties resource paths to the functions that supply the kit's fonts and pictures. Register hands
 * these functions over and has to run before PaintAhead, which loads the badge textures by path.
 * Pictures go from a painter through ToTexture, and for sprites also through ToSprite; both pass
 * null on, so an unknown name ends as a missing resource and not as an exception.
 */
using Salon.Client.Art;
using Salon.Client.Mirel.Core;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// Registers the sources of the kit's fonts and pictures.
public static class MirelResources
{
    const string Badge = "ModernUI/Art/Badge";
    const int IconTexels = 96;
    const float IconUnits = 24;

    public static void Register()
    {
        foreach (string path in MirelAssets.Fonts)
            RegisterFont(path);
        foreach (string path in (string[])["ModernUI/Oswald-Bold", "ModernUI/Roboto-Regular", "ModernUI/Roboto-Bold"])
            RegisterFont(path);
        // Requests for Arial are answered with Roboto Regular.
        Resources.Register("Arial.ttf", () => Resources.Load<Font>("Roboto-Regular"));
        Resources.RegisterFolder("ModernUI/Icons", PaintIcon);
        Resources.RegisterFolder("ModernUI/Tables", room => ToSprite("ModernUI/Tables/" + room, TablePictures.Paint(room)));
        Resources.Register("ModernUI/Art/wh1", () => ToSprite("wh1", PaintWheel()));
        Resources.RegisterFolder(Badge, name => ToTexture(name, BadgePictures.Paint(name, BadgeDensity)));
    }

    /// Paints the badge in the background while the first screen is opening.
    public static void PaintAhead()
    {
        // The lite tier has its own list. A texture that can't be loaded is skipped.
        foreach (string path in MirelLiteTier.Active ? MirelAssets.BadgeLite : MirelAssets.Badge)
            Resources.Load<Texture>(path)?.PaintLater();
    }

    /// Follows the screen, but at least 1.5, as the window may still grow.
    static float BadgeDensity => Math.Clamp(MirelArt.ScreenScale, 1.5f, 2) * 372.4585f / BadgeFrame.Radius;

    static void RegisterFont(string path)
    {
        // "ModernUI/Roboto-Bold" becomes "Roboto-Bold", the name under which the font itself is
        // loaded.
        string name = path[(path.LastIndexOf('/') + 1)..];
        Resources.Register(path, () => Resources.Load<Font>(name));
    }

    static Sprite? PaintIcon(string file)
    {
        // Checked before painting, so the painter is only asked for icons it is known to have.
        if (!Array.Exists(MirelAssets.IconFiles, known => known == file))
            return null;
        // 24 units at 96 / 24 = 4 texels per unit give 96 texels a side. The icon is white, so a
        // tint can colour it.
        return ToSprite(file, Easel.Paint(
            new SKSize(IconUnits, IconUnits), IconTexels / IconUnits,
            canvas => canvas.Icon(file, IconUnits / 2, IconUnits / 2, IconUnits, SKColors.White)));
    }

    static Painting PaintWheel() => Easel.Paint(new SKSize(512, 512), 1, canvas =>
    {
        // The centre lies 6 above the middle. With a radius of 236 the wheel spans 14 to 486
        // vertically, which leaves more room below.
        canvas.Translate(256, 250);
        PaintedWheel.Draw(canvas, 236, WheelPlan.European);
    });

    /// <summary>
    /// Using the density as pixels per unit gives the sprite its size in easel units, so a 96-texel
    /// icon measures 24. A texture exists only if the painting does, hence the null-forgiving
    /// operator.
    /// </summary>
    static Sprite? ToSprite(string name, Painting? painting) =>
        ToTexture(name, painting) is { } texture ? new Sprite(texture, pixelsPerUnit: painting!.Density, name: name) : null;

    /// No mipmaps for an atlas: its cells would bleed into each other.
    static bool IsAtlas(string name) => name is "badge_text" or "badge_fx";

    static Texture? ToTexture(string name, Painting? painting) =>
        painting is null
            ? null
            : new Texture(painting.Width, painting.Height, painting.Paint, name) { Mipmaps = !IsAtlas(name), OnlyForGpu = true };
}
