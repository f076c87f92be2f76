/*
 * Holds a list of named moments and can turn each into a PNG. Save registers the scenes, sizes the
 * window, begins the evening that Room calls for, runs Play and writes the picture. The played
 * rounds are put together from Bets, Spin and PlayRounds, which drive the scene through Evening as
 * a player would. Spin fixes the result at the house first, so the outcome in a picture is chosen
 * and not left to chance.
 */
using Salon.Engine;
using Salon.Platform;
using Salon.Rules;

namespace Salon.Tables.Pictures;

/// A moment of an evening, and how to come there. Room is the scene's name.
sealed record Moment(string Room, string Name, Action<Evening> Play, double Second = 0)
{
    const double Balance = 13_540.5;

    /// <summary>
    /// Room and Name together make the file name in Save, so a pair used twice would overwrite its
    /// own picture.
    /// </summary>
    public static readonly Moment[] All =
    [
        new("Loading", "sign-in", evening => evening.Seconds(1)),
        new("MainMenu", "lobby", evening => evening.Seconds(1)),
        new("MainMenu", "password", evening => { evening.Click("Password"); evening.Seconds(1); }),
        new("ERoulette", "arrival", evening => { }),
        new("ERoulette", "betting", Bets),
        new("ERoulette", "spin", evening => { Bets(evening); Spin(evening, 17); evening.Seconds(2.2); }),
        new("ERoulette", "close-up", evening => { Bets(evening); Spin(evening, 17); evening.Until(() => evening.Text("winLabel") != "", 12); evening.Frames(10); }),
        new("ERoulette", "result", evening => { PlayRounds(evening, 17); evening.Seconds(2.5); }),
        new("ERoulette", "lost", evening => { PlayRounds(evening, 18); evening.Seconds(2.5); }),
        new("ERoulette", "history", evening => { PlayRounds(evening, 17, 9, 32, 0, 26, 3); evening.Seconds(2); evening.Click("History"); evening.Seconds(0.5); }),
        new("ERoulette", "rules", evening => { evening.Click("Rules"); evening.Seconds(0.5); }),
        new("ERoulette", "alert", evening => { evening.Bet(BetType.STRAIGHT, "5"); evening.Seconds(0.5); }),
        new("ERoulette", "top-up", evening => { Bets(evening); evening.House.TopUp(250); evening.Seconds(0.5); }),
        new("ERoulette", "keys", evening => { Bets(evening); for (var i = 0; i < 8; i++) evening.Press(Key.Tab); evening.Seconds(0.5); }),
        new("ERouletteTimer", "betting", Bets, Second: 3),
        new("ERouletteTimer", "red", evening => { Bets(evening); evening.Seconds(46); }, Second: 4),
        new("ERouletteTimer", "result", evening => { Bets(evening); evening.House.NextResult(17); evening.Seconds(65); }, Second: 3),
        new("ERouletteTimer", "menu", evening => { evening.Click("Menu"); evening.Seconds(1); }, Second: 35),
        new("ERouletteMiniTimer", "betting", Bets, Second: 3),
    ];

    public void Save(string folder, int height)
    {
        Salon.Client.Casino.Register();
        // Multiplying first keeps the integer division accurate: 720 × 16 / 9 is 1280, while 16 /
        // 9 alone would be 1.
        Screen.Window = new(height * 16 / 9, height);
        // Second counts only for the tables; sign-in and lobby moments ignore it.
        using var evening = Room switch
        {
            "Loading" => new Evening(Balance),
            "MainMenu" => Evening.InLobby(Balance),
            _ => Evening.At(Room, Balance, Second),
        };
        Play(evening);
        var file = Path.Combine(folder, $"{Room}-{Name}-{height}.png");
        CardPicture.Save(file);
        Console.WriteLine(file);
    }

    static void Bets(Evening evening)
    {
        Lay(evening, 10, BetType.STRAIGHT, 17);
        Lay(evening, 50, BetType.STRAIGHT, 17);
        Lay(evening, 100, BetType.STRAIGHT, 17);
        Lay(evening, 10, BetType.STRAIGHT, 0);
        Lay(evening, 5, BetType.SPLIT, 25);
        Lay(evening, 50, BetType.STREET, 2);
        Lay(evening, 500, BetType.DOZEN, 1);
        Lay(evening, 100, BetType.OTHER, 1);
        Lay(evening, 5, BetType.STRAIGHT, 34);
        Lay(evening, 10, BetType.LINE, 8);
        evening.Click("50-Chip");
        Lay(evening, 50, BetType.LINE, 8);
        evening.Seconds(0.6);
    }

    static void PlayRounds(Evening evening, params int[] results)
    {
        // The bets are laid by hand only once; for later results Spin brings them back through
        // Rebet.
        Bets(evening);
        foreach (var result in results)
        {
            Spin(evening, result);
            // Lost rounds wait here too, so the label must fill whether or not the player won. It
            // must also be empty again once the next spin is under way, or this wait would end at
            // once.
            evening.Until(() => evening.Text("winLabel") != "", 12);
            evening.Seconds(2);
        }
    }

    static void Spin(Evening evening, int result)
    {
        // Queued before the click on Spin, so that it is in place when the bets reach the house.
        evening.House.NextResult(result);
        if (TestHost.Sees("Rebet"))
            evening.Click("Rebet");
        evening.Click("Spin");
    }

    static void Lay(Evening evening, int chip, BetType kind, int position)
    {
        // A chip that can't be pressed is passed over, and the bet then goes ahead with whichever
        // chip is chosen. A value that has no chip button fails here.
        if (Find.ByName($"{chip}-Chip")!.Get<Button>()!.Interactable)
            evening.Click($"{chip}-Chip");
        evening.Bet(kind, $"{position}");
    }
}
