using Salon.Client.Cards;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.CardsWar;

/// Holds the model, view and controller of the casino war table, and connects them to the house.
public sealed class CasinoWarApplication : CardTable
{
    public CasinoWarPlayerModel playerModel = null!;
    public CasinoWarController controller = null!;
    public CasinoWarView view = null!;

    public override string loadLevelLabel => "CasinoWar";

    public override bool IsAtRest => playerModel.canPlaceBet && !playerModel.isNormalBetPlaced && !view.IsDealing;

    internal bool AwaitsAnswer => IsAnswerPending;

    /// Shows the model's balance. The view decides when.
    internal void ShowBalance() => HoldBalance(playerModel.GetBalance());

    internal void Ask(NetObject move)
    {
        AwaitAnswer();
        OnStakesSent();
        Send("MD", move);
    }

    internal void StopWaiting() => Answered();

    internal void PlaySound(string path) => Sound(path);

    protected override void Handle(string command, NetObject parameters)
    {
        if (command == "refreshChips")
            playerModel.dbalance += AddTopUp(parameters);
        else
            controller.GameMoveResponse(command, parameters);
    }
}

public abstract class CasinoWarElement : Component
{
    public CasinoWarApplication app => field ??= Find.ByType<CasinoWarApplication>()!;
}
