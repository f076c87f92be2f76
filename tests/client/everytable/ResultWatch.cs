using Salon.Engine;
using Salon.GameServer;

namespace Salon.Client.Tests.EveryTable;

/// Watches a table while a hand is played, and notes what it shows of the result once the house has settled the hand. Amounts
/// roll, so only values that have come to rest count.
sealed class ResultWatch
{
    const double Pace = 0.3, Grace = 0.7, Rest = 1.5;

    static readonly string[] moves = ["Stand", "No", "Take", "TakeWin"];

    readonly Evening evening;
    readonly long handsBefore;
    string before = "";
    double nextLook, settledAt = double.PositiveInfinity;

    public ResultWatch(Evening evening)
    {
        this.evening = evening;
        handsBefore = evening.House.All.HandsOf(Evening.Player);
        evening.BeforeFrame += Look;
    }

    /// The results on the sign.
    public HashSet<string> Results { get; } = [];

    /// What wheel, ball or dice showed meanwhile.
    public HashSet<string> Brought { get; } = [];

    /// All wins above zero, wherever the table shows them.
    public HashSet<double> Wins { get; } = [];

    public HashSet<string> Panels { get; } = [];

    bool IsSettled => Time.Now > settledAt + Grace;

    /// Plays the hand to its last move, takes its win, and waits until the table is at rest.
    public SettledHand AwaitEnd(double within)
    {
        var resting = 0d;
        evening.Until(() =>
        {
            resting = IsSettled && Evening.Table.IsAtRest ? resting + evening.Frame.TotalSeconds : 0;
            return resting > Rest;
        }, within, "a settled hand");
        evening.BeforeFrame -= Look;
        return evening.House.All.LastHandOf(Evening.Player)!;
    }

    void Look()
    {
        if (Time.Now < nextLook)
            return;
        nextLook = Time.Now + Pace;
        if (double.IsPositiveInfinity(settledAt) && evening.House.All.HandsOf(Evening.Player) > handsBefore)
            settledAt = Time.Now;
        var drawn = evening.Drawn;
        var now = $"{drawn.Sign} {drawn.WinPanel} {string.Join(' ', drawn.Wins)}";
        if (now == before)
            Note(drawn);
        before = now;
    }

    void Note(Drawn drawn)
    {
        if (IsSettled)
        {
            if (drawn.Result != "")
            {
                Results.Add(drawn.Result);
                Brought.Add(drawn.Brought);
            }
            Wins.UnionWith(drawn.Wins.Where(win => win > 0));
            Panels.UnionWith(drawn.WinPanel == "" ? [] : [drawn.WinPanel]);
        }
        foreach (var move in moves)
            Find.ByName(move)?.Get<Button>()?.Press();
    }
}
