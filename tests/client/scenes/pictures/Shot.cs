/*
 * Describes one picture as a scene, a moment and a way to begin. Save begins the evening, plays
 * the moment and writes the PNG, while At makes the shots of one table from its Habits.
 */
using Salon.Engine;
using Salon.Platform;

namespace Salon.Tables.Pictures;

/// One picture: an evening, played to a moment.
sealed record Shot(string Scene, Moment Moment, Func<Evening> Begin)
{
    public const double Balance = 13_540.5;

    public static IEnumerable<Shot> At(Habits table)
    {
        Moment[] usual =
        [
            new("arrival", _ => { }),
            new("result", evening => PlayToResult(evening, table)),
            new("history", evening =>
            {
                PlayToResult(evening, table);
                evening.OpenWindow("History", table.LongestRound);
            }),
            new("rules", evening => evening.OpenWindow("Rules", table.LongestRound)),
        ];
        // The table's own moments come first, so one named "result" replaces the usual one.
        return table.Moments.UnionBy(usual, moment => moment.Name)
            .Select(moment => new Shot(table.Room, moment, () => Evening.At(table.Room, Balance, moment.Second)));
    }

    public void Save(string folder, int height)
    {
        Salon.Client.Casino.Register();
        Screen.Window = new(height * 16 / 9, height);
        using var evening = Begin();
        Moment.Play(evening);
        var file = Path.Combine(folder, $"{Scene}-{Moment.Name}-{height}.png");
        GpuPicture.Save(file);
        Console.WriteLine(file);
    }

    static void PlayToResult(Evening evening, Habits table)
    {
        table.PlayOneRound(evening);
        evening.Step();
        var staked = Evening.Table.ShownBalance;
        // A payout moves the balance, while a plain loss only brings the table to rest, so either
        // ends the wait. LongestRound caps it.
        for (var seconds = 0; seconds < table.LongestRound && !Evening.Table.IsAtRest && Evening.Table.ShownBalance == staked; seconds++)
            evening.Seconds(1);
        evening.Seconds(1);
    }
}
