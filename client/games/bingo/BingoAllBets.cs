using Salon.Engine;

namespace Salon.Client.Bingo;

/// The right button on a ticket takes one chip off it.
public sealed class BingoAllBets : Component, IPointerClick
{
    /// 1 to 6.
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
