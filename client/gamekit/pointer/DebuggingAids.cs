/*
 * Logs when a node is disabled; HingeForce only stores a number.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

public sealed class WhoTurnedMeOFF : Component
{
    protected override void OnDisable() => Log.Info("Who Turned me off");
}

public sealed class HingeForce : Component
{
    public float forceAmt = 500;
}
