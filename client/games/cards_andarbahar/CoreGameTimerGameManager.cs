using Salon.Engine;

namespace Salon.Client.CardsAndarBahar;

/// A base for timed games that only need to know whether the round was over when the player sat down.
public abstract class CoreGameTimerGameManager : Component
{
    protected float timerLimit;

    public float Tot { get; private set; }

    public bool haltServerResponse { get; private set; }

    public void RunNormalState() => haltServerResponse = false;

    public void RunDelayState() => haltServerResponse = true;

    protected override void OnCreate() => Tot = Find.ByTag("NetworkManager")!.Get<NetworkManager>()!.timeValue;

    protected override void OnStart() => haltServerResponse = Tot >= timerLimit;
}
