/*
 * Drives one table through long random play and checks that it still agrees with the house. Play
 * repeats three phases until its time on Time.Now is up: a burst of Fidget steps, a Rest that lets
 * everything settle and compares the balances, and PlayOneHand, which shows that a hand can still
 * be finished. Disturb makes the house misbehave and may set hasMissedAnswers, which tells the
 * next Rest that a table out of step may first be reopened. The choices come from one seeded
 * Random, so adding or removing a draw changes all that follow.
 */
using System.Globalization;
using Salon.Client.Tests.Roulette;
using Salon.Engine;
using Salon.GameServer;

namespace Salon.Client.Tests.Restless;

/// Clicks, presses and waits without sense, while the house tops up, refuses, repeats itself, falls silent and is cut
/// off. Whatever happened, at every rest the table shows what the house holds, and goes on.
sealed class RestlessPlayer(string room, int seed) : IDisposable
{
    const string Name = Evening.Player;
    const double LongestRound = 80;

    static readonly Key[] keys = [Key.C, Key.D, Key.Enter, Key.Enter, Key.PadEnter];
    /// <summary>
    /// Repeats are weights: "MR" comes up in half the draws, as Enter does in two of five keys
    /// above.
    /// </summary>
    static readonly string?[] answers = ["MR", "MR", "PMR", "TIME"];

    readonly Random random = new(seed);
    readonly CasinoEvening evening = new();

    bool hasMissedAnswers;

    TestHost Host => evening.Host;

    House House => evening.House;

    public void Play(TimeSpan time)
    {
        var until = Time.Now + time.TotalSeconds;
        // The time is looked at only between whole cycles, so Play may run over: the waits in Rest
        // alone come to 240 seconds.
        while (Time.Now < until)
        {
            for (var i = random.Next(100, 600); i > 0; i--)
                Fidget();
            Rest();
            PlayOneHand();
        }
    }

    public void Dispose() => evening.Dispose();

    void Fidget()
    {
        evening.ComeTo(room);
        switch (random.Next(100))
        {
            case < 45:
                Click();
                break;
            case < 55:
                Press(keys[random.Next(keys.Length)]);
                break;
            case < 85:
                // One wait in ten may last up to 60 seconds, the others stay under 3.
                Host.Seconds(random.NextDouble() * (random.Next(10) == 0 ? 60 : 3));
                break;
            case < 88:
                Host.Stall(random.NextDouble() * 12);
                break;
            case < 90:
                House.TopUp(Name, random.Next(1, 500));
                break;
            case < 94:
                Disturb();
                break;
            case < 96:
                Find.AllByType<Toggle>().ForEach(toggle => toggle.On = !toggle.On);
                break;
            default:
                Press(Key.Enter);
                break;
        }
    }

    void Disturb()
    {
        if (House.WhoIsOn().Count == 0)
            return;
        var answer = answers[random.Next(answers.Length)];
        switch (random.Next(12))
        {
            case 0:
                House.CutLink(Name);
                break;
            case < 3:
                House.DropNextAnswer(Name, answer);
                // Only a dropped answer sets this. A delayed or repeated one excuses no difference
                // at the next Rest.
                hasMissedAnswers = true;
                break;
            case < 6:
                House.DelayNextAnswer(Name, TimeSpan.FromSeconds(random.NextDouble() * 5), answer);
                break;
            case < 9:
                House.RepeatNextAnswer(Name, answer);
                break;
            default:
                House.RefuseNextBet(Name);
                break;
        }
    }

    void Click()
    {
        var spots = Find.ByName("BetRegion")?.GetAllInChildren<Button>() ?? [];
        var others = Find.AllByType<Button>().Except(spots).ToList();
        // One click in 50 goes for a way out. Of the others, half go to the cloth; of what is
        // left, half press Refresh while it is there, and the remainder fall on buttons that don't
        // leave.
        var isLeaving = random.Next(50) == 0;
        var buttons = isLeaving ? others.FindAll(IsWayOut)
            : random.Next(2) == 0 ? spots
            : others.Find(button => button.Name == "Refresh") is { } offer && random.Next(2) == 0 ? [offer]
            : others.FindAll(button => !IsWayOut(button));
        if (buttons.Count > 0)
            buttons[random.Next(buttons.Count)].Press();
        Host.Step();
    }

    static bool IsWayOut(Button button) => button.Name is "Leave" or "CloseTab";

    void Press(Key key)
    {
        InputFeed.Key(key, true);
        Host.Step();
        InputFeed.Key(key, false);
        Host.Step();
    }

    /// Takes everything off the table and waits until all that is under way has come.
    void Rest()
    {
        for (var round = 0; round < 3; round++)
        {
            evening.ComeTo(room);
            foreach (var name in new[] { "Refresh", "HistoryWindow", "RulesWindow", "Clear" })
                Find.ByName(name)?.Get<Button>()?.Press();
            Host.Seconds(LongestRound);
        }
        evening.ComeTo(room);
        // Reopening the table brings in the balance afresh, which is allowed only after a dropped
        // answer. Without that excuse a difference stays for the last assertion to report.
        if (hasMissedAnswers && BalanceShown != BalanceHeld)
            LeaveAndReturn();
        hasMissedAnswers = false;
        Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
        Assert.Equal(BalanceHeld, BalanceShown);
    }

    /// Answers may still be lost, so it may take more than one try.
    void PlayOneHand()
    {
        var before = evening.HandsPlayed;
        for (var tries = 0; evening.HandsPlayed == before; tries++)
        {
            // Ten tries are allowed, and the eleventh pass fails with the alert's text.
            Assert.True(tries < 10, $"{room} is stuck: {Find.ByName("AlertMsg")?.Get<Label>()?.Text}");
            if (tries > 0)
                LeaveAndReturn();
            Find.ByName("2-Chip")!.Get<Button>()!.Press();
            Find.ByName("BetRegion")!.Children[7].Get<Button>()!.Press();
            Host.Step();
            Press(Key.Enter);
            Host.Seconds(LongestRound);
        }
    }

    void LeaveAndReturn()
    {
        Find.ByName("Leave")?.Get<Button>()?.Press();
        Find.ByName("CloseTab")?.Get<Button>()?.Press();
        Host.Seconds(1);
        evening.ComeTo(room);
    }

    double BalanceHeld => (double)House.BalanceOf(Name);

    static double BalanceShown => double.Parse(Find.ByName("Balance")!.Get<Label>()!.Text, CultureInfo.InvariantCulture);
}
