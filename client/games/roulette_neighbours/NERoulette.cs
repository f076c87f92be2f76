/*
 * Defines the neighbour roulette that spins on demand, and adds a Stop button for autoplay to the
 * inherited logic. ShowAutoplay works out the state of the controls from the autoplay fields, so
 * it has to run after these change. The empty classes are component types for this table.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

// The neighbour roulette that spins when the player asks for it.

public abstract class NERGameManager : OnDemandRoulette;

public sealed class NERGameLogic : NERGameManager
{
    public Node StopButton = null!;
    public Button autoSpinPlusBtn = null!;
    public Button autoSpinMinusBtn = null!;

    public override string loadLevelLabel => "RouletteNeighbours";

    public override RouletteKind Kind => NeighbourKinds.OnDemand;

    protected override void SetAlertTypes(TableAlert alerts)
    {
        // The base goes first, so that nothing it sets for refusals can replace the value set
        // here.
        base.SetAlertTypes(alerts);
        alerts.With(AlertKind.Refusal, 2);
    }

    public override void CheckIfWheelHasStop()
    {
        // The chips and the tooltip go before the base handles the stop. ShowAutoplay comes last,
        // to read the state the base leaves behind.
        Placed.Hide();
        hideToolTip();
        base.CheckIfWheelHasStop();
        ShowAutoplay();
    }

    /// A spin that has begun is still played, and autoplay ends with its result.
    public void stopautoplay()
    {
        // With the wheel at rest there is no result to wait for, so autoplay ends at once.
        if (!isWheelRotating)
        {
            EndAutoplay();
            return;
        }
        // Leaves isautoplay alone here. The switch being off is what makes ShowAutoplay hide Stop
        // while the last spin runs.
        m_Toggle!.SetQuietly(false);
        ShowAutoplay();
        showAlertBox(LastSpinAlert, AlertKind.Notice);
    }

    /// During autoplay, Stop replaces the switch, Replay and the buttons of the windows.
    protected override void ShowAutoplay()
    {
        base.ShowAutoplay();
        // Each button goes dead at its own limit, so a press cannot step the count outside the
        // range.
        autoSpinMinusBtn.Interactable = noofautospins > FewestSpins;
        autoSpinPlusBtn.Interactable = noofautospins < MaxSpins;
        StopButton.Active = isautoplay && noofautospins > 0 && m_Toggle!.On;
        m_Toggle!.Node.Active = !isautoplay;
        Buttons.IsRebetOffered = !isautoplay && bIsRebetNSpinOn && !isWindowopend;
        SetWindowButtons(usable: !isautoplay && !isWheelRotating);
    }
}

public sealed class NERAllBets : NeighbourSpot;

public sealed class NERBallSpeedManager : RouletteBall;

public sealed class NERBallCollisionForce : RoulettePocket;

public sealed class NERBaseRotation : WheelTurner<NERBaseRotation>;

public sealed class NERCloseCam : RouletteCamera;

public sealed class NERShowResults : RouletteResults;

public sealed class NERAndroidAppLink : LinkTooltip;
