/*
 * Plays the colour dice table as a player would, by clicks, keys and touches, and checks what is
 * drawn, the table's own fields and the messages the house has heard. The rule behind many
 * expected numbers is that bets stay on the table after a spin but are not paid for again until
 * something changes or replays them. The shown balance therefore leaves standing bets out until
 * then. In the throws, each number stands for a colour, such as 2 for green and 6 for blue.
 */
using Salon.Client.DiceColor;
using Salon.Engine;
using Salon.Rules;
using static Salon.Client.Tests.Games.DiceProbe;
using static Salon.Tests.DiceColor.DiceColorHabits;

namespace Salon.Client.Tests.Games.DiceColor;

public class DiceColorTests
{
    const string Room = "DiceColor", NoRenewal = "Insufficient Balance to proceed with previous play";

    /// <summary>
    /// Looks the table up at each use, so it needs an open evening and holds no reference from an
    /// earlier one.
    /// </summary>
    static DiceColorLogic Table => Find.ByType<DiceColorLogic>()!;

    /// Returns the colours whose blades are lit.
    static string[] Lit(Evening evening) =>
    [
        .. from light in evening.Drawn.In("Lights")
           let name = ((Picture)light.Graphic).Sprite!.Name
           where name.StartsWith("color lit ")
           select DiceColorRules.Colors[name[^1] - '0'],
    ];

    [Fact]
    public void A_round_is_shown_and_its_bets_stand_for_the_next()
    {
        using var evening = Evening.At(Room, 1234.56);
        Place(evening, "Green", 25, 25);
        evening.Seconds(1);
        Assert.Equal((1184.56, 50), (evening.Drawn.Balance, evening.Drawn.Stake));
        Spin(evening, "2-2-6");
        evening.Seconds(1.5);

        var drawn = evening.Drawn;
        // Green came twice, so 50 brings back 150 with the stake: 1184.56 + 150 = 1334.56. The
        // stake still reads 50 although the standing bets are not yet paid for.
        Assert.Equal((1334.56, 50, 150, "150", "1"), (drawn.Balance, drawn.Stake, drawn.Win, drawn.Under("PAID"), drawn.Hand));
        Assert.Equal(("Green Green Blue", "Green Green Blue"), (drawn.Result, drawn.Strip[0]));
        Assert.Equal(["Green", "Blue"], Lit(evening));
        // Single fails on none as well as on two, so the limits must reach the house's record
        // exactly once.
        Assert.Single(evening.House.Heard, frame => frame.Contains("maxbetlimit"));
        Spin(evening, "1-1-1");
        evening.Seconds(1);
        // This spin pays for the standing 50 and loses it: 1334.56 - 50 = 1284.56.
        Assert.Equal((1284.56, "0"), (evening.Drawn.Balance, evening.Drawn.Under("PAID")));
        Assert.EndsWith("TRY AGAIN", evening.Drawn.Sign);
        // The bets have lost and are unpaid again, so clearing them must give nothing back.
        evening.Press(Key.C);
        evening.Seconds(1);
        Assert.Equal((1284.56, 0, 0), (evening.Drawn.Balance, evening.Drawn.Stake, Lit(evening).Length));
    }

    /// <summary>
    /// With 10 each on green and blue, one green returns 20, just the stake, and two greens return
    /// 30. In the last row 39 - 20 leaves 19, too little to renew bets of 20, so the sign points to
    /// CLEAR instead of SPIN.
    /// </summary>
    [Theory]
    [InlineData(100, "1-3-5", "TRY AGAIN", "PRESS SPIN")]
    [InlineData(100, "2-3-5", "RETURNED 20", "PRESS SPIN")]
    [InlineData(100, "2-2-5", "YOU WON 30", "PRESS SPIN")]
    [InlineData(39, "1-3-5", "TRY AGAIN", "PRESS CLEAR")]
    public void The_sign_tells_what_a_spin_has_brought_and_then_what_to_press(double balance, string dice, string told, string button)
    {
        using var evening = Evening.At(Room, balance);
        Place(evening, "Green", 10);
        Place(evening, "Blue", 10);
        Spin(evening, dice);
        evening.Seconds(2);
        Assert.EndsWith(told, evening.Drawn.Sign);
        evening.Seconds(2);
        Assert.EndsWith($"{told} {button}", evening.Drawn.Sign);
        evening.Press(Key.C);
        evening.Seconds(1);
        Assert.Equal("PLACE YOUR BETS", evening.Drawn.Sign);
    }

