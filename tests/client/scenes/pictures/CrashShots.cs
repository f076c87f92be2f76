/*
 * Lists the crash game's pictures; each starts an evening in the lobby and opens the game, and
 * most let Fly run it to the wanted second.
 */
using Salon.Engine;

namespace Salon.Tables.Pictures;

/// The crash game, which has no room.
static class CrashShots
{
    public static readonly Shot[] All =
    [
        Of("arrival", evening => evening.Seconds(0.5)),
        Of("flight", evening => Fly(evening, 9.8)),
        Of("cashed-out", evening =>
        {
            Fly(evening, 7);
            evening.Press(Key.Space);
            evening.Seconds(0.8);
        }),
        Of("crashed", evening => Fly(evening, 12.6)),
    ];

    static Shot Of(string name, Action<Evening> play) => new("Tamber", new(name, play), () =>
    {
        var evening = Evening.InLobby(Shot.Balance);
        evening.OpenTamber(paints: true, 134, 271, 99, 1186, 189, 500);
        return evening;
    });

    static void Fly(Evening evening, double seconds)
    {
        // Five rounds go by in coarse 0.2-second frames, which takes fewer steps. The frame then
        // drops to 0.05, so the last flight stops closer to the requested second.
        evening.Frame = TimeSpan.FromSeconds(0.2);
        for (var round = 0; round < 5; round++)
        {
            evening.Press(Key.Enter);
            evening.Seconds(22);
        }
        evening.Frame = TimeSpan.FromSeconds(0.05);
        evening.ClickPage(248, 666);
        evening.Press(Key.Enter);
        evening.Seconds(seconds);
    }
}
