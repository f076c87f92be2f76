using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// The clock on the screen. It follows the kit's countdown, which closes betting and asks the house for the time.
public sealed class TimerController : Component
{
    public CountdownRing countTxt = null!;
    public CoreGameManager table = null!;

    bool firstOccuremce = true;

    public void TimerCountUpdate(int left, RoundPhase phase)
    {
        var cycle = AndarBaharRules.Cycle;
        countTxt.Show(left, (float)left / cycle.CountdownEnd, phase);
        var isLate = phase == RoundPhase.Red && cycle.CountdownEnd - left > cycle.RedFrom;
        if (isLate && firstOccuremce)
            table.TellThatBetsAreClosed("Betting Time is over, Please wait");
        firstOccuremce = !isLate;
    }
}
