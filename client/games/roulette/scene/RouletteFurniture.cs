using Salon.Client.GameKit;

namespace Salon.Client.Roulette;

/// What the two ways of playing add to a roulette's scene.
public static class RouletteFurniture
{
    /// A Spin button, autoplay, and a key for each window.
    public static void AddSpinning<TTable>(this RouletteScene<TTable> scene) where TTable : OnDemandRoulette, new()
    {
        var (frame, table) = (scene.Frame, scene.Table);
        table.paidAmt = frame.AddPaid();
        table.spinButton = frame.AddMainButton("Spin", "Spin", table.sendBetsInfo);
        (table.m_Toggle, table.autospinvalue) = frame.AddAutoplay(table.autoSpinMinus, table.autoSpinPlus);
        table.ButtonHistory = frame.AddHistoryKey(table.ShowHistory);
        table.ButtonRules = frame.AddRulesKey(table.ShowRules);
        frame.AddLeaveKey(table.LevelSelect);
    }

    /// The ring that counts down, and the menu.
    public static void AddClock<TTable>(this RouletteScene<TTable> scene) where TTable : TimedRoulette, new()
    {
        var (frame, table) = (scene.Frame, scene.Table);
        table.Countdown = frame.AddCountdown();
        table.TimerLabel = frame.AddUnseenLabel("Timer");
        frame.AddUnseenPicture("pink_circle");
        var menu = frame.AddMenu(table.OpenMenu, table.ShowHistory, table.ShowRules, table.LevelSelect);
        (table.ButtonMenu, table.raycastMenu) = (menu.Key, menu.Blocker);
        (table.historybtn, table.ButtonHistory) = (menu.History.Tab, menu.History.State);
        (table.rulesbtn, table.ButtonRules) = (menu.Rules.Tab, menu.Rules.State);
        (table.closebtn, table.ButtonLeave) = (menu.Leave.Tab, menu.Leave.State);
        table.doubleButton.Add<BlinkEffect>(blink => blink.m_highlightSprite = RailButton.Shining);
        table.doubleButton.Add<tweenButton>();
    }
}
