/*
 * Records two rounds frame by frame and compares the recordings, so that a picture or text that
 * hints at a hidden card shows up as an early difference.
 */
using Salon.Engine;
using Salon.Tests.Cards;

namespace Salon.Client.Tests.Games.Cards;

/// Plays two rounds that differ in a single card, named last. Until that card is seen, they must look the same.
public class UnseenCardTests
{
    [Theory]
    [InlineData("Blackjack", "D9 SA CT", "HK", "H5", "")]
    [InlineData("Blackjack", "D9 S9 CT H7", "CK", "C2", "Hit")]
    [InlineData("Blackjack", "DT S8 C7 H8 C6", "DK", "D3", "Split")]
    [InlineData("Blackjack", "D6 ST C9 H9", "CK", "C6", "Stand")]
    [InlineData("CasinoWar", "HT", "SK", "ST", "")]
    [InlineData("CasinoWar", "HT ST D5", "DK", "D2", "War")]
    public void Nothing_gives_a_card_away_before_it_is_seen(string room, string cards, string card, string another, string move)
    {
        // Pairs the frames by number and keeps what only the first round shows. The first frame
        // with a difference must differ by the card's own face and nothing else; if none differs,
        // First throws and the test fails.
        var first = Watch(room, $"{cards} {card}", move)
            .Zip(Watch(room, $"{cards} {another}", move), (one, other) => one.Except(other))
            .First(difference => difference.Any());
        Assert.Equal([card], first);
    }

    /// Returns the words and pictures of each frame.
    static List<HashSet<string>> Watch(string room, string cards, string move)
    {
        using var evening = Evening.At(room);
        evening.Click("100-Chip");
        if (TestHost.Sees("PlaySpot"))
            evening.Click("PlaySpot");
        evening.Deal(cards);
        evening.Play(move == "" ? [] : [move]);
        List<HashSet<string>> frames = [];
        for (var frame = 0; frame < 300; frame++)
        {
            evening.Step();
            // A set of names, so neither the position nor the number of equal things is compared.
            frames.Add([.. TestHost.DrawnGraphics().Select(thing => thing.Text + (thing.Graphic as Picture)?.Sprite?.Name)]);
        }
        return frames;
    }
}
