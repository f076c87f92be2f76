/*
 * Maps room ids to the titles players see. GameName falls back to the id, so an unlisted room
 * still gets a text, and HasName tells whether a title is listed.
 */
using Salon.Engine;

namespace Salon.Client.Skins;

public static partial class ModernTheme
{
    /// <summary>
    /// Lookups are case-sensitive: "SicBo" gives "Sic Bo", but "sicbo" comes back unchanged. Two
    /// ids may share a title, as Tamber and Hexmoor do, so a title can't be turned back into an id.
    /// </summary>
    static readonly Dictionary<string, string> names = new()
    {
        ["ERouletteMiniTimer"] = "Kivo 36 Mini Timer",
        ["ERouletteTimer"] = "Kivo 36 Timer",
        ["ERoulette"] = "Kivo 36",
        ["RavoZedaviro"] = "Kivo JQK",
        ["RavoZedaviroTimer"] = "Kivo JQK Timer",
        ["RouletteNeighboursMiniTimer"] = "Neighbours Mini Timer",
        ["RouletteNeighboursTimer"] = "Neighbours Timer",
        ["SpecialAmRouletteTimer"] = "Special Kivo 36",
        ["JoloRouletteTimer"] = "QEL Roulette",
        ["DorarWheel"] = "Dorar Wheel",
        ["DorarWheelTimer"] = "Dorar Wheel Timer",
        ["SingleChance"] = "Orvanta",
        ["SingleChanceTimer"] = "Kivo Timer",
        ["JoloTargetTimer"] = "QEL Target",
        ["TripleWheel"] = "Riveza Vavodu",
        ["TripleWheelTimer"] = "Riveza Vavodu Timer",
        ["DoubleChance"] = "Double Chance",
        ["DoubleChanceTimer"] = "Double Chance Timer",
        ["KivoCricket"] = "Kivo Cricket",
        ["KivoCricketTimer"] = "Cricket Timer",
        ["Bingo"] = "Kivo Bingo",
        ["WheelOfRiches"] = "Wheel Of Riches",
        ["DiceTwister"] = "Dice Twister",
        ["DiceTwisterTimer"] = "Dice Twister Timer",
        ["SicBo"] = "Sic Bo",
        ["SicBoTimer"] = "Sic Bo Timer",
        ["CasinoWar"] = "Casino War",
        ["Blackjack"] = "Blackjack",
        ["AndarBaharTimer"] = "Andar Bahar",
        ["ThreeReelSlots"] = "Three Reel Slots",
        ["Tamber"] = "Tamber",
        ["Hexmoor"] = "Tamber",
    };

    /// <summary>
    /// Comparing GameName with the id is no substitute, as Blackjack's title equals its id.
    /// </summary>
    public static bool HasName(string id) => names.ContainsKey(id);

    /// A room's title in both skins, or its id if it has none.
    public static string GameName(string id) => names.GetValueOrDefault(id, id);
}
