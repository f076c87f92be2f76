/*
 * Lists the plain and timed sic bo tables, with their builders and posters.
 */
using Salon.Client.GameKit;

namespace Salon.Client.DiceSicBo;

public static class SicBoTables
{
    public static TableEntry[] Tables =>
    [
        new("SicBo", SicBoScene.BuildPlain, SicBoPosters.Plain),
        new("SicBoTimer", SicBoScene.BuildTimed, SicBoPosters.Timer),
    ];
}
