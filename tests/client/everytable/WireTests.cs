using System.Runtime.CompilerServices;

namespace Salon.Client.Tests.EveryTable;

/// An operator's server and our own house must receive the same messages, so the transcripts pin them word for word.
public class WireTests
{
    static bool IsWriting => Environment.GetEnvironmentVariable("SALON_WRITE_WIRE") is "1";

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Table_and_house_exchange_exactly_the_messages_in_the_transcript(string room) =>
        Compare(room, marks => Play(room, marks, isBare: false));

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void No_table_needs_the_keys_that_only_our_house_sends(string room)
    {
        if (IsWriting)
            return;
        var marks = new WireMarks(File.ReadAllText(FileOf(room)));
        if (marks.AreThereOwn)
            Play(room, marks, isBare: true);
    }

    /// play: returns the transcript of what was sent.
    internal static void Compare(string room, Func<WireMarks, string> play)
    {
        var file = FileOf(room);
        if (IsWriting)
            File.WriteAllText(file, play(new(File.Exists(file) ? File.ReadAllText(file) : "")));
        else
            Assert.Equal(File.ReadAllText(file), play(new(File.ReadAllText(file))));
    }

    /// Plays the round until it is settled. isBare: the house leaves out the keys that only it sends.
    static string Play(string room, WireMarks marks, bool isBare)
    {
        var habits = AllHabits.Of(room);
        using var evening = Evening.InLobby();
        var transcript = new WireTranscript(evening, habits, marks, isBare);
        evening.SitDownEarly(room);
        habits.PlayForTranscript!(evening);
        Assert.NotEqual(0, evening.House.All.HandsOf(Evening.Player));
        if (Evening.Scene == room)
        {
            Assert.Equal(evening.House.Balance, Evening.Table.ShownBalance);
            Evening.Table.LevelSelect();
        }
        evening.UntilScene("MainMenu");
        return transcript.Text;
    }

    static string FileOf(string room, [CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "wire", $"{room}.txt");
}
