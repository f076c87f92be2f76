using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelCards;

namespace Salon.Client.WheelCards;

/// What the plain and the timed card wheel share: thirteen cards, eight chips and a menu that drops from the rail.
public abstract class JQKGameManager : OneWheelTable
{
    protected static readonly WheelTexts CardTexts = new() { RepeatOffer = "Please Click on Rebet Button!", Disconnected = null };

    MenuTabs tabs = null!;

    /// Has a picture "Bet" + number for each card.
    BingoAtlas bingoAtlas = null!;

    public TableMenu menu = null!;

    /// The cards of the board, each with its light.
    public Node[] Cards = [];

    public override Board Board => CardBoard.Board;

    public override int[] chipsAmount { get; } = [2, 5, 10, 50, 100, 500, 1000, 3000];

    public override WheelTexts Texts => CardTexts;

    public override bool NamesResults => true;

    public bool isMenuClosed => tabs.IsShut;

    /// The card of the last result.
    public string? JQK_Result => (Turning ?? Shown)?.Number.ToString();

    public override string getResultName(int no) => CardBoard.NameOf(no);

    public void OpenMenu() => OpenButtonTabsInMenu();

    public void OpenButtonTabsInMenu() => tabs.Turn();

    void FoldMenu()
    {
        if (!isMenuClosed)
            tabs.Shut();
    }

    protected override void OnStart()
    {
        bingoAtlas = otherScript!.Get<BingoAtlas>()!;
        tabs = menu.Hang(this, isQuick: IsTimed);
        base.OnStart();
    }

    public override void ClearAllBetOnTable(bool isInsufficientBalance = false)
    {
        base.ClearAllBetOnTable(isInsufficientBalance);
        Auto.ResetCount();
        FoldMenu();
    }

    protected override void SendStakes()
    {
        FoldMenu();
        base.SendStakes();
    }

    /// A card that can't be read means a house that can't be trusted.
    protected override void Fail(NetObject told)
    {
        base.Fail(told);
        if (IsGarbled(told))
            checkNetWork1();
    }

    protected override void blinkBetRegion(SpotLight? light) => light?.Blink(0.4, 0.3);

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        var card = Cards[result.Number];
        card.ToFront();
        card.ScaleTo(1.06f, 0.15).Loop(2);
    }

    protected override void FillCell(HistoryCell cell, int number, int bonus)
    {
        base.FillCell(cell, number, bonus);
        cell.background.Sprite = bingoAtlas.GetSpriteOfName($"Bet{number}");
    }
}
