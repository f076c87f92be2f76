using Salon.Client.Tests.EveryTable;
using Salon.Tests.Cards;
using Salon.Tests.CardsThree;

namespace Salon.Client.Tests.Games.CardsThree;

public class ThreeCardWireTests
{
    const string Room = "ZuzuZeriz";

    [Fact]
    public void Table_and_house_say_what_the_transcript_says() => WireTests.Compare(Room, Play);

    /// Plays two hands. The player ends the first with a show; in the second he asks for a side show, and packs.
    static string Play(WireMarks marks)
    {
        using var evening = Evening.InLobby();
        var bob = new Neighbour(evening, "bob");
        var transcript = new WireTranscript(evening, new(Room, _ => { }), marks, isBare: false);
        evening.SitDown(Room);
        var table = Neighbour.SitBeside(evening);
        AwaitTurn("bob");
        bob.Say("CL");
        evening.Play("Call");
        AwaitTurn("bob");
        bob.Say("CL");
        evening.Play("Show");

        var eve = new Neighbour(evening, "eve");
        AwaitTurn("eve");
        eve.Say("CL");
        AwaitTurn("bob");
        bob.Say("CL");
        evening.Play("SideShow");
        // Eve lets her turn time out.
        AwaitTurn("bob");
        bob.Say("BL");
        evening.Play("Pack");
        evening.Seconds(0.5);
        table.LevelSelect();
        evening.UntilScene("MainMenu");
        return transcript.Text;

        void AwaitTurn(string name) => evening.Until(() => table.currentTurnUser == name, 30, $"the turn of {name}");
    }
}
