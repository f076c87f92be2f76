using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.WheelDouble;

/// The double wheel that the player spins. Its rings start with the sending of the bets, and the first to rest ends the round.
public sealed class DCGameLogic : DCGameManager
{
    bool hasServerProblem;

    /// Lets the test spinner run.
    public bool testWheel;

    public override string loadLevelLabel => "DoubleChance";

    protected override WheelPace Pace => Lingering;

    protected override bool HidesSwitch => WantsSeries;

    protected override bool AllowsWindows => base.AllowsWindows || hasServerProblem;

    protected override void SendStakes()
    {
        hasServerProblem = false;
        base.SendStakes();
        DisplayPanelOfWheel();
    }

    protected override void Hear(string command, NetObject told)
    {
        if (command == "PAYOUT")
            Log.Info("payout calling ");
        base.Hear(command, told);
    }

    protected override WheelResult? Read(NetObject told)
    {
        var result = base.Read(told);
        hasServerProblem = TextOf(told, "comment") != "0";
        return hasServerProblem && result is not null ? result with { Hand = WheelResult.NoHand } : result;
    }

    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        Refuses(hasServerProblem, "Internal server problem occured please try again");
    }

    protected override bool EndsRound(int ring, int restedBefore) => restedBefore == 0;

    protected override string BallPosition(WheelResult result) => hasServerProblem ? "" : base.BallPosition(result);

    /// However a round or a series has ended, the chart comes back.
    protected override void ActivateRebet() => HidePanel();
}
