/*
 * Builds the path strings of the kit's resources and loads nothing itself. The lists hold finished
 * paths without file extensions, except TableRooms, whose bare ids go through TablePath, and
 * IconFiles, whose names go through IconPath.
 */
namespace Salon.Client.Mirel.Core;

/// Paths of the kit's resources.
public static class MirelAssets
{
    const string Art = "ModernUI/Art/Badge/";
    const string Audio = "ModernUI/Audio/";
    const string Icons = "ModernUI/Icons/";

    public static readonly string[] Badge =
    [
        Art + "badge_base",
        Art + "badge_rotor",
        Art + "badge_rotor_blur",
        Art + "badge_rim",
        Art + "badge_plaque",
        Art + "badge_castshadow",
        Art + "badge_text",
        Art + "badge_fx",
        Art + "badge_flat",
        Art + "badge_mini_base",
        Art + "badge_mini_rotor",
        Art + "badge_dial_ring",
    ];

    /// <summary>
    /// Each entry is also in Badge. Left out are the full-size base, rotor, blurred rotor, rim,
    /// plaque, cast shadow and dial ring.
    /// </summary>
    public static readonly string[] BadgeLite =
    [
        Art + "badge_text",
        Art + "badge_fx",
        Art + "badge_flat",
        Art + "badge_mini_base",
        Art + "badge_mini_rotor",
    ];

    /// <summary>
    /// Room ids, not paths: "ERoulette" becomes "ModernUI/Tables/ERoulette" in TablePath.
    /// </summary>
    public static readonly string[] TableRooms =
    [
        "ERouletteMiniTimer",
        "ERouletteTimer",
        "ERoulette",
        "RouletteNeighboursTimer",
    ];

    public static readonly string[] Sounds =
    [
        Audio + "mirel_click",
        Audio + "mirel_confirm",
        Audio + "mirel_error",
        Audio + "mirel_reveal",
        Audio + "mirel_intro",
        Audio + "mirel_lobby",
        Audio + "mirel_settle",
        Audio + "mirel_nomorebets",
        Audio + "mirel_collect",
        Audio + "mirel_win",
    ];

    /// In the order of the faces: display, lighter display, body, strong body.
    public static readonly string[] Fonts =
    [
        "ModernUI/Fonts/Cinzel-Bold",
        "ModernUI/Fonts/Cinzel-Regular",
        "ModernUI/Fonts/Montserrat-Medium",
        "ModernUI/Fonts/Montserrat-SemiBold",
    ];

    /// Indexed by MirelIcon.
    public static readonly string[] IconFiles =
    [
        "",
        "person",
        "vpn_key",
        "visibility",
        "visibility_off",
        "power_settings_new",
        "volume_up",
        "volume_off",
        "lock",
        "check",
        "chevron_left",
        "chevron_right",
        "error",
        "warning",
        "info",
        "grid_view",
        "confirmation_number",
        "style",
        "close",
    ];

    /// <summary>
    /// Person has the value 1 and gives "ModernUI/Icons/person". None gives null, and so does a
    /// value past the end of IconFiles, so an icon appended to the enum has no path until its file
    /// name is appended too.
    /// </summary>
    public static string? IconPath(MirelIcon icon)
    {
        int i = (int)icon;
        return i > 0 && i < IconFiles.Length ? Icons + IconFiles[i] : null;
    }

    public static string TablePath(string roomId) => "ModernUI/Tables/" + roomId;
}