    [Fact]
    public void Each_die_lies_with_the_house_s_colour_on_top()
    {
        using var evening = Evening.At(Room);
        Place(evening, "Red", 1);
        string[] seen = [];
        // Two throws of three dice show each of the six faces once, in the order of their numbers.
        foreach (var dice in (string[])["1-2-3", "4-5-6"])
        {
            Spin(evening, dice);
            evening.Step();
            seen = [.. seen, .. Table.Dice.Select(die => NameOf(PaintOnTop(die, 0, 0)))];
        }
        Assert.Equal(["yellow", "green", "black", "red", "white", "blue"], seen);

        // Names a colour by which channels exceed 128. The arms are tried in order, so red is
        // reached only after white and yellow have been ruled out: (200, 40, 40) is red, (200,
        // 200, 40) yellow.
        static string NameOf((int Red, int Green, int Blue) paint) => (paint.Red > 128, paint.Green > 128, paint.Blue > 128) switch
        {
            (true, true, true) => "white",
            (true, true, false) => "yellow",
            (true, _, _) => "red",
            (_, true, _) => "green",
            (_, _, true) => "blue",
            _ => "black",
        };
    }

    /// Bets of 20 on red and 10 on blue have lost, and are still on the table unpaid.
    [Theory]
    [InlineData(100, "chip", 60, 40, "")]
    [InlineData(39, "chip", 39, 30, "Insufficient Balance To Place Bet!")]
    [InlineData(100, "remove", 80, 20, "")]
    [InlineData(100, "remove nothing", 100, 30, "")]
    [InlineData(100, "double", 40, 60, "")]
    [InlineData(59, "double", 59, 30, "Insufficient balance to Double")]
    [InlineData(19, "remove", 19, 30, NoRenewal)]
    [InlineData(29, "chip", 29, 0, NoRenewal)]
    [InlineData(29, "spin", 29, 0, NoRenewal)]
    public void Standing_bets_are_paid_by_whatever_changes_them(double left, string action, double balance, double total, string alert)
    {
        // The bets of 30 come off the opening balance, so exactly the wanted amount is left after
        // the lost spin.
        using var evening = Evening.At(Room, left + 30);
        Place(evening, "Red", 10, 10);
        Place(evening, "Blue", 10);
        Spin(evening, "1-2-3");
        // Each action goes through a different input, so mouse, touch and keyboard are all
        // covered; spin falls to the last arm.
        Action act = action switch
        {
            "chip" => () => evening.Click("White"),
            "remove" => () => evening.Touch("Blue", 0.6),
            "remove nothing" => () => evening.Click("White", MouseButton.Right),
            "double" => () => evening.Press(Key.D),
            _ => () => evening.Press(Key.PadEnter),
        };
        act();
        // A change charges the bets as they will then stand. From 100, a further chip costs 30 +
        // 10 and leaves 60, removing blue costs 20 and leaves 80, and doubling costs 60 and leaves
        // 40. With 39 the chip does not fit, so nothing is charged and the 30 stay unpaid. With 29
        // even the renewal fails, and the chip and the spin leave the table empty.
        Assert.Equal((balance, total, alert), (Table.ShownBalance, Table.totalBet, Alert));
        // Clearing refunds only what was paid anew: 60 + 40 gives 100 again, while 39 with 30
        // unpaid stays 39.
        Table.ClearAllBet();
        Assert.Equal(left, Table.ShownBalance);
    }

