using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The buttons at the right of the upper rail.
public sealed partial class TableFrame
{
    const float ButtonWidth = 68, ButtonHeight = 44, FirstButton = 1044, ButtonPitch = 76;

    /// place: 0, 1 or 2 from the left.
    public Button AddCornerButton(int place, string name, string word, string icon, Action clicked)
    {
        var button = SalonButton.Add(upper, name, word, icon, ButtonStyle.Stacked);
        button.Rect.At(FirstButton + place * ButtonPitch, 7, ButtonWidth, ButtonHeight);
        button.Clicked.Wire(clicked);
        return button;
    }

    public Button AddHistoryButton(Action clicked) => AddCornerButton(0, "History", "History", "history", clicked);

    public Button AddRulesButton(Action clicked) => AddCornerButton(1, "Rules", "Rules", "menu_book", clicked);

    public Button AddLeaveButton(Action clicked) => AddCornerButton(2, "Leave", "Leave", "logout", clicked);

    /// Adds one button, and tabs below it for the three things that have buttons of their own at other tables.
    public TableMenu AddMenu(Action turn, Action history, Action rules, Action leave)
    {
        var button = AddCornerButton(2, "Menu", "Menu", "menu", turn);
        var overFelt = Node.WithRect("BesideMenu", menu);
        overFelt.Rect!.Stretch();
        overFelt.Add<HitArea>();
        var closer = menu.Add<MenuCloser>(closer => (closer.Opener, closer.OverFelt) = (button.Node, overFelt));
        var hung = Node.WithRect("Tabs", menu);
        hung.Rect!.At(1112, -4, 152, 0);
        top.AddCover(menu, 1104, 0, TablePlan.Width - 1104, TablePlan.UpperRail + 2.5f);
        var blocker = Node.WithRect("ClickBlocker", menu);
        blocker.Rect!.At(1104, TablePlan.UpperRail, TablePlan.Width - 1104, 140);
        blocker.Add<HitArea>();
        return new(
            button, blocker,
            AddTab("HistoryTab", "History", "history", history),
            AddTab("RulesTab", "Rules", "menu_book", rules),
            AddTab("LeaveTab", "Leave", "logout", leave));

        MenuTabButton AddTab(string name, string word, string icon, Action clicked)
        {
            var tab = SalonButton.Add(hung, name, word, icon, ButtonStyle.Tab);
            tab.Rect.SizeDelta = new(152, 38);
            tab.Rect.AnchoredPosition = new(0, -30);
            tab.Clicked.Wire(clicked);
            tab.Clicked.Add(() => closer.Menu?.Shut());
            var state = Node.WithRect(name + "State", hung).Add<Button>();
            state.Navigation.Automatic = false;
            tab.Node.Add<SameState>(same => same.Of = state);
            return new(tab.Node, state);
        }
    }
}

/// Blocker: catches clicks while the tabs move.
public sealed record TableMenu(Button Button, Node Blocker, MenuTabButton History, MenuTabButton Rules, MenuTabButton Leave)
{
    /// Creates the moving tabs, with the usual speed or the higher one of a timed wheel.
    public MenuTabs CreateTabs(Component owner, bool isQuick = false)
    {
        Blocker.Active = false;
        return isQuick
            ? new(owner, Blocker, new(History.Tab, -90, 0.55, 0.2), new(Rules.Tab, -137, 0.7, 0.35), new(Leave.Tab, -183, 0.8, 0.45))
            : new(owner, Blocker, new(History.Tab, -90, 0.55, 0.3), new(Rules.Tab, -137, 0.75, 0.45), new(Leave.Tab, -183, 1, 0.55));
    }
}

/// Tab: the node that moves. State: a button that code enables and disables, and the tab with it.
public sealed record MenuTabButton(Node Tab, Button State);

/// Keeps its control enabled exactly while another one is.
sealed class SameState : Component
{
    public Control Of = null!;

    protected override void OnFrame() => Node.Get<Control>()!.Interactable = Of.Interactable;
}
