/*
 * Holds the rules, chips and texts common to both card wheels, and adds the menu and the winning
 * card's movement. OnStart creates the tabs from the menu that the scene has set. After that, the
 * menu folds whenever stakes are sent or the table is cleared.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelCards;

namespace Salon.Client.WheelCards;

/// What the plain and the timed card wheel share: thirteen cards, eight chips and a menu that drops down from the rail.
public abstract class JQKGameManager : SignWheelTable
{
    static readonly WheelTexts texts = new()
    {
        RepeatOffer = "Please Click on Rebet Button!",
        StopsAfterSpin = LastSpinAlert,
        Disconnected = null,
    };

    MenuTabs tabs = null!;

    public TableMenu menu = null!;

    /// The cards on the board, each with its light.
    public Node[] Cards = [];

    public override Board Board => CardBoard.Board;

    public override int[] chipsAmount { get; } = [2, 5, 10, 50, 100, 500, 1000, 3000];

    public override WheelTexts Texts => texts;

    /// <summary>
    /// Needs the tabs, so it can't be read before OnStart.
    /// </summary>
    public bool isMenuClosed => tabs.IsShut;

    /// The card of the last result.
    public string? JQK_Result => (Turning ?? Shown)?.Number.ToString();

    public override string getResultName(int no) => CardBoard.NameOf(no);

    public void AddChip1k() => TakeChip(1000);

    public void AddChip3k() => TakeChip(3000);

    public void OpenMenu() => OpenButtonTabsInMenu();

    public void OpenButtonTabsInMenu() => tabs.Turn();

    void FoldMenu()
    {
        if (!isMenuClosed)
            tabs.Shut();
    }

    protected override void OnStart()
    {
        // Comes before the base class starts, since clearing bets or sending stakes reads tabs and
        // would fail on null.
        tabs = menu.CreateTabs(this, isQuick: IsTimed);
        base.OnStart();
    }

    public override void ClearAllBetOnTable(bool isInsufficientBalance = false)
    {
        base.ClearAllBetOnTable(isInsufficientBalance);
        FoldMenu();
    }

    protected override void SendStakes()
    {
        FoldMenu();
        base.SendStakes();
    }

    protected override void blinkBetRegion(SpotLight? light) => light?.Blink(0.4, 0.3);

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        // The number indexes Cards directly, so the array must be in order of card numbers. The
        // card goes to the front first, or its neighbours could cover it as it grows.
        var card = Cards[result.Number];
        card.ToFront();
        card.ScaleTo(1.06f, 0.15).Loop(2);
    }
}