    [Fact]
    public void Chips_and_doubling_stop_at_the_limits()
    {
        using var evening = Evening.At(Room, 20_000);
        Place(evening, "Red", 3000);
        Place(evening, "Blue", 1000);
        evening.Press(Key.D);
        // Doubling cuts a bet to its limit instead of refusing: 3000 on red becomes 5000, not
        // 6000, while blue doubles fully to 2000.
        Assert.Equal([5000, 2000], Table.allBets.Select(bet => bet.Value));
        evening.Press(Key.D);
        Assert.Equal("Splot play Reached MaxBet ", Alert);
        Place(evening, "Red", 1);
        Assert.Equal(("Max Bet Limit Reached!", 7000), (Alert, Table.totalBet));
        // Brings the total from 7000 to 7001, so that 3000 on green, within reach of a single bet,
        // would make 10001 in all.
        Place(evening, "Blue", 1);
        Place(evening, "Green", 3000);
        Assert.Equal("Will Reach Max Total Bet Limit With This Chip, So Please Choose Another Chip", Alert);
    }

    /// <summary>
    /// The result is held back for one second, so the top-up comes once before it and once after
    /// it.
    /// </summary>
    [Theory]
    [InlineData(0.2)]
    [InlineData(1.5)]
    public void A_top_up_in_a_round_comes_with_its_balance(double after)
    {
        using var evening = Evening.At(Room, 100);
        Place(evening, "Red", 10);
        evening.House.NextResult("4-1-2");
        evening.House.Delay("MR", 1);
        evening.Click("Rules");
        evening.Click("Spin");
        // The spin must have closed the rules window that was opened just before.
        Assert.False(Table.isWindowopend);
        evening.Seconds(after);
        evening.House.TopUp(5);
        // While the dice roll, neither the history nor the level selection may open, and leaving
        // is barred.
        evening.Click("History");
        Table.LevelSelect();
        Assert.False(Table.LeaveButton.Interactable);
        Assert.Equal("Dice Rotating", Alert);
        evening.Seconds(3.5);
        // 100 - 10 + 20 for one red + 5 topped up makes 115, and no refresh button is left to
        // press.
        Assert.Equal((115, false), (evening.Drawn.Balance, TestHost.Sees("Refresh")));
    }

    [Fact]
    public void A_refusal_ends_the_round_and_moves_no_chip()
    {
        using var evening = Evening.At(Room, 100);
        Place(evening, "Red", 10);
        evening.House.RefuseNextBet();
        evening.Click("Spin");
        evening.Frames(5);
        Assert.Equal("Internal server problem occured please try again", Alert);
        // Clearing after the refusal must give the stake of 10 back, since that bet was never
        // played.
        evening.Click("Clear");
        evening.Seconds(1);
        Assert.Equal(100, evening.Drawn.Balance);
    }

    [Fact]
    public void The_house_can_switch_on_nothing_but_faces_and_the_oldest_row_gives_way()
    {
        using var evening = Evening.At(Room);
        Place(evening, "Red", 1);
        // Only the second spin is blue, which marks where the strip ends: after a thirteenth row
        // the first black one must be gone and the blue one last.
        for (var i = 0; i < 12; i++)
            Spin(evening, i == 1 ? "6-6-6" : "3-3-3");
        // Keeps the house's own result away, so that the message written below is the only one to
        // arrive.
        evening.House.Drop("MR");
        evening.Click("Spin");
        // The flag list names dice1 and face3, but only face3 may light a blade, the black one.
        // The message carries no hand, so a dash is shown for it.
        evening.House.Say("MR", Message("dice1result", "7", "facesflag", "dice1,face3", "winamount", "0.0", "realchips", "5"));
        evening.Seconds(3);
        var drawn = evening.Drawn;
        Assert.Equal(("Blue Blue Blue", "White White White", "–"), (drawn.Strip[^1], drawn.Strip[0], drawn.Hand));
        Assert.Equal(["Black"], Lit(evening));
    }
}
