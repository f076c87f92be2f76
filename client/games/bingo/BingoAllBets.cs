using Salon.Engine;

namespace Salon.Client.Bingo;

/// Takes one chip off a ticket when the player right-clicks it.
public sealed class BingoAllBets : Component, IPointerClick
{
    /// The ticket's number, 1 to 6.
    public int table;

    BingoGameLogic gameLogic = null!;

    protected override void OnCreate() => gameLogic = Find.ByTag("GameController")!.Get<BingoGameLogic>()!;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            OnClick();
    }

    public void OnClick() => gameLogic.TakeOneOff($"table{table}");
}
