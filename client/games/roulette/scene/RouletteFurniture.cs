using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Optional furniture of a roulette's scene.
public static class RouletteFurniture
{
    /// Adds a Spin button, and a button for each window.
    public static void AddSpinning<TTable>(this RouletteScene<TTable> scene) where TTable : OnDemandRoulette, new()
    {
        scene.Table.spinButton = scene.Frame.AddMainButton("Spin", "Spin", scene.Table.sendBetsInfo);
        scene.Frame.Keys.List(SharedKey.Enter, "Spin");
        scene.AddCornerButtons();
    }

    public static void AddAutoplay<TTable>(this RouletteScene<TTable> scene) where TTable : OnDemandRoulette, new()
    {
        var table = scene.Table;
        (table.m_Toggle, table.autospinvalue) = scene.Frame.AddAutoplay(table.autoSpinMinus, table.autoSpinPlus);
        ButtonFace.Of(table.rebetButton).IsDimmed = () => table.autowaittime;
        foreach (var step in (string[])["Fewer", "More"])
            ButtonFace.Of(table.m_Toggle.Node.Parent!.Child(step)!).IsDimmed = () => table.m_Toggle.On;
    }

    /// Adds the ring that counts down, and a menu or a button for each window.
    public static void AddClock<TTable>(this RouletteScene<TTable> scene, bool hasMenu) where TTable : TimedRoulette, new()
    {
        var (frame, table) = (scene.Frame, scene.Table);
        table.TimerLabel = frame.AddCountdown();
        if (!hasMenu)
        {
            table.ButtonLeave = scene.AddCornerButtons();
            return;
        }
        var menu = frame.AddMenu(table.OpenMenu, table.ShowHistory, table.ShowRules, table.LevelSelect);
        (table.ButtonMenu, table.raycastMenu) = (menu.Button, menu.Blocker);
        (table.historybtn, table.ButtonHistory) = (menu.History.Tab, menu.History.State);
        (table.rulesbtn, table.ButtonRules) = (menu.Rules.Tab, menu.Rules.State);
        (table.closebtn, table.ButtonLeave) = (menu.Leave.Tab, menu.Leave.State);
    }

    /// Makes Double pulse while it is offered.
    public static void AddDoubleEffects<TTable>(this RouletteScene<TTable> scene, bool blinks = true) where TTable : RouletteTable, new()
    {
        if (blinks)
            scene.Table.doubleButton.Add<BlinkEffect>();
        scene.Table.doubleButton.Add<tweenButton>();
    }

    /// Adds a link to the page that offers the game for other devices, if the settings name one.
    public static void AddAppLink<TLink>(this TableFrame frame, RouletteTable table) where TLink : LinkTooltip, new()
    {
        table.downloadAddress = AppLink.Address;
        table.androidIcon = frame.AddAppLink<TLink>(1226, 500, table.downloadApp);
    }

    /// Returns the Leave button.
    static Button AddCornerButtons<TTable>(this RouletteScene<TTable> scene) where TTable : RouletteTable, new()
    {
        var (frame, table) = (scene.Frame, scene.Table);
        table.ButtonHistory = frame.AddHistoryButton(table.ShowHistory);
        table.ButtonRules = frame.AddRulesButton(table.ShowRules);
        return frame.AddLeaveButton(table.LevelSelect);
    }
}
