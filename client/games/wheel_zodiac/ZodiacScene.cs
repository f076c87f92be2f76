using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Rules.WheelZodiac;

namespace Salon.Client.WheelZodiac;

static class ZodiacScene
{
    static readonly SkyLook look = new();

    public static void BuildPlain()
    {
        var scene = Lay<RWLogic>(freeSeconds: 3, WheelRulesText.Spinning);
        scene.Frame.AddSpinning(scene.Table);
    }

    public static void BuildTimed()
    {
        var scene = Lay<RWTimerLogic>(freeSeconds: 2, WheelRulesText.Clock);
        scene.Table.ring = scene.Frame.AddCountdown();
        scene.Table.timerController = TimerControllerModule.AddTo(scene.Frame.Stage);
        scene.Table.raycastBlocker = scene.AddBlocker("raycastBlocker", scene.Table.ShowNextRoundAlert);
    }

    static WheelScene<TTable> Lay<TTable>(float freeSeconds, string howItRuns) where TTable : RWGameManager, new()
    {
        var scene = new WheelScene<TTable>(look);
        var (frame, table) = (scene.Frame, scene.Table);
        scene.AddWheel<RWSpin, RWCursorDetection, RWResults>(freeSeconds);
        scene.AddSeal();
        EmblemSheen.Add(scene.OnBoard, table);
        scene.AddSpots<RWBetRegion>();
        scene.AddStrip<RWHistoryResult>(12);
        scene.AddSignPictures();
        scene.AddAppLink<RWAndroidAppLink>();
        scene.AddWinScreens<RWWinScreen>();
        var pays = WheelRulesText.Line("Sign", "1 of 12 signs", table.Board.Spots[0], ZodiacRules.Pays.Fields);
        scene.AddWindows("SIGN", Rules(howItRuns), [pays, .. WheelRulesText.BonusLines]);
        frame.AddBetButtons(table);
        table.AddDoubleEffects<RWBlinkEffect>();
        frame.AddKeys(table);
        frame.AddLeaveKey(table.LevelSelect);
        return scene;
    }

    static string Rules(string howItRuns) => WheelRulesText.Of(
        ZodiacRules.Board,
        "a sign. ALL EVEN lays one on each sign of the upper row, ALL ODD of the lower",
        $"{howItRuns} {WheelRulesText.Repeating("Rebet")}",
        WheelRulesText.Bonus,
        WheelRulesText.Keys("1 to 6 and Q to Y lay a chip"));
}
