/*
 * Plays a room while one Fault is worked into the house's messages, and reports the harm it did.
 * FaultsOf first plays without a fault, records what the house said and derives the possible
 * faults from it; Try then plays a new evening for one of them. Pass sits on the way to the
 * client, numbers the messages and spoils the one that the fault names, after which BeforeFrame
 * breaks off the transcript. Play lets the table settle, tries another round and leaves, checking
 * the balance in between. Harm shows as a thrown Complaint or a logged error, and both are
 * gathered in complaints.
 */
using System.Text.Json.Nodes;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

/// Plays the rounds of the room's transcript until one message has gone wrong. After that the player must be able to go on or
/// to leave, or must be signed out; and the table must not show a wrong balance as if it were right.
sealed class FaultyEvening : IDisposable
{
    const double LongestHold = 60, LongestWaitForTopUp = 20;
    /// <summary>
    /// Names a top-up by the answer it follows, such as "refreshChips behind LR", instead of by a
    /// number.
    /// </summary>
    const string BehindAnswer = $"{Fault.TopUp} behind ";

    /// If a frame takes longer, the program has frozen.
    static readonly TimeSpan longestFrame = TimeSpan.FromSeconds(60);

    readonly Habits habits;
    readonly Fault? fault;
    readonly Evening evening = Evening.InLobby();
    readonly Dictionary<string, int> counts = [];
    readonly List<(string Name, JsonObject Parameters)> said = [];
    readonly List<string> complaints = [];
    readonly Timer freeze;
    /// <summary>
    /// The frame held back for Fault.Late, until the next message overtakes it.
    /// </summary>
    string? late;
    double topUpAt = double.PositiveInfinity;
    bool hasHappened, isAfterwards;

    FaultyEvening(Habits habits, Fault? fault)
    {
        (this.habits, this.fault) = (habits, fault);
        // A frozen frame never returns to the test, so no exception could end it; the process is
        // stopped and names the fault.
        freeze = new(_ => Environment.FailFast($"{habits.Room} freezes: {fault}"));
        evening.Frame = TimeSpan.FromSeconds(1 / 30.0);
        evening.House.Relay = Pass;
        evening.BeforeFrame += BeforeFrame;
        Log.Written += Note;
    }

    string Room => habits.Room;

    /// A late message may be waiting for a next one that never comes.
    bool HasGoneWrong => hasHappened || late is not null;

    bool IsSeated => Evening.Scene == Room;

    static Button? WayOut =>
        Find.AllByType<Button>().Find(button => button.Name.Contains("Leave", StringComparison.OrdinalIgnoreCase));

    /// Returns every possible fault in a room.
    public static List<Fault> FaultsOf(Habits habits)
    {
        using var evening = new FaultyEvening(habits, null);
        evening.PlayTranscript();
        var faults = evening.said.SelectMany(message => Fault.Of(message.Name, message.Parameters)).ToList();
        // The house sends no such top-up by itself here, so these faults come from a made-up one.
        // Its numbers only decide which kinds make sense; BeforeFrame asks for the real one.
        faults.AddRange(
            from answer in habits.Answers.Prepend("LR")
            where evening.counts.ContainsKey(answer)
            from fault in Fault.Of(BehindAnswer + answer, TopUpOf(10_250, 250))
            select fault);
        // The player can't miss chips that he was never told about.
        faults.RemoveAll(fault => fault.Message.StartsWith(Fault.TopUp) && fault.Kind == Fault.Never);
        if (habits.SettlesWithoutHand)
            faults.RemoveAll(fault => fault.Kind == Fault.Never && evening.IsRefusal(fault.Message));
        return faults;
    }

    /// <summary>
    /// Without a "comment" key, a message doesn't count as a refusal.
    /// </summary>
    bool IsRefusal(string message) =>
        said.Exists(one => one.Name == message && one.Parameters["comment"] is JsonArray comment && (string?)comment[1] != "0");

    /// Returns what is wrong with the table, or null.
    public static string? Try(Habits habits, Fault fault)
    {
        using var evening = new FaultyEvening(habits, fault);
        try
        {
            evening.Play();
        }
        catch (Complaint complaint)
        {
            evening.complaints.Add(complaint.Message);
        }
        // An error logged in many frames is reported once.
        return evening.complaints.Count > 0 ? string.Join("; ", evening.complaints.Distinct()) : null;
    }

    public void Dispose()
    {
        freeze.Dispose();
        // Log.Written outlives this evening, so without this the errors of later evenings would be
        // noted here too.
        Log.Written -= Note;
        evening.Dispose();
    }

    void Play()
    {
        Attempt(PlayTranscript);
        // A fault that never came up would otherwise count as harmless.
        if (!HasGoneWrong)
            throw new InvalidOperationException($"{Room} never came to {fault}");
        // Must precede Rest, or the next frame would throw in BeforeFrame again.
        isAfterwards = true;
        Rest();
        CheckBalance();
        var hands = evening.House.All.HandsOf(Evening.Player);
        Attempt(() =>
        {
            habits.PlayOneRound(evening);
            evening.Until(() => evening.House.All.HandsOf(Evening.Player) > hands, 2 * habits.LongestRound);
        });
        Rest();
        CheckBalance();
        Leave();
        CheckBalance();
    }

    void PlayTranscript()
    {
        evening.SitDownEarly(Room);
        habits.PlayForTranscript!(evening);
        if (IsSeated)
            Evening.Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.Seconds(1);
    }

