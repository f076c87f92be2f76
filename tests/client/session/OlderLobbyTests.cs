/*
 * Tests the Lobby component, a class apart from the LobbyScript of the usual lobby. Open registers
 * a small scene with the nodes and labels the component uses and switches a signed-in Evening to
 * it. The tests then call its handlers directly and read labels, animator states or the session.
 */
using Salon.Engine;

namespace Salon.Client.Tests.Session;

public class OlderLobbyTests
{
    /// Opens it instead of the usual lobby, for a player who has signed in.
    static Lobby Open(Evening evening)
    {
        Scenes.Register("OlderLobby", () =>
        {
            // Each button has its own animator, whose PointerEnter flag switches between Up and
            // Down: entering leads to Up, leaving to Down.
            foreach (var name in (string[])["BtnTop", "BtnTop1"])
                new Node(name).Add<Animator>().State("Up", 1, _ => { }).State("Down", 1, _ => { }).Flag("PointerEnter", "Up", "Down");
            var lobby = new Node("Lobby").Add<Lobby>();
            lobby.playerName = Node.WithRect("Name").Add<Label>();
            lobby.realChips = Node.WithRect("Chips").Add<Label>();
        });
        evening.Open("OlderLobby");
        // Gives the scene time to open before the component is looked up.
        evening.Frames(2);
        return Find.ByType<Lobby>()!;
    }

    static string StateOf(string button) => Find.ByName(button)!.Get<Animator>()!.StateName;

    [Fact]
    public void It_shows_name_and_balance_and_follows_a_top_up()
    {
        using var evening = Evening.InLobby(balance: 100);
        var lobby = Open(evening);
        Assert.Equal((Evening.Player, "100"), (lobby.playerName.Text, lobby.realChips.Text));

        evening.House.TopUp(25);
        evening.Seconds(0.2);
        Assert.Equal("125", lobby.realChips.Text);
    }

    /// <summary>
    /// A button that was never entered has an empty state name, which shows that the first pair of
    /// events left BtnTop1 alone.
    /// </summary>
    [Fact]
    public void Each_button_reacts_only_to_its_own_pointer_events()
    {
        using var evening = Evening.InLobby();
        var lobby = Open(evening);
        lobby.EnterIcon();
        Assert.Equal(("Up", ""), (StateOf("BtnTop"), StateOf("BtnTop1")));
        lobby.ExitIcon();
        lobby.EnterIcon1();
        Assert.Equal(("Down", "Up"), (StateOf("BtnTop"), StateOf("BtnTop1")));
        lobby.ExitIcon1();
        Assert.Equal("Down", StateOf("BtnTop1"));
    }

    [Fact]
    public void Its_exit_button_closes_the_connection_and_ends_the_program()
    {
        using var evening = Evening.InLobby();
        // Taken before Exit, because the session's node is no longer alive afterwards.
        var session = evening.Session;
        Open(evening).Exit();
        Assert.Equal((false, false, true), (session.netServer.IsConnected, session.Node.Alive, Game.QuitAsked));
    }
}
