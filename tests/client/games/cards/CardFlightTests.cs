/*
 * Deals one card across the stage and checks its path, the moment it turns over and that a sound
 * is heard. The game clock and the mixer are advanced together, so the loudness belongs to the
 * same stretch of time as the movement.
 */
using Salon.Client.Art.Sounds;
using Salon.Client.Cards;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Rules.Cards;

namespace Salon.Client.Tests.Games.Cards;

public class CardFlightTests
{
    [Fact]
    public void A_dealt_card_flies_and_turns_over_on_the_way_with_a_sound()
    {
        using var evening = Evening.At("CasinoWar", stay: 6);
        // Silence is needed first, or a leftover sound could pass for that of the deal.
        Assert.Equal(0, Loudest(evening, 0.2), 0.001);
        SilentSounds.Replace("Table/deal", SoundMakers.Find("Table/deal")!.ToClip);
        Resources.Load<AudioClip>("Table/deal")!.Prepare();
        var card = CardFlight.Add(Find.ByName("Stage")!, CardPack.PaintedAt(96), new(100, 300));
        var paper = card.Node.Child("Paper")!.Get<Picture>()!;
        card.DealTo(new(900, 300), PlayingCard.Parse("HT"), 0.5);
        var atFirst = Loudest(evening, 0.1);
        Assert.InRange(card.Node.Place.X, 150, 850);
        Assert.Equal("back", paper.Sprite!.Name);
        Assert.InRange(Math.Max(atFirst, Loudest(evening, 0.5)), 0.01, 1);
        Assert.Equal((900f, "HT"), (card.Node.Place.X, paper.Sprite!.Name));
    }

    static double Loudest(Evening evening, double seconds)
    {
        const double Slice = 0.05;
        var samples = new float[2 * (int)(Mixer.Rate * Slice)];
        double peak = 0;
        // Each pass moves the game on by 0.05 seconds and draws the same length of sound, two
        // samples per step of the mixer's rate.
        for (var i = 0; i < Math.Round(seconds / Slice); i++)
        {
            evening.Seconds(Slice);
            Speakers.Fill(samples);
            peak = Math.Max(peak, samples.Max(Math.Abs));
        }
        return peak;
    }
}
