/*
 * Plays blackjack while the house's frames are altered on their way to the client, to see which
 * departures it tolerates and which send the player to the sign-in. `Distort` installs a text
 * replacement for one command, the test then plays as usual, and `AwaitSignIn` checks the alert
 * and the scene that end a hopeless hand. Evenings opened without a balance start with 10,000, so
 * 9900 means that just the first stake of 100 was taken.
 */
using Salon.Engine;
using Salon.Tests.Cards;
using Salon.Tests.CardsBlackjack;
using static Salon.Tests.CardsBlackjack.BlackjackHabits;

namespace Salon.Client.Tests.Games.CardsBlackjack;

/// Servers whose messages differ from our house's, or make no sense.
public class OtherServersTests
{
    const string NetworkAlert = "Please Wait Network is not Responding";

    [Fact]
    public void A_refused_move_is_offered_again_and_the_third_refusal_in_a_row_leads_to_the_sign_in()
    {
        using var evening = Evening.At("Blackjack");
        evening.Place(3, 100);
        // Four refused deals come first, to show that they don't count towards the three refused
        // moves.
        for (var refusals = 0; refusals < 4; refusals++)
        {
            evening.House.RefuseNextBet();
            evening.Play("Deal");
        }
        evening.Seconds(2);
        evening.Deal("DT ST C9 H6 CK");
        // Changes just the status in the answer, so the house itself has accepted the move while
        // the client is told otherwise.
        Distort(evening, "STAND_RES", """["i",100]""", """["i",101]""");
        for (var refusals = 1; refusals < 3; refusals++)
        {
            evening.Play("Stand");
            evening.Seconds(0.3);
            Assert.Equal("The move was not accepted", Table.Alerts.Message);
            evening.Seconds(2);
        }
        evening.Play("Stand");
        AwaitSignIn(evening, within: 1);
    }

    [Fact]
    public void Refusals_do_not_add_up_from_hand_to_hand()
    {
        using var evening = Evening.At("Blackjack");
        Distort(evening, "HIT_RES", """["i",100]""", """["i",101]""");
        evening.Place(3, 100);
        for (var hand = 1; hand <= 2; hand++)
        {
            evening.Deal("DT S2 C9 H3 C2 D2");
            evening.Play("Hit", "Hit", "Stand", "Rebet");
        }
        // Two refused hits in each hand make four, more than the three that end a game, yet play
        // goes on. Both hands lose and the last rebet is on the table: 10,000 - 3 × 100.
        Assert.Equal(9700, Table.ShownBalance);
    }

    [Theory]
    [InlineData("[6]", 10_000)]
    [InlineData("[4,5]", 199)]
    public void A_hand_without_a_possible_move_leads_to_the_sign_in(string actions, double balance)
    {
        using var evening = Evening.At("Blackjack", balance);
        // Replaces the moves on offer. In the second case the balance counts as well: 199 leaves
        // 99 after the stake, too little to stake 100 again.
        Distort(evening, "DEAL_RES", """["ia",[2,3,4]]""", $"""["ia",{actions}]""");
        evening.Place(3, 100);
        evening.Deal("DT ST C9 H6 CK");
        AwaitSignIn(evening, within: 12);
    }

    [Theory]
    [InlineData("INSURANCE_RES", "insuranceAmount", "Yes", "101")]
    [InlineData("INSURANCE_RES", "insuranceAmount", "Yes", "1e300")]
    [InlineData("SPLIT_RES", "betamount", "No Split", "1e8")]
    [InlineData("SPLIT_RES", "betamount", "No Split", "-100")]
    public void A_stake_that_the_player_did_not_agree_to_is_rejected(string command, string key, string moves, string amount)
    {
        using var evening = Evening.At("Blackjack");
        // Slips the false amount in under the key and leaves the true one under `was`. Insurance
        // on 100 should cost 50 and a split 100, so each of these amounts must be rejected before
        // it touches the balance.
        Distort(evening, command, $"\"{key}\":[\"d\",", $"\"{key}\":[\"d\",{amount}],\"was\":[\"d\",");
        evening.Place(3, 100);
        evening.Deal("DA S8 C9 H8");
        evening.Play(moves.Split(' '));
        evening.Until(() => Table.Alerts.Message == NetworkAlert, 1);
        Assert.Equal(9900, Table.ShownBalance);
    }

    [Fact]
    public void The_house_may_list_a_spot_without_a_bet_and_write_a_ten_as_10()
    {
        const string unused =
            """{"deckposition":["i",9],"cardslist":["sa",[]],"nextactions":["ia",[]],"cardssum":["s",""],"result":["i",5]}""";
        using var evening = Evening.At("Blackjack");
        // Puts the empty spot ahead of the real one, so a client that took the first entry for the
        // player's hand would fail.
        Distort(evening, "DEAL_RES", "\"decksdata\":[\"a\",[", $"\"decksdata\":[\"a\",[{unused},");
        evening.Place(3, 100);
        evening.Deal("D9 ST CT H7");
        evening.Await("Stand");
        // Takes the place of the first distortion, which has done its work by now. The history
        // must still write the card as CT.
        Distort(evening, "FINAL", "\"CT\"", "\"C10\"");
        evening.Play("Stand");
        evening.AwaitResult();
        Assert.Equal(["ST, H7", "D9, CT"], Table.historyPanel.rows.Rows[0][2..4].Select(cell => cell.Text));
        Assert.Equal(9900, Table.ShownBalance);
    }

    /// <summary>
    /// There is one relay per house, so a second call replaces the first. The change applies to
    /// every matching frame from then on, and a frame without the words passes unaltered.
    /// </summary>
    static void Distort(Evening evening, string command, string words, string others) =>
        evening.House.Relay = frame => frame.Contains($"\"{command}\"") ? frame.Replace(words, others) : frame;

    static void AwaitSignIn(Evening evening, double within)
    {
        evening.Until(() => Table.Alerts.Message == NetworkAlert, within, "the alert");
        evening.UntilScene("Loading", within: 2);
    }
}
