/*
 * Hands the ball to RouletteBall.RestIn when it touches the pocket with the winning number. Enter
 * and stay both lead to Take, so a ball already inside can still be caught.
 */
using System.Globalization;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Catches the ball when it passes, if this pocket's number is the result.
public abstract class RoulettePocket : Component
{
    int number;
    RouletteBall ballManager = null!;

    protected override void OnCreate()
    {
        // The node's name must be a whole number, or this throws.
        number = int.Parse(Name, CultureInfo.InvariantCulture);
        ballManager = Find.ByTag("Player")!.GetInParents<RouletteBall>()!;
    }

    protected override void OnTriggerEnter(Collider other) => Take(other);

    protected override void OnTriggerStay(Collider other) => Take(other);

    void Take(Collider other)
    {
        if (ballManager.IsCaught || ballManager.numberToStop != number || other.Node.Tag != "Player")
            return;
        ballManager.RestIn(Node);
    }
}
