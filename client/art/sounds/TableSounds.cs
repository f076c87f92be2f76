namespace Salon.Client.Art.Sounds;

/// Sounds of things touched, dropped and spun at the tables.
static class TableSounds
{
    public static readonly SoundMaker[] All =
    [
        new("Table/chip", -29, Manners.Chips, ChipSounds.OnStack) { Takes = 4 },
        new("Table/chip_felt", -29, Manners.Chips, ChipSounds.OnCloth) { Takes = 3 },
        new("Table/heart", -27, Manners.Touched, Buttons.Heart) { Takes = 3 },
        new("Table/tick", -35, Manners.Touched, _ => Buttons.Tick(low: false, late: false)),
        new("Table/tock", -35, Manners.Touched, _ => Buttons.Tick(low: true, late: false)),
        new("Table/tick_late", -31, Manners.Touched, _ => Buttons.Tick(low: false, late: true)),
        new("Table/tock_late", -31, Manners.Touched, _ => Buttons.Tick(low: true, late: true)),
        new("Table/pawn", -29, Manners.Touched, Cloth.Pawn) { Takes = 2 },
        new("Table/nothing", -33, Manners.Sunk, ChipSounds.Sink) { Takes = 3 },
        new("Table/win_1", -20.5, Manners.Won, chance => Wins.Win(chance, 1)),
        new("Table/win_2", -20, Manners.Won, chance => Wins.Win(chance, 2)),
        new("Table/win_3", -19.5, Manners.Won, chance => Wins.Win(chance, 3)),
        new("Table/win_4", -19, Manners.Won, chance => Wins.Win(chance, 4)),
        new("Table/win_5", -18.5, Manners.Won, chance => Wins.Win(chance, 5)),

        new("Table/roll", -34, Manners.Running, Ball.Roll),
        new("Table/fall", -27, Manners.Touched, Ball.Fall) { Takes = 3 },
        new("Table/fret", -28, Manners.Touched, Ball.Touch) { Takes = 4 },
        new("Table/turning", -35, Manners.Running, Wheels.Turning),
        new("Table/peg", -33, Manners.Touched, Wheels.Peg) { Takes = 4 },

        new("Table/deal", -30, Manners.Touched, CardSounds.Deal) { Takes = 4 },
        new("Table/turn", -30, Manners.Touched, CardSounds.Turn) { Takes = 3 },
        new("Table/tap", -30, Manners.Touched, Cloth.Tap) { Takes = 3 },
        new("Table/wipe", -32, Manners.Touched, Cloth.Wipe) { Takes = 3 },
        new("Table/war", -25, Manners.Touched, Buttons.War),
        new("Table/tumble", -32, Manners.Running, Dice.Tumble),
        new("Table/land", -27, Manners.Touched, Dice.Land) { Takes = 3 },

        new("Table/drum", -30, Manners.Running, Wheels.Drum),
        new("Table/stamp_1", -27, Manners.Sung, chance => Signs.Stamp(chance, 1)),
        new("Table/stamp_2", -27, Manners.Sung, chance => Signs.Stamp(chance, 2)),
        new("Table/stamp_3", -27, Manners.Sung, chance => Signs.Stamp(chance, 3)),
        new("Table/stamp_4", -27, Manners.Sung, chance => Signs.Stamp(chance, 4)),
        new("Table/stamp_5", -27, Manners.Sung, chance => Signs.Stamp(chance, 5)),
        new("Table/reel", -34, Manners.Running, Wheels.Reel),
        new("Table/coin", -32, Manners.Touched, Coins.Toss) { Takes = 3 },
        new("Table/purse", -30, Manners.Touched, Coins.Purse) { Takes = 3 },
    ];
}
