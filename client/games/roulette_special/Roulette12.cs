/*
 * Sets up the twelve-number table on top of the on-demand roulette. The logic class chooses the
 * kind, the texts and the scene label, refills the payout panel when that panel's message arrives,
 * and leaves other commands to its base. The empty classes only give the shared spot, ball,
 * pocket, wheel and camera a type of their own for this table.
 */
using Salon.Client.Roulette;
using Salon.Net;

namespace Salon.Client.RouletteSpecial;

// The roulette with twelve numbers.

public abstract class Roulette12GameManager : OnDemandRoulette;

public sealed class Roulette12GameLogic : Roulette12GameManager
{
    public override string loadLevelLabel => "Roulette12";

    public override RouletteKind Kind => SpecialKinds.Twelve;

    public override RouletteTexts Texts => SpecialKinds.Texts;

    protected override void updatePayoutsDetails() => PayoutPanel.Fill(this);

    protected override void Handle(string command, NetObject parameters)
    {
        if (command == PayoutPanel.Message)
            updatePayoutsDetails();
        else
            base.Handle(command, parameters);
    }

    /// The close camera stays on.
    protected override double? CloseCameraSeconds => null;

    /// The hand's number stays visible.
    protected override void ClearAllBetOnTable(bool InsufficientFund = false)
    {
        // The hand is saved before the base clears the table and written back afterwards, so it
        // survives whatever the base does to it.
        var hand = LastResult.Hand;
        base.ClearAllBetOnTable(InsufficientFund);
        LastResult.Hand = hand;
    }
}

public sealed class Roulette12AllBets : RouletteSpot;

public sealed class Roulette12BallSpeedManager : RouletteBall;

public sealed class Roulette12BallCollisionForce : RoulettePocket;

public sealed class Roulette12BaseRotation : WheelTurner<Roulette12BaseRotation>;

public sealed class Roulette12CloseCam : RouletteCamera;

public sealed class Roulette12ShowResults : SpecialResults
{
    /// <summary>
    /// Replaces the 0.16 that SpecialResults gives the other tables.
    /// </summary>
    protected override float MarkerLift => 0;

    protected override string CallOuts => "Roulette12";
}
