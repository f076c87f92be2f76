/*
 * Assembles the zodiac wheel's scene for whichever table logic is given. WheelScene makes the
 * frame and the table, and Build then adds the wheel, spots, windows and buttons to these two. The
 * same steps serve the plain and the timed table; what differs comes from the table and from
 * freeSeconds.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Rules.WheelZodiac;

namespace Salon.Client.WheelZodiac;

static class ZodiacScene
{
    static readonly SkyLook look = new();

    public static void Build<TTable>(float freeSeconds) where TTable : RWGameManager, new()
    {
        var scene = new WheelScene<TTable>(look);
        var (frame, table) = (scene.Frame, scene.Table);
        scene.AddWheel<RWSpin, RWCursorDetection, RWResults>(freeSeconds);
        scene.AddSeal();
        EmblemSheen.Add(scene.OnBoard, table);
        scene.AddSpots<RWBetRegion>();
        scene.AddStrip(12);
        scene.AddSignPictures();
        scene.AddAppLink<RWAndroidAppLink>();
        scene.AddWinScreens<RWWinScreen>("SIGN");
        // One line covers all twelve signs, so the first spot stands in for the rest.
        var pays = WheelRulesText.Line("Sign", "1 of 12 signs", table.Board.Spots[0], ZodiacRules.Pays.Fields);
        scene.AddWindows("SIGN", Rules(table), [pays, .. WheelRulesText.BonusLines]);
        frame.AddBetButtons(table);
        frame.Keys.List(["1 – 6", "Q W E R T Y"], "Signs");
        table.AddDoubleEffects<RWBlinkEffect>();
        frame.AddCornerButtons(table);
        frame.AddLeaveButton(table.LevelSelect);
        scene.AddSpinOrClock();
        scene.AddWaitingBlocker();
    }

    /// <summary>
    /// The text takes the table because the part about rounds depends on it, while the board and
    /// the bonus text are the same for both.
    /// </summary>
    static string Rules(WheelTable table) => WheelRulesText.Of(
        ZodiacRules.Board,
        "a sign. ALL EVEN places a chip on each sign in the upper row, ALL ODD on each in the lower",
        WheelRulesText.Rounds(table),
        WheelRulesText.Bonus);
}
