using Salon.Engine;

namespace Salon.Client.Trials;

/// A spot on which the older casino war places its test chip.
public sealed class MakeBets : Component
{
    public enum BetType { Tie, Bet }

    public BetType betType;
    public int minBetLimit, maxBetLimit;

    CasinoWarLogic gameLogic = null!;
    Collider thisCollider = null!;
    string betPos = "";

    public void OnClick() => gameLogic.placeBet1((int)betType, betPos, Node.Position, thisCollider, minBetLimit, maxBetLimit);

    protected override void OnCreate() => gameLogic = CasinoWarLogic.OfScene;

    protected override void OnStart()
    {
        (betPos, thisCollider) = (Name, Node.Get<Collider>()!);
        Log.Info("calling in start");
    }
}
