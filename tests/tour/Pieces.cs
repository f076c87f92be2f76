/*
 * Tells which nodes to look for in each room. Of finds the room's group in the table and puts
 * Balance in front of its names, so Bingo gives Balance, Cabinet and Ticket1.
 */
namespace Salon.Tests.Tour;

/// What the player must see in a room as soon as it is open, by the names of the nodes.
static class Pieces
{
    public const string Balance = "Balance";

    /// <summary>
    /// Both columns are split at spaces and rooms compared as whole words, so DorarWheel doesn't
    /// match DorarWheelTimer.
    /// </summary>
    static readonly (string Rooms, string Names)[] all =
    [
        ("ERoulette ERouletteTimer ERouletteMiniTimer RouletteNeighbours RouletteNeighboursTimer RouletteNeighboursMiniTimer "
            + "SpecialRoulette12 SpecialAmRouletteTimer JoloRouletteTimer Roulette12", "WheelView 10-Chip"),
        ("SingleChance SingleChanceTimer JoloTargetTimer DorarWheel DorarWheelTimer RavoZedaviro RavoZedaviroTimer KivoCricket "
            + "KivoCricketTimer WheelOfRiches", "Disc Board 10-Chip"),
        ("TripleWheel TripleWheelTimer", "WheelPanel 10-Chip"),
        ("DoubleChance DoubleChanceTimer", "Board 10-Chip"),
        ("SicBo SicBoTimer DiceTwister DiceTwisterTimer DiceColor", "DiceView 10-Chip"),
        ("Blackjack", "Shoe 10-Chip"),
        ("CasinoWar", "Medal 10-Chip"),
        ("AndarBaharTimer", "LastResults 10-Chip"),
        ("ZuzuZeriz", "Tables"),
        ("Bingo", "Cabinet Ticket1"),
        ("ThreeReelSlots", "ReelOne PayBoard"),
    ];

    /// <summary>
    /// For a room that is not in the table the default entry has null Names, which leaves only
    /// Balance.
    /// </summary>
    public static string[] Of(string room) =>
        [Balance, .. all.FirstOrDefault(entry => entry.Rooms.Split(' ').Contains(room)).Names?.Split(' ') ?? []];
}