    /// After a fault, the player may be unable to do this, or may be signed out meanwhile.
    void Attempt(Action play)
    {
        // The transcript is cut short by the exception from BeforeFrame, which ends here. An error
        // before the fault passes through, since then the test itself is broken, and so does a
        // Complaint, which is the verdict.
        try
        {
            play();
        }
        catch (Exception error) when (HasGoneWrong && error is not Complaint)
        {
        }
    }

    /// Brings the table to rest, if possible. The player must not be kept waiting for longer than a minute.
    void Rest()
    {
        if (fault!.Message.StartsWith(Fault.TopUp))
            evening.Seconds(LongestWaitForTopUp);
        // Both count seconds in a row: quiet those at rest, trapped those in which the table
        // neither rests nor offers a way out. Two quiet seconds followed by a busy one start again
        // at 0.
        var (quiet, trapped) = (0, 0);
        for (var seconds = 0; IsSeated && quiet < 3 && seconds < 2 * habits.LongestRound; seconds++)
        {
            Find.AllByType<Toggle>().ForEach(toggle => toggle.On = false);
            foreach (var name in habits.ResetButtons)
                Find.ByName(name)?.Get<Button>()?.Press();
            evening.Seconds(1);
            // The player may have left the table during that second, so the scene is asked again.
            quiet = IsSeated && Evening.Table is { IsAtRest: true, IsLeaving: false } ? quiet + 1 : 0;
            trapped = quiet > 0 || WayOut is { CanInteract: true } ? 0 : trapped + 1;
            Check(trapped < LongestHold, "holds the player");
        }
    }

    void Leave()
    {
        for (var seconds = 0; IsSeated; seconds++)
        {
            // Without a button to press, the seconds still add up to the complaint.
            Check(seconds < LongestHold, "can't be left");
            WayOut?.Press();
            evening.Seconds(1);
        }
    }

    void CheckBalance()
    {
        evening.Seconds(1);
        // No verdict where the client can't know better, while loading, or while the table is
        // still busy.
        if (fault!.MerelyLies || Evening.Scene == "Loading" || IsSeated && !Evening.Table.IsAtRest)
            return;
        var shown = IsSeated ? evening.Drawn.Balance : Drawn.Number(Find.ByType<LobbyScript>()!.realChips.Text);
        var where = IsSeated ? "" : " in the lobby";
        Check(Math.Abs(shown - evening.House.Balance) < 0.005, $"shows {shown}{where}, the house holds {evening.House.Balance}");
    }

    static void Check(bool holds, string complaint)
    {
        if (!holds)
            throw new Complaint(complaint);
    }

    void BeforeFrame()
    {
        // Starts the time limit anew; it runs out only if no further frame begins.
        freeze.Change(longestFrame, Timeout.InfiniteTimeSpan);
        if (Time.Now > topUpAt)
        {
            // Reset first, so that the top-up is sent once.
            topUpAt = double.PositiveInfinity;
            evening.House.TopUp(250);
        }
        // The rest of the transcript would expect an undisturbed round. A late message gets here
        // only once it has been delivered.
        if (hasHappened && !isAfterwards)
            throw new OperationCanceledException();
    }

    /// Receives each frame from the house on its way to the client.
    string Pass(string frame)
    {
        var message = JsonNode.Parse(frame)!.AsObject();
        if ((string)message["t"]! != "ext" || (string)message["cmd"]! == "CHTBT")
            return frame;
        var name = NameOf((string)message["cmd"]!);
        var parameters = message["p"]!.AsObject();
        // This is the object itself, which Spoil may alter below. FaultsOf reads the list after a
        // run without a fault, so it sees the messages as sent.
        said.Add((name, parameters));
        if (late is { } frameBefore)
        {
            (late, hasHappened) = (null, true);
            // One frame per line: the newer message comes first, then the one held back.
            return $"{frame}\n{frameBefore}";
        }
        if (name != fault?.Message || hasHappened)
            return frame;
        hasHappened = fault.Kind != Fault.Late;
        switch (fault.Kind)
        {
            case Fault.Twice:
                return $"{frame}\n{frame}";
            // Something must be returned, so a pong takes the message's place.
            case Fault.Never:
                return Net.FrameSerializer.Pong;
            case Fault.Late:
                late = frame;
                return Net.FrameSerializer.Pong;
            default:
                fault.Spoil(parameters);
                return message.ToJsonString();
        }
    }

    /// <summary>
    /// Numbers each command by itself, so the second "MR" is "MR 2". A top-up behind an answer
    /// takes the fault's own name and isn't counted, so that Pass recognizes it.
    /// </summary>
    string NameOf(string command)
    {
        if (command == Fault.TopUp && fault?.Message.StartsWith(BehindAnswer) == true)
            return fault.Message;
        var number = counts[command] = counts.GetValueOrDefault(command) + 1;
        // The top-up follows half a second after the first such answer.
        if (number == 1 && fault?.Message == BehindAnswer + command)
            topUpAt = Time.Now + 0.5;
        return $"{command} {number}";
    }

    void Note(LogLine line)
    {
        if (line.Level == LogLevel.Error)
            complaints.Add($"logs {line.Text.Split('\n')[0]}");
    }

    static JsonObject TopUpOf(double balance, double chips) =>
        new() { ["realchips"] = new JsonArray("d", balance), ["refreshAmount"] = new JsonArray("d", chips) };

    /// <summary>
    /// A type of its own lets Attempt tell a verdict from an ordinary failure.
    /// </summary>
    sealed class Complaint(string text) : Exception(text);
}
