/*
 * Drives the three-reel slot through its own buttons and lists what its rounds show and pay. All
 * hands out one entry, whose actions set the stake with Stake and then click Spin. Where the cards
 * matter, the result is queued with the house before that click. The pays in the promises are
 * worked out by SlotHands, so only the hand names and sample cards are written here.
 */
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.Slot;

namespace Salon.Tests.Slot;

public static class SlotHabits
{
    /// <summary>
    /// SlotHands.Of must recognise each of these hands, as a null would throw while the class
    /// initialises and make All unusable too.
    /// </summary>
    static readonly Promise[] promises =
    [
        Of("Trio", "HK HK HK"), Of("Trio", "HA SA DA"), Of("Trio", "H9 H9 H9"), Of("Royal flush", "HA HK HQ"), Of("Trio", "HK SK DK"),
        Of("Straight flush", "H9 H8 H7"), Of("Trio", "H9 S9 D9"), Of("Straight", "H9 S8 H7"), Of("Color", "H9 H2 H7"),
        Of("Pair", "H9 S9 H7"),
    ];

    public static Habits[] All =>
    [
        new("ThreeReelSlots", evening => StakeAndSpin(evening, "2"))
        {
            LongestRound = 40,
            ResetButtons = ["Close", "Clear"],
            PlayForTranscript = evening =>
            {
                // The stake is set once because Spin leaves it alone. The refusal is armed after
                // the second spin, so it meets the third.
                Stake(evening, "20");
                Spin(evening, "HA HK HQ", seconds: 6);
                Spin(evening, "S2 DJ H9");
                evening.House.RefuseNextBet();
                Spin(evening, "S2 DJ H9");
            },
            HasChips = false,
            Promises = promises,
            Outcomes =
            [
                new("HA HK HQ", "") { History = "HA HK HQ" },
                new("S2 DJ H9", "") { History = "S2 DJ H9" },
            ],
            Moments =
            [
                new("betting", evening => { Stake(evening, "20"); evening.Seconds(1); }),
                new("spin", evening => Play(evening, 1.45, "HA HK HQ")),
                new("result", evening => Play(evening, 5, "HA HK HQ")),
                new("pair", evening => Play(evening, 5, "S9 DJ H9")),
                new("lost", evening => Play(evening, 2.9, "S2 DJ H9")),
                new("top-up", evening => { Play(evening, 5, "S2 DJ H9"); evening.House.TopUp(250); evening.Seconds(1); }),
                new("history", evening =>
                {
                    // Play presses Plus before each spin, so these four rounds raise the stake by
                    // 20 four times.
                    Play(evening, 4.5, "HA HK HQ", "S2 DJ H9", "C7 CT C7", "D5 S4 H6");
                    evening.Click("History");
                    evening.Seconds(0.6);
                }),
                new("alert", evening => { Stake(evening, "20000"); evening.Seconds(0.5); }),
            ],
        },
    ];

    static Promise Of(string hand, string cards) => new(hand, SlotHands.Of([.. PlayingCard.ParseAll(cards)])!.Pays);

    /// Changes the stake by one step of that size.
    public static void Stake(Evening evening, string step)
    {
        evening.Click("Step");
        // The old step is selected and erased first, otherwise the typed digits would join those
        // already there.
        evening.Press(Key.A, Key.Control);
        evening.Press(Key.Backspace);
        evening.Type(step);
        evening.Click("Plus");
    }

    public static void Spin(Evening evening, string result, double seconds = 4.2)
    {
        evening.House.NextResult(result);
        evening.Click("Spin");
        evening.Seconds(seconds);
    }

    static void StakeAndSpin(Evening evening, string stake)
    {
        Stake(evening, stake);
        evening.Click("Spin");
    }

    /// <summary>
    /// The wait follows each spin, so with one result it sets the instant of the picture: 1.45
    /// seconds for "spin", 5 for "result".
    /// </summary>
    static void Play(Evening evening, double seconds, params string[] results)
    {
        foreach (var result in results)
        {
            evening.House.NextResult(result);
            StakeAndSpin(evening, "20");
            evening.Seconds(seconds);
        }
    }
}
