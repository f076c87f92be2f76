/*
 * Tries to load the fonts, icons, sounds and badge that the kit names and logs the outcome in one
 * line. CheckResources collects the paths for the current tier, and Check appends those that load
 * as null. The flag that limits this to one run is cleared by the reset in MirelTheme's static
 * constructor.
 */
using System.Text;
using Salon.Client.Mirel.Core;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Mirel;

public static partial class MirelTheme
{
    static bool resourcesChecked;

    /// In development builds, logs once which of the kit's resources don't load.
    public static void CheckResources()
    {
        if (resourcesChecked || !Game.InDevelopment)
            return;
        resourcesChecked = true;
        string[] badge = MirelLiteTier.Active ? MirelAssets.BadgeLite : MirelAssets.Badge;
        // IconPath gives null for an icon without a picture, and OfType drops those, so they don't
        // count as missing.
        string[] icons = [.. Enum.GetValues<MirelIcon>().Select(MirelAssets.IconPath).OfType<string>()];
        var missing = new StringBuilder();
        Check<Font>(missing, MirelAssets.Fonts);
        Check<Sprite>(missing, icons);
        Check<Sprite>(missing, "ModernUI/Art/wh1");
        Check<Texture>(missing, badge);
        Check<AudioClip>(missing, MirelAssets.Sounds);
        if (missing.Length > 0)
            Log.Warning("[Mirel] missing resources:" + missing);
        else
            Log.Info($"[Mirel] resources ok: {MirelAssets.Fonts.Length} fonts, {icons.Length} icons, wheel, "
                + $"{MirelAssets.Sounds.Length} sounds, badge {badge.Length} + shader");
    }

    static void Check<T>(StringBuilder missing, params string[] paths) where T : class
    {
        // Each path gets a leading space, so an empty builder means that nothing is missing.
        foreach (string path in paths)
            if (Resources.Load<T>(path) is null)
                missing.Append(' ').Append(path);
    }
}
