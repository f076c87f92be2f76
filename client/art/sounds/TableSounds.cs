/*
 * Lists the table sounds, each with its path, loudness, behaviour and recipe, for SoundMakers to
 * index and register. A recipe runs only when a take is made, with a random source seeded by the
 * take's number, so the takes of one sound differ but each can be repeated. Recipes that ignore
 * the source, such as the clock's ticks, have a single take.
 */
namespace Salon.Client.Art.Sounds;

/// Sounds of things touched, dropped and spun at the tables.
static class TableSounds
{
    /// <summary>
    /// No entry sets a volume, so the loudness given goes into the samples unchanged. Related
    /// sounds are graded by it: wins rise by half a decibel per level, from -20.5 to -18.5, and the
    /// late ticks are 4 decibels above the early ones. Sounds with the Running behaviour play on
    /// the bus for loops. The lambdas exist to fix an extra argument, such as the level of a win or
    /// a stamp, so a new level needs its own entry and path.
    /// </summary>
    public static readonly SoundMaker[] All =
    [
        new("Table/chip", -29, Behaviors.Chips, ChipSounds.OnStack) { Takes = 4 },
        new("Table/chip_felt", -29, Behaviors.Chips, ChipSounds.OnCloth) { Takes = 3 },
        new("Table/heart", -27, Behaviors.Touched, Buttons.Heart) { Takes = 3 },
        new("Table/tick", -35, Behaviors.Touched, _ => Buttons.Tick(low: false, late: false)),
        new("Table/tock", -35, Behaviors.Touched, _ => Buttons.Tick(low: true, late: false)),
        new("Table/tick_late", -31, Behaviors.Touched, _ => Buttons.Tick(low: false, late: true)),
        new("Table/tock_late", -31, Behaviors.Touched, _ => Buttons.Tick(low: true, late: true)),
        new("Table/pawn", -29, Behaviors.Touched, Cloth.Pawn) { Takes = 2 },
        new("Table/nothing", -33, Behaviors.Sunk, ChipSounds.Sink) { Takes = 3 },
        new("Table/win_1", -20.5, Behaviors.Won, chance => Wins.Win(chance, 1)),
        new("Table/win_2", -20, Behaviors.Won, chance => Wins.Win(chance, 2)),
        new("Table/win_3", -19.5, Behaviors.Won, chance => Wins.Win(chance, 3)),
        new("Table/win_4", -19, Behaviors.Won, chance => Wins.Win(chance, 4)),
        new("Table/win_5", -18.5, Behaviors.Won, chance => Wins.Win(chance, 5)),

        new("Table/roll", -34, Behaviors.Running, Ball.Roll),
        new("Table/fall", -27, Behaviors.Touched, Ball.Fall) { Takes = 3 },
        new("Table/fret", -28, Behaviors.Touched, Ball.Touch) { Takes = 4 },
        new("Table/turning", -35, Behaviors.Running, Wheels.Turning),
        new("Table/peg", -33, Behaviors.Touched, Wheels.Peg) { Takes = 4 },

        new("Table/deal", -30, Behaviors.Touched, CardSounds.Deal) { Takes = 4 },
        new("Table/turn", -30, Behaviors.Touched, CardSounds.Turn) { Takes = 3 },
        new("Table/tap", -30, Behaviors.Touched, Cloth.Tap) { Takes = 3 },
        new("Table/wipe", -32, Behaviors.Touched, Cloth.Wipe) { Takes = 3 },
        new("Table/war", -25, Behaviors.Touched, Buttons.War),
        new("Table/tumble", -32, Behaviors.Running, Dice.Tumble),
        new("Table/land", -27, Behaviors.Touched, Dice.Land) { Takes = 3 },

        new("Table/drum", -30, Behaviors.Running, Wheels.Drum),
        new("Table/stamp_1", -27, Behaviors.Sung, chance => Signs.Stamp(chance, 1)),
        new("Table/stamp_2", -27, Behaviors.Sung, chance => Signs.Stamp(chance, 2)),
        new("Table/stamp_3", -27, Behaviors.Sung, chance => Signs.Stamp(chance, 3)),
        new("Table/stamp_4", -27, Behaviors.Sung, chance => Signs.Stamp(chance, 4)),
        new("Table/stamp_5", -27, Behaviors.Sung, chance => Signs.Stamp(chance, 5)),
        new("Table/reel", -34, Behaviors.Running, Wheels.Reel),
        new("Table/coin", -32, Behaviors.Touched, Coins.Toss) { Takes = 3 },
        new("Table/purse", -30, Behaviors.Touched, Coins.Purse) { Takes = 3 },
    ];
}
