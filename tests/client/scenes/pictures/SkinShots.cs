/*
 * Lists the pictures to take of the sign-in and lobby scenes. Each Shot pairs a skin and a name
 * with two delegates: one starts an Evening, the other plays it to the moment of interest. All
 * joins shots repeated for each width, shots repeated for each skin, and single ones. SignIn and
 * Lobby keep the set-up in a lambda, so building the list starts no Evening; both go through Begin
 * for window, skin and lite tier. The remaining methods are the scripts, which are timed in
 * seconds from where the set-up ended.
 */
using Salon.Client.Mirel;
using Salon.Client.Skins;
using Salon.Engine;
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.Tables.Pictures;

/// Sign-in and lobby in each skin, at each width that has its own layout.
static class SkinShots
{
    /// <summary>
    /// Widths for a window height of 720; Begin scales them to the actual height, so 960 means 4:3
    /// and 1680 means 7:3.
    /// </summary>
    static readonly int[] widths = [960, 1200, 1280, 1680];
    static readonly string[] threeRooms = ["ERoulette", "ERouletteTimer", "ERouletteMiniTimer"];

    /// <summary>
    /// Each read builds the list anew. One width gives 13 shots: 3 Mirel, 3 Mirel lite, 1 draw, and
    /// 3 each for Modern and Classic. The width is part of those names, because skin and name would
    /// otherwise repeat at the next width.
    /// </summary>
    public static IEnumerable<Shot> All =>
    [
        .. widths.SelectMany(width => (Shot[])
        [
            .. MirelScreens($"{width}", width, lite: false),
            .. MirelScreens($"lite-{width}", width, lite: true),
            Lobby(Skin.Mirel, $"draw-{width}", evening => Choose(evening, "DRAW"), width),
            .. ((Skin[])[Skin.Modern, Skin.Classic]).SelectMany(skin => (Shot[])
            [
                SignIn(skin, $"sign-in-{width}", evening => evening.Seconds(1), width),
                Lobby(skin, $"lobby-{width}", _ => { }, width),
                Lobby(skin, $"three-rooms-{width}", _ => { }, width, threeRooms),
            ]),
        ]),
        .. Enum.GetValues<Skin>().SelectMany(skin => (Shot[])
        [
            SignIn(skin, "wrong-password", TryWrongPassword),
            SignIn(skin, "no-house", TellNoHouse),
            SignIn(skin, "no-house-960", TellNoHouse, 960),
            SignIn(skin, "keys", TabToButton),
            SignIn(skin, "update", OfferUpdate),
            Lobby(skin, "others", evening => Choose(evening, "OTHERS")),
            Lobby(skin, "password", RefuseEmptyPassword),
        ]),
        SignIn(Skin.Mirel, "intro", evening => evening.Seconds(0.9)),
        SignIn(Skin.Mirel, "burst", evening => evening.Seconds(6.95)),
        SignIn(Skin.Mirel, "quit", evening => PressEscape(evening, times: 2)),
        Lobby(Skin.Mirel, "top-up", PointAtSoundDuringTopUp),
        Lobby(Skin.Modern, "joining", evening => AwaitSeat(evening, "Tile_ERoulette", 1)),
        Lobby(Skin.Mirel, "leave", evening => PressEscape(evening, times: 1)),
        Lobby(Skin.Mirel, "joining", evening => AwaitSeat(evening, "Live_ERoulette", 1)),
        Lobby(Skin.Mirel, "still-opening", evening => AwaitSeat(evening, "Live_ERoulette", 11)),
        Lobby(Skin.Mirel, "coming-soon", evening => TapShutRoom(evening, "Soon_SicBo"), rooms: ["NOROOM"]),
        Lobby(Skin.Mirel, "preparing", evening => evening.Seconds(3), rooms: [""]),
        Lobby(Skin.Mirel, "joining-cameo", evening => AwaitSeat(evening, "Soon_RavoZedaviro", 11), width: 960),
        Lobby(Skin.Modern, "coming-soon", evening => TapShutRoom(evening, "Tile_SicBo"), rooms: ["NOROOM"]),
        Lobby(Skin.Classic, "draw", evening => Choose(evening, "DRAW")),
    ];

    /// <summary>
    /// The suffix carries both width and tier, which keeps the lite names apart from the others.
    /// The sign-in waits 11 seconds here against 1 in the other skins; "intro" and "burst" stop at
    /// 0.9 and 6.95 seconds instead.
    /// </summary>
    static Shot[] MirelScreens(string suffix, int width, bool lite) =>
    [
        SignIn(Skin.Mirel, $"sign-in-{suffix}", evening => evening.Seconds(11), width, lite),
        Lobby(Skin.Mirel, $"lobby-{suffix}", _ => { }, width, lite: lite),
        Lobby(Skin.Mirel, $"three-rooms-{suffix}", _ => { }, width, threeRooms, lite),
    ];

