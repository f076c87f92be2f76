using Salon.Client.Mirel;
using Salon.Client.Skins;
using Salon.Engine;
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.Tables.Pictures;

/// Sign-in and lobby in each skin, at each width for which they are laid out anew.
static class SkinShots
{
    static readonly int[] widths = [960, 1200, 1280, 1680];
    static readonly string[] threeRooms = ["ERoulette", "ERouletteTimer", "ERouletteMiniTimer"];

    public static IEnumerable<Shot> All =>
    [
        .. widths.SelectMany(width => (Shot[])
        [
            SignIn(Skin.Mirel, $"sign-in-{width}", evening => evening.Seconds(11), width),
            Lobby(Skin.Mirel, $"lobby-{width}", _ => { }, width),
            Lobby(Skin.Mirel, $"draw-{width}", evening => Choose(evening, "DRAW"), width),
            Lobby(Skin.Mirel, $"three-rooms-{width}", _ => { }, width, threeRooms),
            Lobby(Skin.Modern, $"lobby-{width}", _ => { }, width),
        ]),
        SignIn(Skin.Mirel, "intro", evening => evening.Seconds(0.9)),
        SignIn(Skin.Mirel, "burst", evening => evening.Seconds(6.95)),
        SignIn(Skin.Mirel, "sign-in-lite", evening => evening.Seconds(2), lite: true),
        SignIn(Skin.Mirel, "wrong-password", TryWrongPassword),
        SignIn(Skin.Mirel, "quit", evening => PressEscape(evening, times: 2)),
        Lobby(Skin.Mirel, "lobby-lite", _ => { }, lite: true),
        Lobby(Skin.Mirel, "others", evening => Choose(evening, "OTHERS")),
        Lobby(Skin.Mirel, "password", RefuseEmptyPassword),
        Lobby(Skin.Mirel, "leave", evening => PressEscape(evening, times: 1)),
        Lobby(Skin.Mirel, "joining", evening => AwaitSeat(evening, "Live_ERoulette", 1)),
        Lobby(Skin.Mirel, "still-opening", evening => AwaitSeat(evening, "Live_ERoulette", 11)),
        Lobby(Skin.Mirel, "coming-soon", TapShutRoom, rooms: ["NOROOM"]),
        Lobby(Skin.Mirel, "preparing", evening => evening.Seconds(3), rooms: [""]),
        Lobby(Skin.Mirel, "joining-cameo", evening => AwaitSeat(evening, "Soon_RavoZedaviro", 11), width: 960),
        SignIn(Skin.Modern, "sign-in", TryWrongPassword),
        Lobby(Skin.Modern, "others", evening => Choose(evening, "OTHERS")),
        Lobby(Skin.Modern, "password", RefuseEmptyPassword),
        SignIn(Skin.Classic, "wrong-password", TryWrongPassword),
        .. ((string[])["ROULETTE", "DRAW", "OTHERS"]).Select(id => Lobby(Skin.Classic, id.ToLowerInvariant(), evening => Choose(evening, id))),
    ];

    static Shot SignIn(Skin skin, string name, Action<Evening> play, int width = 1280, bool lite = false) =>
        new(skin.ToString(), new(name, play), () => Begin(skin, width, lite));

    static Shot Lobby(Skin skin, string name, Action<Evening> play, int width = 1280, string[]? rooms = null, bool lite = false) =>
        new(skin.ToString(), new(name, play), () =>
        {
            var evening = Begin(skin, width, lite);
            evening.SignIn();
            evening.ListRooms(string.Join('`', rooms ?? RoomCatalogue.All().SelectMany(category => category.rooms).Select(room => room.stringID)));
            evening.Seconds(2);
            return evening;
        });

    static Evening Begin(Skin skin, int width, bool lite)
    {
        Screen.Window = Screen.Window with { X = Screen.Window.Y * width / 720 };
        var evening = new Evening(Shot.Balance, scenes: () => SkinChoice.Wear(skin));
        MirelLiteTier.Hold(lite);
        return evening;
    }

    static void TryWrongPassword(Evening evening)
    {
        evening.Seconds(9);
        evening.Type(Evening.Player);
        evening.Press(Key.Tab);
        evening.Type("a guess");
        evening.Press(Key.Enter);
        evening.Seconds(1.5);
    }

    static void PressEscape(Evening evening, int times)
    {
        evening.Seconds(3);
        for (var i = 0; i < times; i++)
            evening.Press(Key.Escape);
        evening.Seconds(1);
    }

    static void Choose(Evening evening, string category)
    {
        evening.Click(((string[])["Nav_" + category, "Tab_" + category, category]).First(TestHost.Sees));
        evening.Seconds(1.5);
    }

    static void RefuseEmptyPassword(Evening evening)
    {
        evening.Click("Password");
        evening.Seconds(1);
        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.Seconds(1);
    }

    static void AwaitSeat(Evening evening, string tile, double seconds)
    {
        evening.House.Delay("LR", 20);
        evening.Click(tile);
        evening.Seconds(seconds);
    }

    static void TapShutRoom(Evening evening)
    {
        Choose(evening, "OTHERS");
        evening.Click("Soon_SicBo");
        evening.Seconds(0.6);
    }
}
