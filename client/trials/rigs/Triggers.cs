using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Removes the chips that touch it.
public sealed class CalculateBets : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        Log.Info("Inside collisionfunction");
        if (other.Node.Tag != "Chip")
            return;
        Log.Info("Collision enter");
        other.Node.Destroy();
    }
}

/// Moves a ticket out of its place while it is inside. It remembers one place only.
public sealed class StartTriggering : Component
{
    Vector3 initialPos;
    Quaternion initialRot = Quaternion.Identity;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Node is not { Tag: "Ticket" } ticket)
            return;
        (initialPos, initialRot) = (ticket.LocalPosition, ticket.LocalRotation);
        Log.Info("I scored : " + ticket.Name);
        (ticket.LocalPosition, ticket.LocalRotation) = (new(0, 0, -80), Quaternion.Identity);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Node is not { Tag: "Ticket" } ticket)
            return;
        Log.Info("Let it go : " + ticket.Name);
        (ticket.LocalPosition, ticket.LocalRotation) = (initialPos, initialRot);
    }
}
