using Salon.Rules.WheelRiches;
using Salon.Tests;
using Salon.Tests.WheelRiches;

namespace Salon.Client.Tests.Games.WheelRiches;

static class RichesWords
{
    public const string Room = "WheelOfRiches";

    /// Starts with 10 on number 17, and 990 left.
    public static Evening WithABet()
    {
        var evening = Evening.At(Room, balance: 1000);
        RichesWheelHabits.Place(evening, 10, RichesBoard.Straight, 17);
        return evening;
    }

    /// Returns one column of the history, row by row.
    public static IEnumerable<string> Column(int column) => WheelPlay.Table.history.Rows.Select(row => row[column].Text);
}
