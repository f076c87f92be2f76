using System.Globalization;
using Salon.Engine;
using Salon.GameServer;

namespace Salon.Client.Tests.EveryTable;

/// Clicks, presses and waits without sense, while the house tops up, refuses, repeats itself, falls silent and is cut
/// off. Whatever happened, at every rest the table shows what the house holds, and goes on.
sealed class RestlessPlayer(string room, int seed) : IDisposable
{
    const string Name = Evening.Player;
    const double LongestRound = 80;
    const double LongestDelay = 6;

    /// While betting is closed, a top-up shows only with the balance of the next result.
    const double LongestWaitForTopUp = 20;

    static readonly Key[] keys = [Key.C, Key.D, Key.Enter, Key.Enter, Key.PadEnter];
    static readonly string?[] answers = ["MR", "MR", "PMR", "TIME"];

    readonly Random random = new(seed);
    readonly CasinoEvening evening = new();

    bool answersMayGetLost;
    bool hasMissedAnswers;
    double lastTopUp;

    Evening Host => evening.Host;

    House House => evening.House;

    public void Play(TimeSpan time)
    {
        var until = Time.Now + time.TotalSeconds;
        while (Time.Now < until)
        {
            answersMayGetLost = random.Next(3) == 0;
            for (var i = random.Next(100, 400); i > 0; i--)
                Fidget();
            House.EndMischief(Name);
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
                Host.Press(keys[random.Next(keys.Length)]);
                break;
            case < 85:
                Host.Seconds(random.NextDouble() * (random.Next(10) == 0 ? 60 : 3));
                break;
            case < 88:
                Host.Stall(random.NextDouble() * 12);
                break;
            case < 90:
                TopUp(random.Next(1, 500));
                break;
            case < 94:
                Disturb();
                break;
            case < 96:
                Find.AllByType<Toggle>().ForEach(toggle => toggle.On = !toggle.On);
                break;
            default:
                Host.Press(Key.Enter);
                break;
        }
    }

    void TopUp(int chips)
    {
        House.TopUp(Name, chips);
        lastTopUp = Time.Now;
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
            case < 3 when answersMayGetLost:
                House.DropNextAnswer(Name, answer);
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

    /// Wherever a button is, be it covered or switched off.
    void Click()
    {
        var spots = Find.ByName("BetRegion")?.GetAllInChildren<Button>() ?? [];
        var others = Find.AllByType<Button>().Except(spots).ToList();
        var isLeaving = random.Next(50) == 0;
        var buttons = isLeaving ? others.FindAll(IsWayOut)
            : random.Next(2) == 0 ? spots
            : others.Find(button => button.Name == "Refresh") is { } offer && random.Next(2) == 0 ? [offer]
            : others.FindAll(button => !IsWayOut(button));
        if (buttons.Count == 0)
            return;
        var rect = buttons[random.Next(buttons.Count)].Rect;
        var canvas = rect.Node.GetInParents<Canvas>()!;
        Host.Click(canvas.ToScreen(rect.Node.ToWorld(new(rect.Area.Center, 0))));
    }

    static bool IsWayOut(Button button) => button.Name.StartsWith("Leave", StringComparison.Ordinal);

    /// Takes everything off the table and waits until all that is under way has come.
    void Rest()
    {
        if (BalanceHeld < 1000)
            TopUp(5000);
        Host.Seconds(Math.Max(0, lastTopUp + LongestWaitForTopUp - Time.Now));
        var quiet = 0;
        for (var seconds = 0; quiet < LongestDelay; seconds++)
        {
            if (seconds > 2 * LongestRound)
            {
                Assert.True(hasMissedAnswers, $"{room} never comes to rest: {Alert}");
                LeaveAndReturn();
                seconds = 0;
            }
            evening.ComeTo(room);
            Find.AllByType<Toggle>().ForEach(toggle => toggle.On = false);
            foreach (var name in (string[])["Refresh", "Close", "Rebet", "Clear"])
                Press(name);
            Host.Seconds(1);
            quiet = Evening.Scene == room && IsCleared ? quiet + 1 : 0;
        }
        hasMissedAnswers = false;
        Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
        Assert.Equal(BalanceHeld, double.Parse(Host.Text("balanceLabel"), CultureInfo.InvariantCulture));
    }

    /// Answers may still be lost, so it may take more than one try.
    void PlayOneHand()
    {
        var before = evening.HandsPlayed;
        for (var tries = 0; evening.HandsPlayed == before; tries++)
        {
            Assert.True(tries < 10, $"{room} is stuck: {Alert}");
            if (tries > 0)
                LeaveAndReturn();
            Press("2-Chip");
            Find.ByName("BetRegion")!.Children[7].Get<Button>()!.Press();
            Host.Step();
            Host.Press(Key.Enter);
            Host.Seconds(LongestRound);
        }
    }

    void LeaveAndReturn()
    {
        for (var tries = 0; Evening.Scene == room; tries++)
        {
            Assert.True(tries < LongestRound, $"{room} can't be left: {Alert}");
            Find.AllByType<Button>().Find(IsWayOut)?.Press();
            Host.Seconds(1);
        }
        evening.ComeTo(room);
    }

    bool IsCleared => Host.Text("totalBetLabel") is "" or "0" && !TestHost.Sees("Refresh");

    double BalanceHeld => (double)House.BalanceOf(Name);

    static string Alert => Find.ByName("AlertMsg")?.Get<Label>()?.Text ?? "";

    static void Press(string name) => Find.ByName(name)?.Get<Button>()?.Press();
}
