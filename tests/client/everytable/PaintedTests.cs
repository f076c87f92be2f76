using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.Crash;
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Tests.EveryTable;

/// What painters have drawn is what the table's results and bets mean.
public class PaintedTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Wheel_ball_and_dice_show_the_result_on_the_sign(string room)
    {
        var habits = AllHabits.Of(room);
        using var evening = Evening.At(room, 100_000);
        evening.Frame = TimeSpan.FromSeconds(1 / 30.0);
        Assert.True(habits.Results.Any() || evening.Drawn.Brought == "");
        foreach (var outcome in habits.Results)
        {
            var watch = new ResultWatch(evening);
            DrawnTests.PlayOneRound(evening, habits, outcome.Result);
            watch.AwaitEnd(2 * habits.LongestRound);

            Assert.Equal((outcome.Sign, outcome.Brought), (string.Join(" and ", watch.Results), string.Join(" and ", watch.Brought)));
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Each_spot_bears_what_a_bet_there_covers(string room)
    {
        using var evening = Evening.At(room);
        var (habits, drawn) = (AllHabits.Of(room), evening.Drawn);
        var spots = habits.Spots().ToList();

        Assert.True(spots.Count > 0 || !habits.HasChips);
        Assert.Equal(spots.Select(spot => spot.Words), spots.Select(spot => drawn.At(spot.Spot)));
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Each_card_bears_its_rank_and_suit(string room)
    {
        using var evening = Evening.At(room);
        var cardOf = AllHabits.Of(room).Card;
        if (cardOf("HQ") is null)
            return;
        foreach (var card in PlayingCard.Deck)
        {
            var face = cardOf($"{card}");
            Assert.Equal(($"{card}", $"{card}"), (Drawn.Read(face), Drawn.Read(CardSprites.InHistory(card).Sign)));
            // The corners have one suit each.
            if (card.Rank <= 10)
                Assert.Equal(card.Rank + 2, Motifs.In(face!.Texture.Pixels).Count(motif => motif.Name == $"{card.Suit}"));
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Its_poster_is_its_own(string room)
    {
        using var evening = Evening.InLobby();
        if (RoomCatalogue.Rooms.FirstOrDefault(entry => entry.stringID == room) is { } entry)
            Assert.EndsWith($"{PosterOf(room)} {PosterOf(room)}", Drawn.Read(Resources.Load<Sprite>(entry.imgPath)));
    }

    /// The shortest name on a poster that has all words of the room's title.
    public static string PosterOf(string room)
    {
        var words = ModernTheme.GameName(room).ToUpperInvariant().Split(' ');
        return AllTables.Entries.Select(table => table.Poster?.Name ?? "").Append(TamberPoster.Poster.Name)
            .Where(name => !words.Except(name.Split(' ')).Any()).MinBy(name => name.Length)!;
    }
}
