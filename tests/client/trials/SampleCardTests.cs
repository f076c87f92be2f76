/*
 * Plays two card pages through a simulated page host, by clicking named buttons, letting game time
 * pass and reading nodes, labels and the log. The tests of the three-handed game share Deal, which
 * stacks the deck before it clicks, so that the winner of a round is known beforehand. Game looks
 * the running CardGame up afresh, so it can be used only while a PageHost is open. The last test
 * needs no page of its own and cuts a texture from a tiny sheet.
 */
using Salon.Client.Tests.GameKit;
using Salon.Client.Trials;
using Salon.Engine;

namespace Salon.Client.Tests.Trials;

public class SampleCardTests
{
    static CardGame Game => Find.ByType<CardGame>()!;

    /// <summary>
    /// Weights belong to the first, second and third hand, as Heart, Spades and Club. They are
    /// appended in reverse, so the first hand's card ends up last in liveCards. Without weights the
    /// deck stays as it is.
    /// </summary>
    static void Deal(PageHost host, params int[] weights)
    {
        var deck = Game.Deck;
        foreach (var (weight, suit) in weights.Zip((string[])["Heart", "Spades", "Club"]).Reverse())
            deck.liveCards.Add(deck.deckItems.First(item => item.Card.Weight == weight && item.Card.Suit == suit).Card);
        host.Click("Button_Deal");
        // The second click comes before the deal has had its 1.3 seconds. The pair must count as
        // one round, as the expected "ROUND: 1" shows.
        host.Click("Button_Deal");
        host.Seconds(1.3);
    }

    /// <summary>
    /// Weight 1 is low: 13, 1, 12 goes to the first hand. In 5, 5, 2 the tie of the first two gives
    /// the round to the third hand, although its 2 is the lowest card.
    /// </summary>
    [Theory]
    [InlineData(13, 1, 12, CardGame.GameState.RoundEnd_Player)]
    [InlineData(1, 9, 8, CardGame.GameState.RoundEnd_Player1)]
    [InlineData(5, 5, 2, CardGame.GameState.RoundEnd_Player2)]
    [InlineData(3, 9, 9, CardGame.GameState.RoundEnd_Player2)]
    public void The_highest_card_wins_the_round_and_the_third_hand_wins_ties(int first, int second, int third, CardGame.GameState end)
    {
        using var host = new PageHost(new CardGamePage());
        Deal(host, first, second, third);
        Game.OnButton("ClickedButtonReset");
        Assert.Equal((end, "ROUND: 1"), (Game.gameState, TestHost.Text("Round_Counter")));
        Assert.Equal(TestHost.Shown("DealPosition_Player").Position, Game.PlayerHand!.Node.Position);
    }

    /// <summary>
    /// Digits name the winning hand of five rounds. In "00112" two hands have two wins and the
    /// third has one, yet the tie goes to the third.
    /// </summary>
    [Theory]
    [InlineData("00012", "Text_player")]
    [InlineData("11102", "Text_player1")]
    [InlineData("00112", "Text_player2")]
    public void A_game_ends_with_the_banner_of_the_hand_that_won(string winners, string banner)
    {
        using var host = new PageHost(new CardGamePage());
        string[] Banners() =>
            [.. Game.Node.Children.Where(child => child.Active && child.Name.StartsWith("Text_")).Select(child => child.Name)];
        foreach (var winner in winners)
        {
            Assert.Empty(Banners());
            Deal(host, [.. "012".Select(hand => hand == winner ? 10 : 2)]);
        }
        // No banner may show before any of the five rounds; this further deal brings it up and
        // leaves the counter at 5.
        Deal(host);
        Assert.Equal([banner], Banners());
        Assert.Equal("ROUND: 5", TestHost.Text("Round_Counter"));

        host.Click("Button_Reset");
        Assert.Empty(Banners());
        Assert.False(TestHost.Sees("Mesh"));
        // Distinct keeps a duplicate from standing in for a missing card.
        Assert.Equal(("BANK: 0", 52), (TestHost.Text("Score_Player2"), Game.Deck.liveCards.Distinct().Count()));
    }

    [Fact]
    public void With_an_empty_deck_hands_keep_their_cards_and_a_missing_card_is_reported()
    {
        using var host = new PageHost(new CardGamePage());
        Deal(host, 2, 9, 3);
        Game.Deck.Reset();
        // One card of 52 is left, and its node is destroyed next, so the deal finds a card without
        // a picture.
        Game.Deck.liveCards.RemoveRange(0, 51);
        TestHost.Shown("PlayingCards_KClub").Destroy();
        Deal(host);
        Assert.True(PageHost.Logged("DealComputer() - Object Not Found: PlayingCards_KClub"));
        // The second hand's 9 from the first deal wins again.
        Assert.Equal("EAST: 2", TestHost.Text("Score_Player1"));
        Assert.False(TestHost.Sees("PlayingCard_Revers"));
    }

    [Fact]
    public void Both_rows_are_filled_even_if_a_round_is_requested_during_a_deal()
    {
        using var host = new PageHost(new CardPiecesPage());
        host.Seconds(0.7);
        host.Click("Round 2");
        host.Seconds(7);
        host.Click("Round 2");
        Assert.True(PageHost.Logged("Round two is over"));
        // Six cards in a row rule out lost or doubled ones. The rounded positions fit an even step
        // of about 22.4: 44.8 becomes 45 and 67.2 becomes 67.
        foreach (var row in (string[])["Upper", "Lower"])
            Assert.Equal([0, 22, 45, 67, 90, 112], TestHost.Shown(row).Children.Select(card => MathF.Round(card.LocalPosition.X)));
    }

    [Fact]
    public void A_card_can_be_turned_and_another_one_drawn()
    {
        using var host = new PageHost(new CardPiecesPage());
        var card = TestHost.Shown("Flipped").Get<Picture>()!;
        var back = card.Sprite;
        host.Click("Deck");
        host.Click("Flipped");
        host.Seconds(0.15);
        // Shortly after the click the back must still show; the picture changes later in the turn.
        Assert.Same(back, card.Sprite);
        host.Seconds(5);
        Assert.NotSame(back, card.Sprite);
        Assert.Equal(1, card.Node.LocalScale.X);
        // Either card may be drawn, but not both.
        Assert.True(TestHost.Sees("SA") ^ TestHost.Sees("HQ"));
        Assert.Equal(TestHost.Shown("PlayerArea").Position.X, TestHost.Shown("Drawn").Position.X, 0.001);
    }

    [Fact]
    public void A_texture_is_cut_from_its_sprite()
    {
        var sheet = new Texture(2, 2, [.. Enumerable.Range(0, 16).Select(value => (byte)value)]);
        using var host = new PageHost(canvas => canvas.Add<Client.Trials.Cards>().cardSprites = [new(sheet, new(1, 0, 1, 1), name: "A")]);
        // A pixel has four bytes and y counts from the bottom, so x 1, y 0 is the last pixel in
        // memory: (1 * 2 + 1) * 4 = byte 12.
        Assert.Equal([12, 13, 14, 15], Find.ByType<Client.Trials.Cards>()!.GetTextureOfName("A")!.Pixels);
    }
}
