/*
 * Lists pictures of the ZuzuZeriz table, each starting its own Evening there and playing to one
 * moment. The shots with opponents go through SitWithThree, which adds three neighbours.
 */
using Salon.Tests;
using Salon.Tests.CardsThree;

namespace Salon.Tables.Pictures;

/// The three-card table needs other players, so it has no habits.
static class ThreeCardShots
{
    public static readonly Shot[] All =
    [
        Of("list", evening => { evening.Click("BtnTop"); evening.Seconds(0.6); }),
        Of("alone", evening => Neighbour.SitBeside(evening)),
        Of("dealing", evening => SitWithThree(evening, 8.2)),
        Of("deciding", evening =>
        {
            // The neighbours are returned so that they can still act after the wait, here by each
            // saying "CL".
            foreach (var neighbour in SitWithThree(evening, 12))
                neighbour.Say("CL");
            evening.Seconds(1);
        }),
        Of("rules", evening => { evening.Click("Rules"); evening.Seconds(0.6); }),
    ];

    static Shot Of(string moment, Action<Evening> play) => new("ZuzuZeriz", new(moment, play), () => Evening.At("ZuzuZeriz", Shot.Balance));

    /// <summary>
    /// The seconds count from when all three have been added.
    /// </summary>
    static List<Neighbour> SitWithThree(Evening evening, double seconds)
    {
        Neighbour.SitBeside(evening);
        List<Neighbour> others = [new(evening, "bob"), new(evening, "maria.schneider"), new(evening, "ravi")];
        evening.Seconds(seconds);
        return others;
    }
}
