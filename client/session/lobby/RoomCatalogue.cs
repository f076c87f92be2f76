/*
 * Holds the fixed table of rooms, grouped into three categories, and the shorter list used when
 * the house names none. All builds the table through Category and Room, which turn short picture
 * names into resource paths with Path. Ids are the link between the two lists: LobbyScript
 * compares them exactly, including case, so a name in BuiltIn without a room of the same id in All
 * shows nothing.
 */
namespace Salon.Client.Session;

/// All rooms that a lobby can show, by category.
public static class RoomCatalogue
{
    /// Shown if the house lists no rooms.
    public static readonly string[] BuiltIn =
    [
        "SicBo", "CasinoWar", "ERouletteMiniTimer", "ERouletteTimer", "ERoulette", "Blackjack", "WheelOfRiches", "DiceTwister",
        "DiceTwisterTimer", "SingleChance", "SingleChanceTimer", "RavoZedaviro", "RavoZedaviroTimer", "RouletteNeighboursTimer",
        "AndarBaharTimer", "KivoCricket", "Tamber",
    ];

    /// <summary>
    /// Runs All again at each enumeration, so the objects differ from one pass to the next.
    /// </summary>
    public static IEnumerable<RoomInfo> Rooms => All().SelectMany(category => category.rooms);

    /// <summary>
    /// Creates new objects on every call, so a caller can change its list without affecting others.
    /// The order of categories and rooms here is the menu's order when the house lists no rooms.
    /// </summary>
    public static List<CategoryInfo> All() =>
    [
        Category("ROULETTE", "Roultte",
            Room("ERouletteMiniTimer", "Kivo36miniTimerqel1", "Kivo36miniTimerHighLight"),
            Room("ERouletteTimer", "Lobby/Kivo 36 Timer", "Kivo36Timerqel2"),
            Room("ERoulette", "Kivo36qel1", "Kivo36qel2"),
            Room("RavoZedaviro", "KivoJQKNew"),
            Room("RavoZedaviroTimer", "KivoJQKTimerNew"),
            Room("RouletteNeighboursMiniTimer", "Lobby/Kivo36NeighbourMiniTimer"),
            Room("RouletteNeighboursTimer", "Lobby/Kivo36NeighbourTimerNew"),
            Room("SpecialAmRouletteTimer", "SpecialKivo36timerNew"),
            Room("JoloRouletteTimer", "Lobby/QEL Roulette")),
        Category("DRAW", "Draw",
            Room("Tamber", "Lobby/Tamber", "Lobby/Tamber", "Tamber"),
            Room("DorarWheel", "Lobby/KivoDorarWheel"),
            Room("DorarWheelTimer", "Lobby/KivoDorarWheelTimer"),
            Room("SingleChance", "Lobby/KivoOrvanta"),
            Room("SingleChanceTimer", "Lobby/KivoTimer"),
            Room("JoloTargetTimer", "Lobby/QEL Target"),
            Room("TripleWheel", "Lobby/KivoTripleChance"),
            Room("TripleWheelTimer", "Lobby/KivoTripleChanceTimer"),
            Room("DoubleChance", "Lobby/Kivo Double Chance"),
            Room("DoubleChanceTimer", "Lobby/KivoDoubleChanceTimer"),
            Room("KivoCricket", "NewGameIcon/KivoCricket"),
            Room("KivoCricketTimer", "WinCricketTimer")),
        Category("OTHERS", "Other",
            Room("Bingo", "Lobby/KivoBingo"),
            Room("WheelOfRiches", "NewGameIcon/WheelOfRiches"),
            Room("DiceTwister", "Lobby/KivoDiceTwister"),
            Room("DiceTwisterTimer", "Lobby/KivoDiceTwisterTimer"),
            Room("SicBo", "NewGameIcon/SicBo"),
            Room("SicBoTimer", "NewGameIcon/SicBoTimer"),
            Room("CasinoWar", "Lobby/casinoWar"),
            Room("Blackjack", "NewGameIcon/BlackJack"),
            Room("AndarBaharTimer", "Lobby/AndarBaharTimer"),
            Room("ThreeReelSlots", "Lobby/Three Reel SLots")),
    ];

    /// <summary>
    /// The hover picture's name is derived: "Draw" gives "LobbyImages/Draw" and
    /// "LobbyImages/DrawHL".
    /// </summary>
    static CategoryInfo Category(string id, string picture, params RoomInfo[] rooms) => new()
    {
        stringID = id,
        imgPath = Path(picture),
        hoverImgPath = Path(picture + "HL"),
        rooms = [.. rooms],
    };

    /// <summary>
    /// Unlike a category, a room gets a hover picture only if one is named; otherwise the path
    /// stays empty instead of pointing at the bare folder. With no name given, the tile's label is
    /// blank until ShowPicture runs.
    /// </summary>
    static RoomInfo Room(string id, string picture, string? hoverPicture = null, string name = "") => new()
    {
        stringID = id,
        name = name,
        imgPath = Path(picture),
        hoverImgPath = hoverPicture is null ? "" : Path(hoverPicture),
    };

    /// <summary>
    /// Inside this class the name hides System.IO.Path.
    /// </summary>
    static string Path(string picture) => "LobbyImages/" + picture;
}
