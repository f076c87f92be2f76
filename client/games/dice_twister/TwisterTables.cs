/*
 * Lists both tables with builder and poster, under the names their logic has as loadLevelLabel.
 */
using Salon.Client.GameKit;

namespace Salon.Client.DiceTwister;

public static class TwisterTables
{
    public static TableEntry[] Tables =>
    [
        new("DiceTwister", TwisterScene.BuildPlain, TwisterPosters.Plain),
        new("DiceTwisterTimer", TwisterScene.BuildTimed, TwisterPosters.Timer),
    ];
}
