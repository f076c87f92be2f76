using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Tests;

/// What a player does at a table with one wheel.
public static class WheelPlay
{
    public static readonly Promise[] BonusPromises = [new("Bonus 2X", 2), new("Bonus 3X", 3)];

    public static OneWheelTable Table => Find.ByType<OneWheelTable>()!;

    /// fields: what is painted on the spots of the single fields. The groups are odd and even.
    public static Func<IEnumerable<(Node, string)>> SpotsOf(params IEnumerable<string> fields) => () =>
        from spot in Find.AllByType<WheelSpot>()
        select (spot.Node, spot.IsStraight ? fields.ElementAt(spot.BetPosNumber) : $"{spot.otherType}");

    public static void TakeChip(this Evening evening, int value)
    {
        if (TestHost.Shown($"{value}-Chip").Get<Button>()!.Interactable)
            evening.Click($"{value}-Chip");
    }

    public static Node SpotAt(int position) => Find.AllByType<WheelSpot>().First(spot => spot.BetPosNumber == position).Node;

    /// Places a chip of that value on each of the spots.
    public static void PlaceOn(this Evening evening, int chip, params int[] positions)
    {
        evening.TakeChip(chip);
        foreach (var position in positions)
            evening.Click(SpotAt(position));
    }

    /// Waits until chips can be placed, takes a pending win, and repeats the last bets if the table insists.
    public static void AwaitBetting(this Evening evening)
    {
        evening.Until(() => Table.TakesBets && (!Table.IsRebet || CanPress("Rebet") || CanPress("Take")), 100, "betting");
        foreach (var name in (string[])["Take", "Rebet"])
        {
            evening.Step();
            if (CanPress(name))
                evening.Click(name);
        }
    }

    public static bool CanPress(string button) => Find.ByName(button)?.Get<Button>() is { CanInteract: true };

    /// Sends the bets on the table, or lets the clock do it, and waits until the wheel has stopped.
    public static WheelResult PlayTo(this Evening evening, string result)
    {
        var table = Table;
        evening.House.NextResult(result);
        if (!table.IsTimed)
            evening.Click("Spin");
        evening.Until(() => table.Turning is not null, 60, "the result");
        evening.Until(() => table.Turning is null, 15, "the wheel's stop");
        evening.Step();
        return table.Shown!;
    }

    public static void PlayOneRound(Evening evening)
    {
        evening.AwaitBetting();
        if (Table.TimerLabel?.SecondsLeft <= 10)
        {
            evening.Until(() => !Table.BetAcceptFlag, 10);
            evening.AwaitBetting();
        }
        evening.PlaceOn(10, 7);
        if (!Table.IsTimed)
            evening.Click("Spin");
    }

    /// The pictures of any such table. bets places a varied set of bets; win and bonusWin are results with which it wins.
    public static Moment[] Moments(Action<Evening> bets, string win, string bonusWin, params string[] others) =>
    [
        new("betting", evening => { bets(evening); evening.Seconds(0.6); }, Second: 3),
        new("deciding", evening =>
        {
            bets(evening);
            if (!Table.IsTimed)
                evening.Click("Spin");
            evening.Until(() => Table.Turning is not null, 60);
            evening.Seconds(1.1);
        }, Second: 20),
        new("result", evening => { bets(evening); evening.PlayTo(win); evening.Seconds(1.2); }, Second: 20),
        new("bonus", evening => { bets(evening); evening.PlayTo(bonusWin); evening.Seconds(1.2); }, Second: 20),
        new("again", evening => PlayAll(evening, bets, [.. others, win]), Second: 20),
        new("history", evening =>
        {
            PlayAll(evening, bets, [bonusWin, .. others]);
            evening.AwaitBetting();
            evening.Click("History");
            evening.Seconds(0.5);
        }, Second: 20),
    ];

    static void PlayAll(Evening evening, Action<Evening> bets, string[] results)
    {
        bets(evening);
        foreach (var result in results)
        {
            evening.AwaitBetting();
            evening.PlayTo(result);
        }
        evening.Until(() => Table.BetAcceptFlag, 10);
        evening.Seconds(Table.IsTimed ? 1.6 : 3);
    }
}