    static Shot SignIn(Skin skin, string name, Action<Evening> play, int width = 1280, bool lite = false) =>
        new(skin.ToString(), new(name, play), () => Begin(skin, width, lite));

    /// <summary>
    /// Signs in before it lists the rooms, then lets two seconds pass, so that the script starts
    /// from a lobby already filled.
    /// </summary>
    static Shot Lobby(Skin skin, string name, Action<Evening> play, int width = 1280, string[]? rooms = null, bool lite = false) =>
        new(skin.ToString(), new(name, play), () =>
        {
            var evening = Begin(skin, width, lite);
            evening.SignIn();
            // Used only when the caller names no rooms; the query is lazy and otherwise never
            // runs. Names are joined with a backtick, so [""] sends an empty list, which is not
            // the same as null.
            var all = RoomCatalogue.All().SelectMany(category => category.rooms).Select(room => room.stringID);
            evening.ListRooms(string.Join('`', rooms ?? all));
            evening.Seconds(2);
            return evening;
        });

    static Evening Begin(Skin skin, int width, bool lite)
    {
        // Keeps the height and derives the width from it, so widths of earlier shots do not add
        // up: at height 1080, width 960 becomes 1440.
        Screen.Window = Screen.Window with { X = Screen.Window.Y * width / 720 };
        var evening = new Evening(Shot.Balance, scenes: () => SkinChoice.Apply(skin));
        // Called for false as well, so that each shot states its tier instead of inheriting the
        // last one.
        MirelLiteTier.Hold(lite);
        return evening;
    }

    /// <summary>
    /// The scripts for all skins share the 9 second lead, which is longer than the 6.95 seconds at
    /// which the Mirel "burst" is taken.
    /// </summary>
    static void TryWrongPassword(Evening evening)
    {
        evening.Seconds(9);
        evening.Type(Evening.Player);
        evening.Press(Key.Tab);
        evening.Type("a guess");
        evening.Press(Key.Enter);
        evening.Seconds(1.5);
    }

    /// <summary>
    /// Writes the messages straight into the labels instead of causing the failure. The scene must
    /// contain "textbg" with a label below it.
    /// </summary>
    static void TellNoHouse(Evening evening)
    {
        evening.Seconds(9);
        Find.ByName("textbg")!.GetInChildren<Label>()!.Text =
            "The accounts are damaged. Restore a copy or, to start afresh, move away ~/.local/share/salon/house/accounts.db.";
        evening.Session.errorLabel.Text =
            "Can't connect to server! \n Please check your Internet connection \n and Restart your application";
        evening.Seconds(1.5);
    }

    /// <summary>
    /// Presses Tab three times in all: once after each entry and once more to move past the control
    /// that follows the password.
    /// </summary>
    static void TabToButton(Evening evening)
    {
        evening.Seconds(9);
        foreach (var text in (string[])[Evening.Player, Evening.Password])
        {
            evening.Type(text);
            evening.Press(Key.Tab);
        }
        evening.Press(Key.Tab);
        evening.Seconds(0.5);
    }

    static void PointAtSoundDuringTopUp(Evening evening)
    {
        evening.Hover("Sound");
        evening.House.TopUp(250);
        evening.Seconds(0.4);
    }

    static void OfferUpdate(Evening evening)
    {
        evening.Seconds(9);
        evening.Session.showupdates!.Active = true;
        evening.Seconds(1);
    }

    /// <summary>
    /// Once gives the lobby's "leave" picture, twice the "quit" picture at the sign-in.
    /// </summary>
    static void PressEscape(Evening evening, int times)
    {
        evening.Seconds(3);
        for (var i = 0; i < times; i++)
            evening.Press(Key.Escape);
        evening.Seconds(1);
    }

    /// <summary>
    /// The name of a category's button depends on the skin, so the first of three candidates on
    /// screen is clicked, for example "Nav_DRAW", "Tab_DRAW" or "DRAW". First throws if none is
    /// seen.
    /// </summary>
    static void Choose(Evening evening, string category)
    {
        evening.Click(((string[])["Nav_" + category, "Tab_" + category, category]).First(TestHost.Sees));
        evening.Seconds(1.5);
    }

    /// <summary>
    /// Fills in the current password only, so Enter submits with the new one still empty.
    /// </summary>
    static void RefuseEmptyPassword(Evening evening)
    {
        evening.Click("Password");
        evening.Seconds(1);
        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.Seconds(1);
    }

    /// <summary>
    /// The answer to the join is held back for 20 seconds, longer than any wait passed in here (at
    /// most 11), so the picture is taken before the table can open.
    /// </summary>
    static void AwaitSeat(Evening evening, string tile, double seconds)
    {
        evening.House.Delay("LR", 20);
        evening.Click(tile);
        evening.Seconds(seconds);
    }

    /// <summary>
    /// The category has to be opened first to bring the tile up.
    /// </summary>
    static void TapShutRoom(Evening evening, string tile)
    {
        Choose(evening, "OTHERS");
        evening.Click(tile);
        evening.Seconds(0.6);
    }
}
